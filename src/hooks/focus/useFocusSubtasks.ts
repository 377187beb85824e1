import { useEffect, useState } from 'react';
import type { FocusTask } from '@/domain/focus/focusRecords';
import { currentStep, inStepOrder } from '@/domain/focus/steps';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import { useTask } from '@/hooks/tasks/useTask';
import { useSubtaskStore } from '@/store/tasks/subtasks';
import { findListedTask, useTaskListStore } from '@/store/tasks/taskList';
import { whenReadBack } from '@/sync/readBack';
import { currentTaskId } from '@/sync/tasks/serviceIds';
import { updateTaskStatusLocalFirst } from '@/sync/tasks/taskStatus';

interface FocusSubtasksOptions {
  currentTask: FocusTask | null;
  /** Another value has the steps read again. */
  subtaskRefreshTrigger: number;
}

interface Steps {
  fullTaskDetail: Task | null;
  currentSubtask: Task | null;
  allSubtasks: Task[];
}

/**
 * The focused task with its steps, as the device held them when the task was chosen: while the user works, nothing
 * moves under their hands but what they tick.
 */
export function useFocusSubtasks({ currentTask, subtaskRefreshTrigger }: FocusSubtasksOptions) {
  const isRead = useIsReadBack();
  const id = currentTask && currentTaskId(currentTask.id);
  // One that another device has just added comes later than its choice.
  const isListed = useTask(id ?? 0) !== undefined;
  const asked = `${id} ${subtaskRefreshTrigger} ${isRead} ${isListed}`;
  const [steps, setSteps] = useState({ asked, ...stepsOf(currentTask) });
  if (steps.asked !== asked) setSteps({ asked, ...stepsOf(currentTask) });

  function setStatus(subtaskId: number, status: TaskStatus): void {
    const subtask = steps.allSubtasks.find((step) => step.id === subtaskId);
    if (!subtask) return;
    setSteps((before) => ({ ...before, ...withStatus(before, subtaskId, status) }));
    updateTaskStatusLocalFirst(subtaskId, status, { ...subtask, parentId: id });
  }

  const { fullTaskDetail, currentSubtask, allSubtasks } = steps;
  return {
    fullTaskDetail,
    currentSubtask,
    allSubtasks,
    handleSubtaskComplete: (subtaskId: number) => setStatus(subtaskId, 'COMPLETED'),
    handleSubtaskUncomplete: (subtaskId: number) => setStatus(subtaskId, 'PENDING'),
  };
}

function stepsOf(task: FocusTask | null): Steps {
  if (!task) return { fullTaskDetail: null, currentSubtask: null, allSubtasks: [] };
  const id = currentTaskId(task.id);
  const allSubtasks = inStepOrder(useSubtaskStore.getState().subtasksByParentId[id] ?? []);
  return {
    fullTaskDetail: findListedTask(id) ?? ('userId' in task ? task : null),
    currentSubtask: currentStep(allSubtasks),
    allSubtasks,
  };
}

function withStatus({ fullTaskDetail, ...steps }: Steps, id: number, status: TaskStatus): Steps {
  const allSubtasks = steps.allSubtasks.map((step) => (step.id === id ? { ...step, status } : step));
  const isDone = status === 'COMPLETED';
  const counts = fullTaskDetail?._count;
  const completedSubTasks = Math.max(0, (counts?.completedSubTasks ?? 0) + (isDone ? 1 : -1));
  return {
    allSubtasks,
    // One that is opened again stands where the user has looked already.
    currentSubtask: isDone ? currentStep(allSubtasks) : steps.currentSubtask,
    fullTaskDetail:
      fullTaskDetail && counts
        ? { ...fullTaskDetail, _count: { ...counts, completedSubTasks } }
        : fullTaskDetail,
  };
}

function useIsReadBack(): boolean {
  const stores = [useTaskListStore, useSubtaskStore];
  const [isRead, setIsRead] = useState(() => stores.every(({ persist }) => persist.hasHydrated()));
  useEffect(() => {
    void whenReadBack(useTaskListStore, useSubtaskStore).then(() => setIsRead(true));
  }, []);
  return isRead;
}
