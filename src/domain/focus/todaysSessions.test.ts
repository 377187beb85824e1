import type { FocusHistoryRecord } from './focusHistory';
import { sessionsOfDay } from './todaysSessions';

const finished = (id: number, finishedAt: Date | null, elapsedSec = 1500): FocusHistoryRecord => ({
  id,
  mode: 'focus',
  elapsedSec,
  createdAt: '2026-03-05T00:00:00.000Z',
  finishedAt: finishedAt?.toISOString() ?? null,
  summary: null,
  task: null,
  habit: null,
});

test('each session of the day that was more than begun has its place on the clock', () => {
  const records = [
    finished(1, new Date(2026, 2, 5, 13, 30)),
    finished(2, new Date(2026, 2, 5, 9, 0), 60),
    finished(3, new Date(2026, 2, 5, 9, 0), 59),
    finished(4, new Date(2026, 2, 4, 23, 59)),
    finished(5, null),
  ];
  expect(sessionsOfDay(records, new Date(2026, 2, 5))).toEqual([
    { id: 1, angle: 45 },
    { id: 2, angle: 270 },
  ]);
});
