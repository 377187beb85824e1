import { renderHook } from '@testing-library/react-native';
import type { FocusHistoryRecord } from '@/domain/focus/focusHistory';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { useCalendarFocusHistory } from './useCalendarFocusHistory';

const session = (id: number, begun: Date, ended: Date, elapsedSec = 1500): FocusHistoryRecord => ({
  id,
  mode: 'focus',
  elapsedSec,
  createdAt: begun.toISOString(),
  finishedAt: ended.toISOString(),
  summary: null,
  task: null,
  habit: null,
});

test('a session belongs to the day on which it ended, by the clocks of the device', () => {
  const at = (day: number, hour: number, minute = 0) => new Date(2024, 4, day, hour, minute);
  useFocusHistoryStore.setState({
    hasHydrated: true,
    records: [
      session(1, at(2, 9), at(2, 10)),
      session(2, at(1, 23, 50), at(2, 0, 20), 1800),
      session(3, at(1, 9), at(1, 10)),
      session(4, at(2, 11), at(2, 12)),
    ],
  });
  const ids = (order: 'finishedAt' | 'elapsedSec') =>
    renderHook(() => useCalendarFocusHistory('2024-05-02', order)).result.current?.map(({ id }) => id);
  expect(ids('finishedAt')).toEqual([4, 1, 2]);
  expect(ids('elapsedSec')).toEqual([2, 4, 1]);
});
