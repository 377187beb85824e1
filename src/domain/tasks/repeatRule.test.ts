import { normalizeRruleInput, validateRrule } from './repeatRule';

test.each([
  ['RRULE:FREQ=WEEKLY;BYDAY=MO,FR', 'FREQ=WEEKLY;BYDAY=MO,FR'],
  ['DTSTART;TZID=Europe/Berlin:20240101T090000\nRRULE:FREQ=DAILY;COUNT=1', 'FREQ=DAILY;COUNT=1'],
  ['freq=monthly; byday=tu; bysetpos=2', 'FREQ=MONTHLY;BYDAY=TU;BYSETPOS=2'],
  [
    'FREQ=YEARLY;BYMONTH=2;BYMONTHDAY=29;UNTIL=20300101',
    'FREQ=YEARLY;BYMONTH=2;BYMONTHDAY=29;UNTIL=20300101',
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
  'FREQ=YEARLY;BYMONTH=2;BYMONTHDAY=30',
])('%s is none', (text) => {
  expect(validateRrule(text)).toEqual({ valid: false });
});

test.each([null, '', 'FREQ=NONE'])('%s repeats nothing', (text) => {
  expect(normalizeRruleInput(text)).toBe('');
});
