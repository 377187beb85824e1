import { occurrenceAfter } from './occurrences';
import { normalizeRruleInput, validateRrule } from './repeatRule';

test.each([
  ['RRULE:FREQ=WEEKLY;BYDAY=MO,FR', 'FREQ=WEEKLY;BYDAY=MO,FR'],
  ['DTSTART;TZID=Europe/Berlin:20240101T090000\nRRULE:FREQ=DAILY;COUNT=1', 'FREQ=DAILY;COUNT=1'],
  ['freq=monthly; byday=tu; bysetpos=2', 'FREQ=MONTHLY;BYDAY=TU;BYSETPOS=2'],
  [
    'FREQ=YEARLY;INTERVAL=4;BYMONTH=2;BYMONTHDAY=29;UNTIL=20400301',
    'FREQ=YEARLY;INTERVAL=4;BYMONTH=2;BYMONTHDAY=29;UNTIL=20400301',
  ],
])('%s is a rule', (text, rule) => {
  expect(validateRrule(text)).toEqual({ valid: true });
  expect(normalizeRruleInput(text)).toBe(rule);
});

test.each([
  'every day',
  'INTERVAL=2',
  'FREQ=HOURLY',
  'FREQ=DAILY;INTERVAL=0',
  'FREQ=DAILY;COUNT=0',
  'FREQ=DAILY;UNTIL=soon',
  'FREQ=WEEKLY;BYDAY=XX',
  'FREQ=DAILY;BYMONTH=2;BYMONTHDAY=30',
  'FREQ=MONTHLY;BYDAY=MO;BYSETPOS=6',
])('%s is none', (text) => {
  expect(validateRrule(text)).toEqual({ valid: false });
});

test.each([
  ['FREQ=DAILY;INTERVAL=3', '2028-01-30', '2028-02-01', '2028-02-02'],
  ['FREQ=DAILY;BYHOUR=8,20', '2028-01-30', '2028-01-30', '2028-01-30 20:00'],
  ['FREQ=WEEKLY', '2028-01-30', '2028-02-01', '2028-02-06'],
  // The week's first day decides which weeks are left out.
  ['FREQ=WEEKLY;INTERVAL=2;BYDAY=TU,SU', '1997-08-05', '1997-08-10', '1997-08-19'],
  ['FREQ=WEEKLY;INTERVAL=2;BYDAY=TU,SU;WKST=SU', '1997-08-05', '1997-08-05', '1997-08-17'],
  ['FREQ=WEEKLY;BYDAY=MO,FR;BYSETPOS=-1', '2027-12-27', '2027-12-27', '2027-12-31'],
  ['FREQ=WEEKLY;BYDAY=MO,FR;BYSETPOS=1', '2025-12-01', '2026-01-01', '2026-01-05'],
  ['FREQ=MONTHLY', '2028-01-31', '2028-01-31', '2028-03-31'],
  ['FREQ=MONTHLY;BYMONTHDAY=-1', '2028-01-31', '2028-01-31', '2028-02-29'],
  ['FREQ=MONTHLY;BYDAY=-1FR', '2028-01-28', '2028-01-28', '2028-02-25'],
  ['FREQ=MONTHLY;BYDAY=MO,TU,WE,TH,FR;BYSETPOS=-1', '2028-01-31', '2028-03-31', '2028-04-28'],
  ['FREQ=YEARLY', '2028-02-29', '2028-02-29', '2032-02-29'],
  ['FREQ=YEARLY;INTERVAL=4;BYMONTH=2;BYMONTHDAY=29', '2028-02-29', '2028-02-29', '2032-02-29'],
  ['FREQ=YEARLY;INTERVAL=4;BYMONTH=2;BYMONTHDAY=29', '2027-03-01', '2027-03-01', null],
  ['FREQ=YEARLY;BYDAY=20MO', '1997-05-19', '1997-05-19', '1998-05-18'],
  ['FREQ=YEARLY;BYWEEKNO=1;BYDAY=MO', '2028-01-03', '2028-01-03', '2029-01-01'],
  ['FREQ=YEARLY;BYYEARDAY=-1', '2028-12-31', '2028-12-31', '2029-12-31'],
  ['FREQ=DAILY;COUNT=3', '2028-01-30', '2028-01-31', '2028-02-01'],
  ['FREQ=DAILY;COUNT=3', '2028-01-30', '2028-02-01', null],
  ['FREQ=YEARLY;COUNT=3', '2028-01-30', '2030-01-30', null],
  ['FREQ=DAILY;UNTIL=20280201', '2028-01-30', '2028-01-31', '2028-02-01'],
  ['FREQ=DAILY;UNTIL=20280201T000000Z', '2028-01-30', '2028-02-01', null],
])('%s from %s goes on after %s with %s', (rule, first, after, next) => {
  const at = (text: string) => Date.parse(`${text.length > 10 ? text : `${text} 08:00`}Z`);
  expect(occurrenceAfter(rule, at(first), at(after))).toBe(next && at(next));
});

test.each([null, '', 'FREQ=NONE'])('%s repeats nothing', (text) => {
  expect(normalizeRruleInput(text)).toBe('');
});
