import { act, renderHook } from '@testing-library/react-native';
import type { FocusHistoryRecord } from '@/domain/focus/focusHistory';
import { makeTask } from '@/domain/tasks/taskFixture';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { useSyncStore } from '@/store/shell/sync';
import { useTaskListStore } from '@/store/tasks/taskList';
import { useAggregatedFocusStats, useCapacityTrend, useCategoryTotals, useTopTasks } from './useInsights';

test('a new device waits for its first pull before it says that there was no focus', () => {
  useFocusHistoryStore.setState({ hasHydrated: true, records: [] });
  const { result } = renderHook(() => useCapacityTrend('week'));
  const seen = [result.current.isLoading];
  const { setStatus, stampPull } = useSyncStore.getState();
  for (const step of [
    () => setStatus('error'),
    () => setStatus('syncing'),
    // Something else was pulled.
    () => {
      stampPull(new Date().toISOString(), ['dailyReports']);
      setStatus('done');
    },
    () => stampPull(new Date().toISOString(), ['focus']),
  ]) {
    act(step);
    seen.push(result.current.isLoading);
  }
  expect(seen).toEqual([true, false, true, true, false]);
});

test('months whose sessions are still on their way wait, and newer ones don’t', () => {
  jest.useFakeTimers({ now: new Date('2026-03-29T20:00') });
  const records = [
    { mode: 'focus', elapsedSec: 60, finishedAt: '2026-02-10T10:00:00Z' },
  ] as FocusHistoryRecord[];
  useFocusHistoryStore.setState({ hasHydrated: true, records });
  useSyncStore.setState({ backfillCursors: { focus: '500' } });
  const isLoading = (offset: number) =>
    renderHook(() => useTopTasks({ timeframe: 'month', offset })).result.current.isLoading;
  expect([0, -1, -2].map(isLoading)).toEqual([false, true, true]);
  useSyncStore.setState({ backfillCursors: {} });
  expect(isLoading(-2)).toBe(false);
  jest.useRealTimers();
});

test('a report counts a session of the night for the day that it ended', () => {
  jest.useFakeTimers({ now: new Date('2026-03-31T12:00') });
  // Monday, 02:05 in New York.
  const records = [
    { mode: 'focus', elapsedSec: 1500, finishedAt: '2026-03-30T06:05:00Z' },
  ] as FocusHistoryRecord[];
  useFocusHistoryStore.setState({ hasHydrated: true, records });
  const days = { timezone: 'America/New_York', dayStartMinute: 240 };
  const minutes = (offset: number) =>
    renderHook(() =>
      useAggregatedFocusStats({ timeframe: 'week', offset, weekStartsOn: 1, days }),
    ).result.current.periods.map(({ focusMinutes }) => focusMinutes);
  expect([minutes(-1).at(-1), minutes(0)[0]]).toEqual([25, 0]);
  jest.useRealTimers();
});

test('on a Sunday the cards agree on which week it is, and know the tasks, done or not', () => {
  jest.useFakeTimers({ now: new Date('2026-03-29T20:00') });
  const session = (day: string, id: number): Partial<FocusHistoryRecord> => ({
    mode: 'focus',
    elapsedSec: 1500,
    finishedAt: new Date(`${day}T10:00`).toISOString(),
    task: { id, title: 'Taxes', category: null, tags: [] },
  });
  const records = [session('2026-03-29', 7), session('2026-03-28', 8)] as FocusHistoryRecord[];
  useFocusHistoryStore.setState({ hasHydrated: true, records });
  useTaskListStore.setState({
    completedTasks: [makeTask({ id: 7, status: 'COMPLETED', category: 'finance' })],
    incompleteTasks: [makeTask({ id: 8, category: 'finance' })],
  });
  const shown = (weekStartsOn?: 0 | 1) => {
    const week = { timeframe: 'week', offset: 0, weekStartsOn } as const;
    const { result } = renderHook(() => ({
      bars: useAggregatedFocusStats(week).periods.reduce((sum, { focusMinutes }) => sum + focusMinutes, 0),
      ...useCategoryTotals(week).totals[0],
      task: useTopTasks(week).tasks[0]?.focusMinutes,
    }));
    return result.current;
  };
  expect(shown()).toMatchObject({ bars: 25, category: 'finance', minutes: 25, task: 25 });
  expect(shown(1)).toMatchObject({ bars: 50, category: 'finance', minutes: 50, task: 25 });
  jest.useRealTimers();
});
