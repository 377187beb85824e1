import { act, renderHook } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import { makeHabit } from '@/domain/habits/habitFixture';
import { habitApi } from '@/services/habits/habitApi';
import { useHabitHistoryStore } from '@/store/habits/habitHistory';
import { useHabitListStore } from '@/store/habits/habitList';
import { useSettingsStore } from '@/store/shell/settings';
import { loadHabitHistories } from '@/sync/habits';
import { adoptHabitId } from '@/sync/habits/habitIds';
import { useHabit } from './useHabit';
import { useHabitHeatmaps } from './useHabitHeatmaps';

const lost = new AxiosError('Network Error');
const unknown = new AxiosError('', '', undefined, undefined, { status: 404 } as AxiosResponse);
const settle = () => act(() => jest.advanceTimersByTimeAsync(0));

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-05-10T23:59:00Z') });
  jest.spyOn(console, 'log').mockImplementation();
  const { settings } = useSettingsStore.getState();
  useSettingsStore.setState({ settings: { ...settings, timezone: 'UTC', dayStartMinute: 0 } });
  useHabitListStore.getState().setHabits([]);
});

test('only the service’s word says that a habit is gone', async () => {
  const ask = jest.spyOn(habitApi, 'get').mockRejectedValueOnce(lost);
  const { result } = renderHook(() => useHabit(7));
  await settle();
  expect(result.current.state).toBe('failed');
  ask.mockRejectedValueOnce(unknown);
  await act(() => result.current.reload());
  expect(result.current.state).toBe('gone');
});

test('the streak of a page that is left open ends with the day', async () => {
  jest.spyOn(habitApi, 'get').mockRejectedValue(lost);
  useHabitListStore.getState().setHabits([makeHabit({ id: 7 })]);
  useHabitHistoryStore.getState().setHistory(7, { '2026-05-09': 1, '2026-05-10': 1 });
  const { result } = renderHook(() => useHabit(7));
  await settle();
  expect(result.current.stats?.currentStreak).toBe(2);
  await act(() => jest.advanceTimersByTimeAsync(120_000));
  expect(result.current.stats?.currentStreak).toBe(0);
});

test('the first check-in of a new habit counts, before and after the service has heard of it', async () => {
  useHabitListStore.getState().setHabits([makeHabit({ id: -7, recentDays: { '2026-05-10': 1 } })]);
  const { result } = renderHook(() => useHabitHeatmaps());
  expect(result.current[-7]).toEqual({ '2026-05-10': 1 });
  act(() => adoptHabitId(-7, 8));
  expect(result.current[8]).toEqual({ '2026-05-10': 1 });
  // It is told more than once, by then also with what another device has counted.
  jest.spyOn(habitApi, 'heatmaps').mockResolvedValue({ 8: { '2026-04-01': 1 } });
  await act(loadHabitHistories);
  act(() => adoptHabitId(-7, 8));
  expect(result.current[8]).toEqual({ '2026-04-01': 1, '2026-05-10': 1 });
  act(() => useHabitListStore.getState().setHabits([makeHabit({ id: 8, recentDays: { '2026-05-10': 2 } })]));
  expect(result.current[8]).toEqual({ '2026-04-01': 1, '2026-05-10': 2 });
});
