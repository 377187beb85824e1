import { calculateNextTaskInfo } from './nextTask';
import { WEEKDAY_TOKENS } from './repeatPresets';
import { firstDayOf } from './ruleOnDay';

/** Days of May 2030; it is noon on the 10th. */
const may = (day: number, hour: number) => new Date(2030, 4, day, hour);
beforeEach(() => jest.useFakeTimers({ now: may(10, 12) }));

test.each([
  ['begins later', 'FREQ=DAILY', may(12, 9), may(12, 9), true],
  ['has begun this morning', 'FREQ=DAILY', may(10, 9), may(10, 9), true],
  ['is under way', 'FREQ=DAILY', may(8, 9), may(11, 9), false],
  ['has its last one tonight', 'FREQ=DAILY;UNTIL=20300510', may(8, 18), may(10, 18), false],
  ['had its last one this morning', 'FREQ=DAILY;UNTIL=20300510', may(8, 9), null, false],
])('of a series that %s', (_, rule, start, nextDate, isFirstOccurrence) => {
  const hasEnded = nextDate === null;
  expect(calculateNextTaskInfo(rule, 'daily', start, null)).toEqual({
    nextDate,
    isFirstOccurrence,
    hasEnded,
  });
});

test.each(['Pacific/Kiritimati', 'Pacific/Midway'])('a day of the week is that of the task in %s', (zone) => {
  for (const start of [may(17, 1), may(17, 23)]) {
    const weekday = WEEKDAY_TOKENS[firstDayOf({ start, due: null }, zone).getDay()];
    const { nextDate } = calculateNextTaskInfo(`FREQ=WEEKLY;BYDAY=${weekday}`, 'weekly', start, null, zone);
    expect(nextDate).toEqual(start);
  }
});
