import { useEffect, useRef, useState } from 'react';
import type { Task, TaskMutationInput, TaskStatus } from '@/domain/tasks/task';
import { taskHasAssociatedTemplate } from '@/domain/tasks/taskStatus';
import { clock } from '@/platform/clock';
import { useFocusStore } from '@/store/focus/focus';
import { useCompletionPromptStore } from '@/store/tasks/completionPrompt';
import { stepsOf } from '@/sync/tasks/loadSubtasks';
import { editTask } from '@/sync/tasks/taskOperations';
import { updateTaskStatusLocalFirst } from '@/sync/tasks/taskStatus';

/** What can be changed on the page of a task. Of a repeating one it first has to be clear which occurrences are meant. */
export function useTaskChanges(task: Task) {
  const [asked, setAsked] = useState<TaskMutationInput | null>(null);
  const timer = useRef<ReturnType<typeof clock.setTimeout> | null>(null);
  useEffect(() => () => clock.clearTimeout(timer.current), []);

  const change = (changes: TaskMutationInput) => {
    if (!taskHasAssociatedTemplate(task)) return void editTask(task.id, changes);
    clock.clearTimeout(timer.current);
    // The dialog in which it was chosen has to be gone: of two that change places at once, the second never shows.
    timer.current = clock.setTimeout(() => setAsked(changes), 0);
  };
  const setStatus = (status: TaskStatus) => updateTaskStatusLocalFirst(task.id, status, task);

  return {
    setPriority: (priority: Task['priority']) => priority !== task.priority && change({ priority }),
    setDescription: (description: string) =>
      description !== (task.description ?? '') && change({ description }),
    setSchedule: change,
    /** Never means the others of a series. */
    setStatus: (status: TaskStatus) => status !== task.status && setStatus(status),

    /** A task that is done has no open steps. */
    toggleCompletion() {
      const isDone = task.status === 'COMPLETED';
      setStatus(isDone ? 'PENDING' : 'COMPLETED');
      if (!isDone) {
        useCompletionPromptStore.getState().show({ taskId: task.id, subject: task.title });
        for (const step of stepsOf(task.id)) {
          if (step.status !== 'COMPLETED') updateTaskStatusLocalFirst(step.id, 'COMPLETED', step);
        }
      }
      useFocusStore.getState().actions.triggerSubtaskRefresh();
    },

    isAskingForSeries: asked !== null,
    answerForSeries(updateTemplate: boolean) {
      setAsked(null);
      if (asked) editTask(task.id, updateTemplate ? { ...asked, updateTemplate } : asked);
    },
    dropChange: () => setAsked(null),
  };
}
