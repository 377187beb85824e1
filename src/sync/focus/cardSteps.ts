import { type ActionCard, sourceOf } from '@/domain/home/actionCard';
import { buildNewTask } from '@/domain/tasks/localTask';
import { useFocusStore } from '@/store/focus/focus';
import { useSubtaskStore } from '@/store/tasks/subtasks';
import { useTaskListStore } from '@/store/tasks/taskList';
import { whenReadBack } from '@/sync/readBack';
import { withoutDeleted } from '@/sync/tasks/deletedTasks';
import { layQueuedOverHeld } from '@/sync/tasks/queuedOverHeld';
import { currentTaskId } from '@/sync/tasks/serviceIds';
import { usersWork } from '@/sync/usersWork';

/**
 * Holds the steps that a card names as those of its task. The card says which there are, and in which order; it keeps
 * how they stood when it was made, so a step that the device holds already stays as it is.
 */
export async function holdCardSteps(card: ActionCard): Promise<void> {
  const { taskId } = sourceOf(card);
  if (taskId === undefined || card.subtasks.length === 0) return;
  const isStillThere = usersWork();
  await whenReadBack(useSubtaskStore, useTaskListStore);
  if (!isStillThere()) return;
  const parentId = currentTaskId(taskId);
  const { subtasksByParentId, setSubtasks } = useSubtaskStore.getState();
  const held = subtasksByParentId[parentId] ?? [];
  const steps = card.subtasks.map((step, sortOrder) => {
    const known = held.find(({ id }) => id === currentTaskId(step.id));
    const made = buildNewTask({ ...step, parentId }, { id: step.id, clientId: '', userId: '', now: '' });
    // The service has it, so nothing of it waits to be sent.
    return known ?? { ...made, sortOrder, _isOptimistic: false };
  });
  setSubtasks(parentId, withoutDeleted(steps));
  layQueuedOverHeld();
  useFocusStore.getState().actions.triggerSubtaskRefresh();
}
