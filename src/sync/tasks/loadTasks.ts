import { normalizeTaskFromApi } from '@/domain/tasks/normalizeTask';
import type { Task } from '@/domain/tasks/task';
import { isOvertaken } from '@/domain/tasks/taskMerge';
import { PAGE_SIZE, type TaskPage, type TaskQuery } from '@/domain/tasks/taskQuery';
import { getRecurrenceTemplates } from '@/services/tasks/recurrenceTemplateApi';
import { getTasks } from '@/services/tasks/taskApi';
import { useTaskListStore } from '@/store/taskList';
import { withoutDeleted } from './deletedTasks';
import { cacheSubtasksFromTasks } from './loadSubtasks';
import { layQueuedOverHeld } from './queuedOverHeld';
import { adoptCreated } from './serviceIds';

// Whole lists from the service. Failures are noted where it is asked, and leave the held lists in place. An answer
// is dropped when `isWanted` says that something newer has overtaken it.

const ALL_OPEN = 500;

type IsWanted = () => boolean;

export async function loadOpenTasks(isWanted: IsWanted): Promise<void> {
  const { setInitialized, updateLastSyncAt } = useTaskListStore.getState();
  try {
    const { tasks, pagination } = await getTasks({ status: 'PENDING,IN_PROGRESS', limit: ALL_OPEN });
    if (!isWanted()) return;
    hold(tasks, (open) => {
      const { incompleteTasks, completedTasks, mergeIncrementalTasks, setIncompleteTasks } =
        useTaskListStore.getState();
      // Whoever has more open tasks than one answer holds keeps the others, and a late answer lacks the newest ones.
      const isPart = hasMore(pagination) || isOvertaken(open, [...incompleteTasks, ...completedTasks]);
      if (isPart) mergeIncrementalTasks(open, []);
      else setIncompleteTasks(open);
    });
    setInitialized(true);
    updateLastSyncAt();
  } catch {
    // Without the service the tasks of the last run are the list.
    if (useTaskListStore.getState().incompleteTasks.length > 0) setInitialized(true);
  }
}

/** Whether the page was taken. It joins the finished tasks that are held, for calendars show the older ones. */
export async function loadCompletedTasks(
  page: number,
  { sortBy, sortOrder }: Pick<TaskQuery, 'sortBy' | 'sortOrder'>,
  isWanted: IsWanted,
): Promise<boolean> {
  const { appendCompletedTasks, mergeIncrementalTasks } = useTaskListStore.getState();
  try {
    const query: TaskQuery = { status: 'COMPLETED', page, limit: PAGE_SIZE, sortBy, sortOrder };
    const { tasks, pagination } = await getTasks(query);
    if (!isWanted()) return false;
    hold(tasks, (completed) => {
      if (page === 1) mergeIncrementalTasks(completed, []);
      appendCompletedTasks(completed, hasMore(pagination), page);
    });
    return true;
  } catch {
    return false;
  }
}

export async function loadTemplates(): Promise<boolean> {
  try {
    hold(await getRecurrenceTemplates(), useTaskListStore.getState().setRecurringTasks);
    return true;
  } catch {
    return false;
  }
}

const hasMore = ({ page, totalPages }: TaskPage['pagination']) => page < totalPages;

function hold(served: Task[], put: (tasks: Task[]) => void): void {
  const tasks = withoutDeleted(served.map(normalizeTaskFromApi));
  adoptCreated(tasks);
  put(tasks);
  cacheSubtasksFromTasks(tasks);
  layQueuedOverHeld();
}
