import { replaceClock } from '@/platform/clock';
import { ofToday, type WidgetSnapshot, withHabitCheckIn } from './widgetSnapshot';

const at = (time: string) => replaceClock({ now: () => new Date(time).getTime() });
afterEach(() => replaceClock({ now: Date.now }));

const snapshot = {
  date: '2026-05-09',
  dayStartMinute: 60,
  tasks: [
    { id: '1', title: 'Ticked', done: true },
    { id: '2', title: 'Open', done: false },
  ],
  habits: [{ id: '3', name: 'Walk', icon: '🚶', done: true, count: 2, target: 2 }],
} as WidgetSnapshot;

test('the day of a snapshot is that of the user’s zone', () => {
  at('2026-05-10T04:59:00Z');
  const ofNewYork = { ...snapshot, timezone: 'America/New_York' };
  expect(ofToday(ofNewYork)).toBe(ofNewYork);
  at('2026-05-10T05:00:00Z');
  expect(ofToday(ofNewYork).date).toBe('2026-05-10');
});

test('a snapshot holds until the user’s day ends, then nothing of it is done', () => {
  at('2026-05-10T00:59:00');
  expect(ofToday(snapshot)).toBe(snapshot);
  at('2026-05-10T01:00:00');
  expect(ofToday(snapshot)).toMatchObject({
    date: '2026-05-10',
    tasks: [{ title: 'Open' }],
    habits: [{ done: false, count: 0 }],
  });
});

test('a habit is done with its last check-in, and open again when one is taken back', () => {
  at('2026-05-10T08:00:00');
  let shown = snapshot;
  const after = (change: number) => {
    shown = withHabitCheckIn(ofToday(shown), '3', change);
    return [shown.habits[0]?.count, shown.habits[0]?.done];
  };
  expect([1, 1, -1].map(after)).toEqual([
    [1, false],
    [2, true],
    [1, false],
  ]);
});
