import { useCallback, useDeferredValue, useMemo } from 'react';
import type { Project } from '@/domain/goals/project';
import { recentTasks } from '@/domain/goals/recentTasks';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import { buildOptimisticTaskStatus } from '@/domain/tasks/taskStatus';
import { useLingering } from '@/hooks/tasks/useLingering';
import { useTaskListStore } from '@/store/tasks/taskList';

/** The open tasks of each project that were changed last. One that is ticked stays for a moment. */
export function useRecentTasks(
  projects: readonly Project[],
  isShown: boolean,
  onToggle: (taskId: number, status: TaskStatus) => Promise<void>,
) {
  // A tick shows before all tasks are gone through.
  const open = useDeferredValue(useTaskListStore((state) => (isShown ? state.incompleteTasks : NONE)));
  const { lingering, keep, letGo } = useLingering();
  const recent = useMemo(
    () =>
      recentTasks(
        projects,
        open,
        [...lingering.values()].map(({ task }) => task),
      ),
    [projects, open, lingering],
  );
  return {
    recentOf: useCallback(({ id }: Project) => recent.get(id) ?? NONE, [recent]),
    toggle: useCallback(
      (task: Task, status: TaskStatus) => {
        if (status === 'COMPLETED') keep({ task: buildOptimisticTaskStatus(task, status), place: 0 });
        else letGo(task.id);
        onToggle(task.id, status).catch(() => letGo(task.id));
      },
      [keep, letGo, onToggle],
    ),
  };
}

/** Always the same, so that rows without tasks are not drawn anew. */
const NONE: Task[] = [];
