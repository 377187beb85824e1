import { compareWithAnswer, listAfterAnswer } from '@/domain/records/completeAnswer';
import { normalizeTaskFromApi } from '@/domain/tasks/normalizeTask';
import type { Task } from '@/domain/tasks/task';
import { mergeTaskWithLww } from '@/domain/tasks/taskMerge';
import { PAGE_SIZE, type TaskPage, type TaskQuery } from '@/domain/tasks/taskQuery';
import { getRecurrenceTemplates } from '@/services/tasks/recurrenceTemplateApi';
import { getTasks } from '@/services/tasks/taskApi';
import { useTaskListStore } from '@/store/tasks/taskList';
import { whenReadBack } from '@/sync/readBack';
import { withoutDeleted } from './deletedTasks';
import { holdChecklists } from './mergeTasks';
import { layQueuedOverHeld } from './queuedOverHeld';
import { adoptCreated } from './serviceIds';

// Whole lists from the service. Failures are noted where it is asked, and leave the held lists in place. An answer
// is dropped when `isWanted` says that something newer has overtaken it.

const MOST = 500;

type IsWanted = () => boolean;

export async function loadOpenTasks(isWanted: IsWanted): Promise<void> {
  // What is read back while the service answers would seem to be newer than the answer.
  await whenReadBack(useTaskListStore);
  const { incompleteTasks: whenAsked, setInitialized, updateLastSyncAt } = useTaskListStore.getState();
  try {
    const { tasks, pagination } = await getTasks({ status: 'PENDING,IN_PROGRESS', limit: MOST });
    if (!isWanted()) return;
    hold(tasks, (open) => {
      const { incompleteTasks, completedTasks, mergeIncrementalTasks } = useTaskListStore.getState();
      const { news, gone } = compareWithAnswer(open, whenAsked, [...incompleteTasks, ...completedTasks]);
      // Whoever has more open tasks than one answer holds keeps the others.
      const goneIds = hasMore(pagination) ? [] : gone.map(({ id }) => id);
      mergeIncrementalTasks(news, goneIds);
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

/** The newest of those that were given up; they join the finished tasks that are held. */
export async function loadCancelledTasks(): Promise<boolean> {
  await whenReadBack(useTaskListStore);
  try {
    const { tasks } = await getTasks({ status: 'CANCELLED', limit: MOST });
    hold(tasks, (cancelled) => useTaskListStore.getState().mergeIncrementalTasks(cancelled, []));
    return true;
  } catch {
    return false;
  }
}

export async function loadTemplates(): Promise<boolean> {
  await whenReadBack(useTaskListStore);
  const { recurringTasks: whenAsked } = useTaskListStore.getState();
  try {
    hold(await getRecurrenceTemplates(), (templates) => {
      const { recurringTasks, setRecurringTasks } = useTaskListStore.getState();
      setRecurringTasks(listAfterAnswer(templates, whenAsked, recurringTasks, mergeTaskWithLww));
    });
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
  holdChecklists(tasks);
  layQueuedOverHeld();
}
