import { type RefObject, useMemo } from 'react';
import type { TaskMutationInput, TaskStatus } from '@/domain/tasks/task';
import { clock } from '@/platform/clock';
import { getTask } from '@/services/tasks/taskApi';
import { findListedTask } from '@/store/tasks/taskList';
import { loadSubtasks } from '@/sync/tasks/loadSubtasks';
import { currentTaskId } from '@/sync/tasks/serviceIds';
import { addTask, editTask, removeTask } from '@/sync/tasks/taskOperations';
import { updateTaskStatusLocalFirst } from '@/sync/tasks/taskStatus';

/** Longer than an answer needs that was asked for before the change. */
const OVERTAKEN_MS = 2000;

/** What a screen does with tasks; each change shows at once, and none waits for the service. */
export function useTasksOperations(activeRequestRef: RefObject<number>) {
  return useMemo(() => {
    const overtakeLoads = () => {
      activeRequestRef.current = clock.now() + OVERTAKEN_MS;
    };
    return {
      addTask: async (input: TaskMutationInput) => {
        overtakeLoads();
        return addTask(input);
      },
      editTask: async (id: number, changes: TaskMutationInput) => editTask(id, changes),
      removeTask,
      toggleTaskStatus: async (taskId: number, status: TaskStatus): Promise<void> => {
        overtakeLoads();
        updateTaskStatusLocalFirst(taskId, status, findListedTask(taskId));
      },
      getTaskDetail: async (id: number) => getTask(currentTaskId(id)),
      loadSubtasks,
    };
  }, [activeRequestRef]);
}
