import type { Translate } from '@/i18n';
import { getDaysDifference } from './calendarDays';
import { convertUTCToLocal, formatTime, userNow } from './convertTime';
import { readDate } from './wallTime';

// Labels compare wall time with wall time: "today" is the day in the user's zone, wherever the device is.

/** "Today 09:30", "Tomorrow 18:00", "Wed 10:00" or "5/20 14:00"; compact leaves "Today" out. */
export function formatTaskDueDateLocal(text: string, t: Translate, compact = false): string {
  return labelled(text, readDate, (due) => dueLabel(due, t, compact));
}

/** The same label for an instant. */
export function formatTaskDueDate(text: string, t: Translate, compact = false): string {
  return labelled(text, convertUTCToLocal, (due) => dueLabel(due, t, compact));
}

export function formatCompletedDateLocal(text: string, t: Translate): string {
  return labelled(text, readDate, (completed) => completedLabel(completed, t));
}

export function formatCompletedDate(text: string, t: Translate): string {
  return labelled(text, convertUTCToLocal, (completed) => completedLabel(completed, t));
}

/** Both texts are wall time. */
export function formatTaskTimeRange(
  start: string | null | undefined,
  due: string | null | undefined,
  t: Translate,
  compact = false,
): string {
  return [start, due]
    .filter((text) => !!text)
    .map((text) => formatTaskDueDateLocal(text ?? '', t, compact))
    .join(' → ');
}

/** The short label of a preview card for an instant. */
export function formatDueDate(text: string, t: Translate): string {
  const due = convertUTCToLocal(text);
  const days = getDaysDifference(userNow(), due);
  if (Number.isNaN(days)) return t('chat.preview.task.invalid_date');
  if (days < 0) return t('chat.preview.task.overdue');
  return `${dayLabel(days, t)} ${formatTime(due)}`;
}

function dayLabel(days: number, t: Translate): string {
  if (days === 0) return t('chat.preview.task.today');
  if (days === 1) return t('chat.preview.task.tomorrow');
  return t('chat.preview.task.days_later', { days });
}

/** A text that can't be read is its own label. */
function labelled(text: string, read: (text: string) => Date, label: (date: Date) => string): string {
  const date = text ? read(text) : null;
  return date && !Number.isNaN(date.getTime()) ? label(date) : text;
}

function dueLabel(due: Date, t: Translate, compact: boolean): string {
  const time = formatTime(due);
  const days = getDaysDifference(userNow(), due);
  if (days === 0) return compact ? time : t('tasks.date_format.today', { time });
  if (days === 1) return t('tasks.date_format.tomorrow', { time });
  if (days > 0 && days <= 6) return t('tasks.date_format.weekday', { weekday: weekdayName(due, t), time });
  return t('tasks.date_format.date', { month: due.getMonth() + 1, day: due.getDate(), time });
}

function completedLabel(completed: Date, t: Translate): string {
  const time = formatTime(completed);
  const days = getDaysDifference(completed, userNow());
  if (days === 0) return t('tasks.date_format.completed_today', { time });
  if (days === 1) return t('tasks.date_format.completed_yesterday', { time });
  if (days > 0 && days <= 6) {
    return t('tasks.date_format.completed_weekday', { weekday: weekdayName(completed, t), time });
  }
  return t('tasks.date_format.completed_date', {
    month: completed.getMonth() + 1,
    day: completed.getDate(),
    time,
  });
}

const weekdayName = (date: Date, t: Translate) => t('tasks.date_format.weekdays')[date.getDay()] ?? '';
