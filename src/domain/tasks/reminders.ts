import type { MessageKey, Translate } from '@/i18n';
import type { Span } from './scheduleEditor';
import type { ReminderConfig } from './task';

/** In the order in which the unit's button steps through them. */
export const REMINDER_UNITS = ['minutes', 'hours', 'days'] as const;
export const REMINDER_RELATIVE_OPTIONS = ['due_at', 'start_at'] as const;

export type ReminderUnit = ReminderConfig['unit'];
export type ReminderRelativeTo = ReminderConfig['relative_to'];

/** A reminder while it is edited: its value may be what was typed, also nothing. */
export interface ReminderRow extends Omit<ReminderConfig, 'value'> {
  value: number | string;
}

/** What a form may get from elsewhere. */
type LooseReminder = Partial<Record<keyof ReminderConfig | 'relativeTo', unknown>>;

/** The reminders that can be sent; nothing when there is none. */
export function buildReminderPayload(rows: readonly LooseReminder[]): ReminderConfig[] | undefined {
  const payload = rows.flatMap(({ unit, value, relative_to, relativeTo }) => {
    const number = numberOf(value);
    if (!(number > 0 && number < Infinity)) return [];
    const relative = relative_to ?? relativeTo;
    return {
      unit: REMINDER_UNITS.find((known) => known === unit) ?? 'minutes',
      value: number,
      relative_to: REMINDER_RELATIVE_OPTIONS.find((known) => known === relative) ?? 'due_at',
    };
  });
  return payload.length > 0 ? payload : undefined;
}

/** A whole list as it is saved. A number 0 is the assistant's, for the time itself; typed as a text it is none. */
export const savedReminders = (rows: readonly ReminderRow[]): ReminderConfig[] =>
  rows.flatMap((row) => (row.value === 0 ? { ...row, value: 0 } : (buildReminderPayload([row]) ?? [])));

/** One that can't come, as the time that it counts from is missing. A repeating task without any still has its days. */
export function reminderWithoutTime(
  rows: readonly ReminderRow[],
  { start, due }: Span,
  isRepeating: boolean,
): ReminderRow | undefined {
  if (isRepeating && !start && !due) return undefined;
  return rows.find(({ relative_to }) => !(relative_to === 'start_at' ? start : due));
}

/** The same list for a place that it doesn't have. */
export function updateReminderAt<T extends object>(list: T[], index: number, update: (copy: T) => T): T[] {
  return list[index] ? list.map((row, at) => (at === index ? update({ ...row }) : row)) : list;
}

export const getUnitDisplayText = (unit: string, t: Translate): string =>
  t(UNIT_KEYS[unit as ReminderUnit]?.short ?? UNIT_KEYS.days.short);

/** A reminder in a line, such as "10 minutes before Due time". */
export function formatReminderText(
  { value, unit, relative_to }: { value?: number | string; unit: string; relative_to?: string },
  t: Translate,
): string {
  const number = numberOf(value);
  const { one, many } = UNIT_KEYS[unit as ReminderUnit] ?? UNIT_KEYS.days;
  return t('task_form.reminder_preview_text', {
    value: Number.isFinite(number) ? number : (value ?? ''),
    unit: t(number === 1 ? one : many),
    relative: t(relativeToKey(relative_to)),
  });
}

/** The same for people to read: one at the time itself is called by that. */
export const reminderLabel = (reminder: ReminderRow, t: Translate): string =>
  reminder.value === 0 ? t(relativeToKey(reminder.relative_to)) : formatReminderText(reminder, t);

export const relativeToKey = (relativeTo: string | undefined): MessageKey =>
  relativeTo === 'start_at' ? 'task_form.reminder_relative_start_at' : 'task_form.reminder_relative_due_at';

const numberOf = (value: unknown): number =>
  typeof value === 'number' ? value : Number.parseInt(String(value ?? ''), 10);

const UNIT_KEYS: Record<ReminderUnit, { short: MessageKey; one: MessageKey; many: MessageKey }> = {
  minutes: {
    short: 'task_form.reminder_unit_minutes',
    one: 'task_form.reminder_unit_minute_full',
    many: 'task_form.reminder_unit_minutes_full',
  },
  hours: {
    short: 'task_form.reminder_unit_hours',
    one: 'task_form.reminder_unit_hour_full',
    many: 'task_form.reminder_unit_hours_full',
  },
  days: {
    short: 'task_form.reminder_unit_days',
    one: 'task_form.reminder_unit_day_full',
    many: 'task_form.reminder_unit_days_full',
  },
};
