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
  const { setStatus, updateLastSyncAt } = useSyncStore.getState();
  for (const step of [
    () => setStatus('error'),
    () => setStatus('syncing'),
    () => updateLastSyncAt('focus', new Date().toISOString()),
  ]) {
    act(step);
    seen.push(result.current.isLoading);
  }
  expect(seen).toEqual([true, false, true, false]);
});

test('on a Sunday the cards agree on which week it is, and know the tasks that are done', () => {
  jest.useFakeTimers({ now: new Date('2026-03-29T20:00') });
  const session = (day: string): Partial<FocusHistoryRecord> => ({
    mode: 'focus',
    elapsedSec: 1500,
    finishedAt: new Date(`${day}T10:00`).toISOString(),
    task: { id: 7, title: 'Taxes', category: null, tags: [] },
  });
  const records = [session('2026-03-29'), session('2026-03-28')] as FocusHistoryRecord[];
  useFocusHistoryStore.setState({ hasHydrated: true, records });
  useTaskListStore.setState({
    completedTasks: [makeTask({ id: 7, status: 'COMPLETED', category: 'finance' })],
  });
  const shown = (weekStartsOn?: 0 | 1) => {
    const week = { timeframe: 'week', offset: 0, weekStartsOn } as const;
    const { result } = renderHook(() => ({
      bars: useAggregatedFocusStats(week).periods.reduce((sum, { focusMinutes }) => sum + focusMinutes, 0),
      ...useCategoryTotals(week)[0],
      task: useTopTasks(week).tasks[0]?.focusMinutes,
    }));
    return result.current;
  };
  expect(shown()).toMatchObject({ bars: 25, category: 'finance', minutes: 25, task: 25 });
  expect(shown(1)).toMatchObject({ bars: 50, category: 'finance', minutes: 50, task: 50 });
  jest.useRealTimers();
});
