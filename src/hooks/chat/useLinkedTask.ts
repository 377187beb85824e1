import { useEffect, useState } from 'react';
import type { Task } from '@/domain/tasks/task';
import { findTask } from '@/domain/tasks/taskLists';
import { getTask } from '@/services/tasks';
import { useConversationStore } from '@/store/chat/conversations';
import { useTaskListStore } from '@/store/tasks/taskList';

/** The task that the conversation belongs to, fetched anew whenever it is opened; offline, what the device holds. */
export function useLinkedTask(conversationId: string | undefined): Task | undefined {
  const id = useConversationStore(
    ({ conversations }) => conversations.find((one) => one.id === conversationId)?.taskId,
  );
  const held = useTaskListStore(({ incompleteTasks, completedTasks }) =>
    id ? (findTask(incompleteTasks, id) ?? findTask(completedTasks, id)) : undefined,
  );
  const [fetched, setFetched] = useState<Task>();

  useEffect(() => {
    if (!id) return;
    let isWanted = true;
    getTask(id).then(
      (task) => isWanted && setFetched(task),
      (error: unknown) =>
        console.log('[Chat] Failed to fetch linked task:', error instanceof Error ? error.message : error),
    );
    return () => {
      isWanted = false;
    };
  }, [id]);

  const served = fetched?.id === id ? fetched : undefined;
  // The device is the first to know what its user does with the task, and the service knows all of its steps.
  return held ? { ...held, subtasks: served?.subtasks ?? held.subtasks } : served;
}
