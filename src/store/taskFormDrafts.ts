import type { TaskFormValues } from '@/domain/tasks/taskForm';
import { toDate } from '@/domain/time/dayStart';
import { dropFormDraft, keepFormDraft, readFormDraft } from './formDrafts';

type Field = keyof TaskFormValues;

/** The form of a task, by its id, or "new". */
const keyOf = (task: string) => `task-form:${task}`;

/** Holds what differs from what the form was filled with; where nothing does, there is no draft. */
export function keepTaskFormDraft(task: string, filled: TaskFormValues, values: TaskFormValues): void {
  const changed = Object.entries(values).filter(([field, value]) => !isSame(value, filled[field as Field]));
  if (changed.length === 0) dropTaskFormDraft(task);
  else keepFormDraft(keyOf(task), Object.fromEntries(changed));
}

export const dropTaskFormDraft = (task: string): void => dropFormDraft(keyOf(task));

/** What was left unsaved in a form; null for nothing. */
export function readTaskFormDraft(task: string): Partial<TaskFormValues> | null {
  // Dates are stored as texts.
  const changes = readFormDraft<Partial<Record<Field, unknown>>>(keyOf(task));
  if (!changes) return null;
  const dates = (['startAt', 'dueAt'] as const).filter((field) => field in changes);
  return {
    ...(changes as Partial<TaskFormValues>),
    ...Object.fromEntries(dates.map((field) => [field, toDate(changes[field] as string | Date | null)])),
  };
}

const isSame = (one: unknown, other: unknown) =>
  one === other || (typeof one === 'object' && JSON.stringify(one) === JSON.stringify(other));
