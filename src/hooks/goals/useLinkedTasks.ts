import { useRouter } from 'expo-router';
import { useCallback, useMemo, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { withReturnTo } from '@/components/ui/navigation';
import { completedInOrder, linkedTasks, openInOrder } from '@/domain/goals/linkedTasks';
import type { Project } from '@/domain/goals/project';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import { taskFormParams } from '@/domain/tasks/taskForm';
import { useCompletedTasks, useIncompleteTasks } from '@/store/tasks/taskList';
import { addTask, removeTask } from '@/sync/tasks/taskOperations';
import { updateTaskStatusLocalFirst } from '@/sync/tasks/taskStatus';

export type TaskTab = 'open' | 'completed';

const PAGE = 20;
/** How near the end of the page more rows come. */
const NEAR_END = 64;

/** A project's tasks, the next one apart from the others, and what can be done with them. */
export function useLinkedTasks(project: Project) {
  const router = useRouter();
  const incomplete = useIncompleteTasks();
  const completed = useCompletedTasks();
  const [taskTab, setTaskTab] = useState<TaskTab>('open');
  const [pageSize, setPageSize] = useState(PAGE);
  // The service tells them with the project until that is asked for again.
  const [deletedIds, setDeletedIds] = useState<ReadonlySet<number>>(new Set());

  const all = useMemo(
    () => linkedTasks({ project, held: [...incomplete, ...completed], deletedIds }),
    [project, incomplete, completed, deletedIds],
  );
  const open = useMemo(() => openInOrder(all), [all]);
  const done = useMemo(() => completedInOrder(all), [all]);
  const rows = taskTab === 'open' ? open.slice(1) : done;
  const back = `/project/${project.id}`;

  return {
    openCount: open.length,
    completedCount: done.length,
    nextUpTask: open[0] ?? null,
    visibleTabTasks: rows.slice(0, pageSize),
    taskTab,
    changeTab(tab: TaskTab) {
      setTaskTab(tab);
      setPageSize(PAGE);
    },
    add: (title: string) => void addTask({ title, projectId: project.id }),
    toggleStatus: (taskId: number, status: TaskStatus) =>
      updateTaskStatusLocalFirst(
        taskId,
        status,
        all.find(({ id }) => id === taskId),
      ),
    openTask: ({ id }: Task) => router.push(`/task/${id}`),
    edit: (task: Task) =>
      router.push({ pathname: '/task-form', params: withReturnTo(taskFormParams(task), back) }),
    async remove(taskId: number) {
      const task = all.find(({ id }) => id === taskId);
      if (await removeTask(taskId, { task })) setDeletedIds((ids) => new Set([...ids, taskId]));
    },
    pageIn: useCallback(
      ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
        const isNear = layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR_END;
        if (isNear) setPageSize((size) => (size < rows.length ? Math.min(size + PAGE, rows.length) : size));
      },
      [rows.length],
    ),
  };
}
