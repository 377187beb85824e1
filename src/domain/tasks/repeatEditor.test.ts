import { i18n } from '@/i18n';
import {
  changeControls,
  choosePreset,
  openRule,
  type RepeatEditor,
  rereadRule,
  stateOnDay,
  writeRule,
} from './repeatEditor';
import type { RepeatRuleState } from './repeatFields';
import { REPEAT_RULE_CASES } from './repeatRuleCases';
import { getLocalizedRepeatSummary } from './repeatSummary';

test.each(REPEAT_RULE_CASES)('$rule reads "$words", and stays as it is', ({ rule, start, words }) => {
  const reference = new Date(start);
  const options = { locale: 'en', t: i18n.translateIn('en'), referenceDate: reference };
  expect(getLocalizedRepeatSummary({ recurrenceRule: rule, ...options })).toBe(words);
  const opened = openRule(rule, reference);
  expect(opened.rule).toBe(rule);
  const { repeatInterval, endType } = opened.state;
  expect(changeControls(opened, { repeatInterval, endType }, reference)).toBe(opened);
});

const friday = new Date(2030, 4, 31, 9);
const change = (editor: RepeatEditor, by: Partial<RepeatRuleState>) => changeControls(editor, by, friday);

test.each<[string, Partial<RepeatRuleState>, string]>([
  ['FREQ=MONTHLY', { repeatInterval: 2 }, 'FREQ=MONTHLY;INTERVAL=2'],
  ['FREQ=MONTHLY', { monthlyDayOfMonth: -1 }, 'FREQ=MONTHLY;BYMONTHDAY=-1'],
  [
    'FREQ=MONTHLY;BYMONTHDAY=1,15',
    { endType: 'AFTER_COUNT', endCount: 4 },
    'FREQ=MONTHLY;BYMONTHDAY=1,15;COUNT=4',
  ],
  ['FREQ=MONTHLY;BYDAY=2TU', { monthlyWeekOfMonth: -1 }, 'FREQ=MONTHLY;BYDAY=TU;BYSETPOS=-1'],
  ['FREQ=WEEKLY', { selectedWeekdays: [1, 5] }, 'FREQ=WEEKLY;BYDAY=MO,FR'],
  ['FREQ=WEEKLY;BYDAY=MO', { selectedWeekdays: [] }, 'FREQ=WEEKLY;BYDAY=FR'],
  ['FREQ=WEEKLY;INTERVAL=2;BYDAY=MO', { repeatInterval: '' }, 'FREQ=WEEKLY;BYDAY=MO'],
  ['FREQ=YEARLY', { yearlyMonth: 2, yearlyDayOfMonth: 29 }, 'FREQ=YEARLY;BYMONTH=2;BYMONTHDAY=29'],
  [
    'FREQ=DAILY;COUNT=3;UNTIL=20300601',
    { endType: 'ON_DATE', endDate: new Date(2030, 5, 9) },
    'FREQ=DAILY;UNTIL=20300609',
  ],
  ['FREQ=DAILY;COUNT=3', { endType: 'ON_DATE' }, 'FREQ=DAILY'],
])('of %s only what a control changes is written anew', (rule, by, changed) => {
  expect(change(openRule(rule, friday), by).rule).toBe(changed);
});

test('controls show what a rule says, and take what it leaves open from its first day', () => {
  const read = (rule: string) => openRule(rule, friday).state;
  expect(read('FREQ=WEEKLY').selectedWeekdays).toEqual([5]);
  expect(read('FREQ=MONTHLY').monthlyDayOfMonth).toBe(31);
  expect(read('FREQ=YEARLY')).toMatchObject({ yearlyMonth: 5, yearlyDayOfMonth: 31 });
  expect(read('FREQ=MONTHLY;BYDAY=-1FR')).toMatchObject({
    monthlyType: 'DAY_OF_WEEK',
    monthlyWeekOfMonth: -1,
    monthlyDayOfWeek: 5,
  });
  expect(read('FREQ=DAILY;UNTIL=20300601T235959Z')).toMatchObject({
    endType: 'ON_DATE',
    endDate: new Date(2030, 5, 1),
  });
  expect(read('FREQ=DAILY;BYHOUR=9')).toMatchObject({
    repeatPreset: 'custom',
    customRecurrenceInput: 'FREQ=DAILY;BYHOUR=9',
  });
});

test('presets begin with the first day, and go over to a text and back', () => {
  const none = openRule(null, friday);
  expect(choosePreset(none, 'weekly', friday).rule).toBe('FREQ=WEEKLY;BYDAY=FR');
  const monthly = choosePreset(none, 'monthly', friday);
  expect(monthly.rule).toBe('FREQ=MONTHLY;BYMONTHDAY=31');
  expect(choosePreset(none, 'yearly', friday).rule).toBe('FREQ=YEARLY;BYMONTH=5;BYMONTHDAY=31');

  const custom = choosePreset(monthly, 'custom', friday);
  expect([custom.rule, custom.state.customRecurrenceInput]).toEqual([monthly.rule, monthly.rule]);
  const written = writeRule(custom, ' rrule:freq=weekly;byday=mo; ', friday);
  expect([written.rule, written.state.repeatPreset]).toEqual(['FREQ=WEEKLY;BYDAY=MO', 'weekly']);
  expect(choosePreset(written, 'none', friday)).toEqual(none);
  expect(writeRule(written, '  ', friday)).toEqual(none);
});

test.each([
  ['monthly', 'FREQ=MONTHLY;BYMONTHDAY=2'],
  ['yearly', 'FREQ=YEARLY;BYMONTH=6;BYMONTHDAY=2'],
] as const)(
  'a %s day that nobody has chosen goes along with the start, also while another preset is on',
  (preset, rule) => {
    const sunday = new Date(2030, 5, 2, 9);
    const daily = choosePreset(choosePreset(openRule(null, friday), preset, friday), 'daily', friday);
    const moved = rereadRule({ ...daily, state: stateOnDay(daily.state, friday, sunday) }, sunday);
    expect(choosePreset(moved, preset, sunday).rule).toBe(rule);
  },
);
