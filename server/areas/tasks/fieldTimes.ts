import type { TaskChanges } from './taskInput';
import type { StoredTask } from './taskStore';

/** JSON of it stands in a task's `fieldTimes`. */
interface FieldTimes {
  /** The task's `changedAt` when this was noted: whatever changed it since, such as its series, meant all of it. */
  notedAt: number;
  /** Of all fields that aren't named. */
  others: number;
  fields: Partial<Record<keyof TaskChanges, number>>;
}

/**
 * What of a change is newer than what the task holds, with the new times: a tick that was made offline counts, though
 * another device has corrected the title since. Null when nothing is.
 */
export function newerChanges(
  task: StoredTask,
  { clientUpdatedAt, updateTemplate, ...asked }: TaskChanges,
  changedAt: number,
): { changes: TaskChanges; fieldTimes: string } | null {
  const { others, fields } = timesOf(task);
  const entries = Object.entries(asked).filter(
    ([name, value]) => value !== undefined && changedAt >= (fields[name as keyof TaskChanges] ?? others),
  );
  if (changedAt < task.changedAt && entries.length === 0) return null;
  const times: FieldTimes = {
    notedAt: Math.max(changedAt, task.changedAt),
    others,
    fields: { ...fields, ...Object.fromEntries(entries.map(([name]) => [name, changedAt])) },
  };
  const changes = { ...Object.fromEntries(entries), clientUpdatedAt, updateTemplate };
  return { changes, fieldTimes: JSON.stringify(times) };
}

function timesOf({ fieldTimes, changedAt }: StoredTask): Pick<FieldTimes, 'others' | 'fields'> {
  const noted: FieldTimes | null = fieldTimes && JSON.parse(fieldTimes);
  return noted?.notedAt === changedAt ? noted : { others: changedAt, fields: {} };
}
