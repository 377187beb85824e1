import type { Task, TaskTimeCategory } from '../../../src/domain/tasks/task';
import { clock } from '../../../src/platform/clock';
import type { Db } from '../../core/database';
import { iso, wallText } from '../../core/wallClock';
import { dueTime } from './dueTime';
import type { StoredTask, TaskStore } from './taskStore';
import { type UserDay, userDays, weekOf } from './userDay';

/** Makes of stored tasks what devices get, each with its whole checklist. */
export function taskReader(db: Db, store: TaskStore) {
  const dayOf = userDays(db);
  return (userId: string, tasks: StoredTask[]): Task[] => {
    const day = dayOf(userId);
    const subtasks = new Map<number | null, StoredTask[]>();
    for (const subtask of store.subtasksOf(...tasks.map(({ id }) => id))) {
      const siblings = subtasks.get(subtask.parentId);
      if (siblings) siblings.push(subtask);
      else subtasks.set(subtask.parentId, [subtask]);
    }
    return tasks.map((task) => taskRecord(task, subtasks.get(task.id) ?? [], day));
  };
}

function taskRecord(task: StoredTask, subtasks: StoredTask[], day: UserDay): Task {
  const { reminders, tags, isTemplate, rrule, masterId, changedAt, storedAt, ...others } = task;
  const { occurrence: _, fieldTimes: __, ...plain } = others;
  const instants = {
    startAt: task.startAt,
    dueAt: task.dueAt,
    createdAt: task.createdAt,
    updatedAt: changedAt,
  };
  return {
    ...plain,
    ...texts({ ...instants, completedAt: task.completedAt }, day.zone),
    sortOrder: task.sortOrder ?? undefined,
    subtasksOrderedAt: task.subtasksOrderedAt === null ? undefined : iso(task.subtasksOrderedAt),
    reminders: reminders && JSON.parse(reminders),
    tags: tags ? JSON.parse(tags) : [],
    isRecurrenceTemplate: isTemplate === 1,
    recurrenceMasterId: masterId,
    rruleString: rrule,
    clientUpdatedAt: iso(changedAt),
    serverUpdatedAt: iso(storedAt),
    timeCategory: timeCategory(task, day),
    _count: {
      subTasks: subtasks.length,
      completedSubTasks: subtasks.filter(({ status }) => status === 'COMPLETED').length,
    },
    ...(task.parentId === null && { subtasks: subtasks.map((subtask) => taskRecord(subtask, [], day)) }),
  };
}

/** Each instant as ISO text, and as the user's wall time under its name with "Local". */
function texts<Name extends string>(instants: Record<Name, number | null>, zone: string) {
  const written: Record<string, string | null> = {};
  for (const [name, instant] of Object.entries<number | null>(instants)) {
    written[name] = instant === null ? null : iso(instant);
    written[`${name}Local`] = instant === null ? null : wallText(instant, zone);
  }
  return written as Pick<Task, 'startAt' | 'dueAt' | 'createdAt' | 'updatedAt' | 'completedAt'>;
}

function timeCategory(task: StoredTask, day: UserDay): TaskTimeCategory {
  const today = day.of(clock.now());
  const dueAt = dueTime(task, day.zone);
  const due = dueAt === null ? null : day.of(dueAt);
  const { completedAt } = task;
  const completed = completedAt === null ? null : day.of(completedAt);
  const isThisWeek = (other: number | null) => other !== null && weekOf(other) === weekOf(today);
  const range =
    completed === today
      ? 'today'
      : completed === today - 1
        ? 'yesterday'
        : isThisWeek(completed)
          ? 'thisWeek'
          : 'older';
  return {
    isDueToday: due === today,
    wasCompletedToday: completed === today,
    isDueThisWeek: isThisWeek(due),
    wasCompletedThisWeek: isThisWeek(completed),
    completedTimeRange: completed === null ? null : range,
  };
}
