import {
  PRIORITY_CONFIG,
  type ReminderConfig,
  TASK_STATUS_CONFIG,
  type Task,
  type TaskPriority,
  type TaskStatus,
} from './task';

/** A record as the service sends it: nothing about it is certain but that it is an object. */
type RawTask = Partial<Record<keyof Task, unknown>> & object;

/** The record with a valid status and priority and with the fields that are derived from others. */
export function normalizeTaskFromApi(raw: RawTask): Task {
  const source = raw as Task;
  const { rruleString, recurrenceMasterId } = source;
  const isRecurrenceTemplate = source.isRecurrenceTemplate ?? !!rruleString;
  const startAt = source.startAt ?? null;
  const dueAt = source.dueAt ?? null;
  const timezone = source.timezone ?? null;
  const task: Task = {
    ...source,
    status: isStatus(source.status) ? source.status : 'PENDING',
    priority: isPriority(source.priority) ? source.priority : 'MEDIUM',
    isRecurrenceTemplate,
    isRecurringInstance: !!recurrenceMasterId && !isRecurrenceTemplate,
    reminderConfigs: readReminders(source.reminders),
  };
  if (startAt || dueAt || timezone) task.scheduleWindow = { startAt, dueAt, timezone };
  if (rruleString) task.recurrenceMeta = { rruleString, timezone };
  return task;
}

/** A time that was removed takes its wall-clock copy along; a record that has nothing to clear comes back as it is. */
export function normalizeTaskTimeFields(task: Task): Task {
  const clearsStart = task.startAt == null && task.startAtLocal !== null;
  const clearsDue = task.dueAt == null && task.dueAtLocal !== null;
  if (!clearsStart && !clearsDue) return task;
  return {
    ...task,
    startAtLocal: clearsStart ? null : task.startAtLocal,
    dueAtLocal: clearsDue ? null : task.dueAtLocal,
  };
}

const isStatus = (value: unknown): value is TaskStatus => Object.hasOwn(TASK_STATUS_CONFIG, String(value));
const isPriority = (value: unknown): value is TaskPriority => Object.hasOwn(PRIORITY_CONFIG, String(value));

function readReminders(reminders: unknown): ReminderConfig[] | null {
  if (!Array.isArray(reminders)) return null;
  const wellFormed = reminders.filter(
    (item) =>
      item && typeof item === 'object' && item.unit && typeof item.value === 'number' && item.relative_to,
  );
  if (wellFormed.length === 0) return null;
  return wellFormed.map(({ unit, value, relative_to }) => ({ unit, value, relative_to }));
}
