import { i18n } from '@/i18n';
import {
  buildReminderPayload,
  formatReminderText,
  reminderWithoutTime,
  savedReminders,
  updateReminderAt,
} from './reminders';

const row = { unit: 'hours', value: 2, relative_to: 'start_at' } as const;

test('only what can remind is sent, and nothing is no empty list', () => {
  expect(buildReminderPayload([])).toBeUndefined();
  expect(buildReminderPayload([{ ...row, value: '' }, { ...row, value: 0 }, {}])).toBeUndefined();
  expect(
    buildReminderPayload([
      { ...row, value: '015' },
      { unit: 'weeks', value: 3, relativeTo: 'start_at' },
    ]),
  ).toEqual([
    { unit: 'hours', value: 15, relative_to: 'start_at' },
    { unit: 'minutes', value: 3, relative_to: 'start_at' },
  ]);
});

test('the assistant’s reminder at the time itself outlives an edit of the others', () => {
  const atItsTime = { ...row, value: 0 };
  expect(savedReminders([atItsTime, { ...row, value: '0' }, { ...row, value: '3' }])).toEqual([
    atItsTime,
    { ...row, value: 3 },
  ]);
});

test.each([
  [{ ...row, value: '01' }, '1 hour before Start time'],
  [{ ...row, unit: 'days', value: 0, relative_to: 'due_at' }, '0 days before Due time'],
  [{ ...row, unit: 'minutes', value: '' }, ' minutes before Start time'],
])('%j reads "%s"', (reminder, text) => {
  expect(formatReminderText(reminder, i18n.translateIn('en'))).toBe(text);
});

test.each([
  [true, true, false, undefined],
  [true, false, false, 'due_at'],
  [false, true, false, 'start_at'],
  [false, false, false, 'due_at'],
  [false, false, true, undefined],
  [true, false, true, 'due_at'],
])(
  'with a start (%s) and an end (%s), repeating (%s), what can’t come is %s',
  (start, due, repeats, lost) => {
    const span = { start: start ? new Date() : null, due: due ? new Date() : null };
    const rows = [{ ...row, relative_to: 'due_at' } as const, row];
    expect(reminderWithoutTime(rows, span, repeats)?.relative_to).toBe(lost);
  },
);

test('a place that the list does not have changes nothing', () => {
  const list = [row];
  expect(updateReminderAt(list, 1, () => ({ ...row }))).toBe(list);
  expect(updateReminderAt<object>(list, 0, (copy) => ({ ...copy, value: 3 }))).toEqual([
    { ...row, value: 3 },
  ]);
});
