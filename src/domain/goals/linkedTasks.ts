import { isNamed } from '@/domain/records/recordWrites';
import { sortedBy } from '@/domain/records/sortedBy';
import type { Task, TaskPriority, TaskStatus } from '@/domain/tasks/task';
import { toLocalTimeText } from '@/domain/time/convertTime';
import type { Project, ProjectTaskSummary } from './project';

interface Source {
  project: Pick<Project, 'id' | 'clientId'> & { userId?: string; tasks?: ProjectTaskSummary[] };
  /** The device's copies decide, also whether a task belongs to the project. */
  held: readonly Task[];
  /** Deleted since the service told the project's tasks. */
  deletedIds: ReadonlySet<number>;
}

/** All tasks of a project, from the device and from what the service has told with the project. */
export function linkedTasks({ project, held, deletedIds }: Source): Task[] {
  const heldIds = new Set(held.map(({ id }) => id));
  const own = held.filter(({ projectId }) => projectId !== null && isNamed(projectId, project));
  const others = (project.tasks ?? [])
    .filter(({ id }) => !heldIds.has(id) && !deletedIds.has(id))
    .map((summary) => fromServerTask(summary, project.userId ?? ''));
  const all = new Map([...own, ...others].map((task) => [task.id, task]));
  return [...all.values()].filter(
    ({ isRecurrenceTemplate, parentId, status }) =>
      !isRecurrenceTemplate && !parentId && status !== 'CANCELLED',
  );
}

/** What is being done, then what is due first, then what matters most, then the oldest. */
export const openInOrder = (tasks: readonly Task[]): Task[] =>
  sortedBy(
    tasks.filter(({ status }) => status !== 'COMPLETED'),
    ({ status, dueAt, priority }) => [
      status === 'IN_PROGRESS' ? 0 : 1,
      Date.parse(dueAt ?? '') || Number.POSITIVE_INFINITY,
      PRIORITIES.indexOf(priority),
    ],
  );

/** The last finished one first. */
export const completedInOrder = (tasks: readonly Task[]): Task[] =>
  sortedBy(
    tasks.filter(({ status }) => status === 'COMPLETED'),
    ({ completedAt, updatedAt }) => [-(Date.parse(completedAt || updatedAt || '') || 0)],
  );

interface Counts {
  openCount: number;
  completedCount: number;
}

/** The project as far as its tasks are on this device, before the service has heard of them. */
export function withCounts(project: Project, { openCount, completedCount: completedTasks }: Counts): Project {
  const taskCount = openCount + completedTasks;
  const isKnown = project.taskCount === taskCount && project.completedTasks === completedTasks;
  // The device holds all tasks only of what was made here, or once the service has told them.
  if (isKnown || (project.id > 0 && !project.tasks)) return project;
  const calculatedProgress = taskCount === 0 ? null : Math.round((100 * completedTasks) / taskCount);
  return { ...project, taskCount, completedTasks, calculatedProgress };
}

const PRIORITIES: TaskPriority[] = ['URGENT', 'HIGH', 'MEDIUM', 'LOW'];
const STATUSES: TaskStatus[] = ['PENDING', 'IN_PROGRESS', 'COMPLETED', 'CANCELLED'];

function fromServerTask(summary: ProjectTaskSummary, owner: string): Task {
  const { due_at, start_at, userId, description, completedAt, ...plain } = summary;
  return {
    ...plain,
    userId: userId ?? owner,
    description: description ?? null,
    status: STATUSES.find((status) => status === summary.status) ?? 'PENDING',
    priority: PRIORITIES.find((priority) => priority === summary.priority) ?? 'MEDIUM',
    dueAt: due_at ?? null,
    startAt: start_at ?? null,
    completedAt: completedAt ?? null,
    dueAtLocal: toLocalTimeText(due_at),
    startAtLocal: toLocalTimeText(start_at),
    completedAtLocal: toLocalTimeText(completedAt),
    recurrenceMasterId: summary.recurrenceMasterId ?? null,
    isRecurrenceTemplate: summary.isRecurrenceTemplate ?? false,
  };
}
