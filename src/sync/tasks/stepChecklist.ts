import { checklistChanges } from '@/domain/tasks/checklistChanges';
import type { ChecklistItemInput } from '@/domain/tasks/checklistRows';
import type { Task } from '@/domain/tasks/task';
import { inReadingOrder } from '@/domain/tasks/taskOrder';
import { stepsOf } from './loadSubtasks';
import { currentTaskId } from './serviceIds';
import { orderSteps } from './stepOrder';
import { addTask, editTask, removeTask } from './taskOperations';
import { updateTaskStatusLocalFirst } from './taskStatus';

/** Does to a task's steps what was done in their editor, which was opened with the `known` ones. */
export function saveStepChecklist(
  taskId: number,
  items: readonly ChecklistItemInput[],
  known: readonly Task[],
): void {
  const parentId = currentTaskId(taskId);
  const held = stepsOf(parentId);
  const { places, removedIds } = checklistChanges(items, known, held);
  for (const id of removedIds) void removeTask(id);
  const order = places.map((place) => {
    if ('added' in place) return addStep(parentId, place.added);
    const { id, changes, status } = place;
    if (Object.keys(changes).length > 0) editTask(id, changes);
    if (status) updateTaskStatusLocalFirst(id, status);
    return id;
  });
  const last = inReadingOrder(held).flatMap(({ id }) => (order.includes(id) ? id : []));
  const isSame = last.length === order.length && last.every((id, place) => id === order[place]);
  if (!isSame) orderSteps(parentId, order);
}

function addStep(
  parentId: number,
  { title, description, dueAt, done, clientId }: ChecklistItemInput,
): number {
  const { id } = addTask({
    title,
    parentId,
    clientId,
    ...(description && { description }),
    ...(dueAt && { dueAt }),
    ...(done && { status: 'COMPLETED' }),
  });
  return id;
}
