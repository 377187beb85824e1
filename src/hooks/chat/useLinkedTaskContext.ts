import { useEffect, useState } from 'react';
import type { LinkedTaskContext } from '@/domain/chat/chatTurn';
import { isTempConversationId } from '@/domain/chat/conversation';
import type { Task } from '@/domain/tasks/task';
import { getTask } from '@/services/tasks';
import { useConversationStore } from '@/store/conversations';

/** The task that the conversation belongs to, fetched anew whenever it is opened. */
export function useLinkedTaskContext(conversationId: string | undefined): LinkedTaskContext | undefined {
  const [linked, setLinked] = useState<{ conversationId: string; context: LinkedTaskContext }>();

  useEffect(() => {
    if (!conversationId || isTempConversationId(conversationId)) return;
    const { conversations } = useConversationStore.getState();
    const taskId = conversations.find(({ id }) => id === conversationId)?.taskId;
    if (!taskId) return;
    let isWanted = true;
    getTask(taskId)
      .then((task) => {
        if (isWanted) setLinked({ conversationId, context: contextOf(task) });
      })
      .catch((error: unknown) =>
        console.log('[Chat] Linked task not loaded:', error instanceof Error ? error.message : 'unknown'),
      );
    return () => {
      isWanted = false;
    };
  }, [conversationId]);

  return linked && linked.conversationId === conversationId ? linked.context : undefined;
}

const contextOf = (task: Task): LinkedTaskContext => {
  const { id: taskId, title, description, status, priority, dueAt, subtasks = [] } = task;
  return {
    taskId,
    title,
    description,
    status,
    priority,
    dueAt,
    subtasks: subtasks.map((step) => ({ id: step.id, title: step.title, status: step.status })),
  };
};
