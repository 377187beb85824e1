import { everyMonthOn, monthDaysOf } from './monthDays';
import { occurrenceAfter } from './occurrences';
import { parseRruleTokens } from './rruleTokens';

const DAY = 86_400_000;

test.each([
  [[15], [15], ['01-15', '02-15', '03-15']],
  [[31], [-1], ['01-31', '02-28', '03-31', '04-30']],
  [[30], [30], ['01-30', '02-28', '03-30', '04-30']],
  [[29], [29], ['01-29', '02-28', '03-29']],
  [
    [15, 31],
    [15, -1],
    ['01-15', '01-31', '02-15', '02-28', '03-15'],
  ],
  [
    [30, 15],
    [15, 30],
    ['01-15', '01-30', '02-15', '02-28', '03-15'],
  ],
  [
    [28, 30],
    [28, 30],
    ['01-28', '01-30', '02-28', '03-28'],
  ],
  [[-1], [-1], ['01-31', '02-28']],
])('each month on %j leaves out no month', (days, shown, dates) => {
  const part = everyMonthOn(days);
  expect(monthDaysOf(parseRruleTokens(part))).toEqual(shown);
  let at = Date.UTC(2027, 0, 1) - DAY;
  const found = dates.map(() => {
    at = occurrenceAfter(`FREQ=MONTHLY;${part}`, Date.UTC(2027, 0, 1), at) ?? 0;
    return new Date(at).toISOString().slice(5, 10);
  });
  expect(found).toEqual(dates);
});
