import { saveSubtaskOrder } from '@/services/tasks/taskApi';
import { useSubtaskStore } from '@/store/subtasks';
import { NotReadyError } from '@/sync/networkErrors';
import { requestQueue } from '@/sync/requestQueue';
import type { WriteHandler } from '@/sync/writeHandlers';
import { currentTaskId } from './serviceIds';
import { isCreationQueued } from './taskQueue';

interface StepOrder {
  taskId: number;
  orderedIds: number[];
}

/** What is under way for a task. Sent again on another line after a newer order, it would undo that one. */
const underWay = new Map<number, AbortController>();

/** Puts the steps of a task into another order, on this device at once. */
export function orderSteps(taskId: number, orderedIds: readonly number[]): void {
  const order: StepOrder = { taskId: currentTaskId(taskId), orderedIds: orderedIds.map(currentTaskId) };
  for (const { id, payload } of queuedOrders()) {
    if (payload.taskId === order.taskId) void requestQueue.remove(id);
  }
  void requestQueue.enqueue('subtask_order', order);
  showOrder(order);
}

/** Checklists come in the service's order, which lacks what it has not been told yet. */
export function showQueuedOrders(): void {
  for (const { payload } of queuedOrders()) showOrder(payload);
}

const queuedOrders = () =>
  requestQueue
    .getSnapshot()
    .filter(({ type }) => type === 'subtask_order')
    .map(({ id, payload }) => ({ id, payload: payload as unknown as StepOrder }));

function showOrder({ taskId, orderedIds }: StepOrder): void {
  const { subtasksByParentId, setSubtasks } = useSubtaskStore.getState();
  const steps = subtasksByParentId[taskId];
  if (!steps) return;
  const places = new Map(orderedIds.map((id, place) => [id, place]));
  // Steps that were added elsewhere meanwhile follow the others, as on the service.
  const placeOf = (id: number) => places.get(id) ?? places.size;
  const ordered = [...steps].sort((a, b) => placeOf(a.id) - placeOf(b.id));
  if (ordered.every((step, place) => step === steps[place] && step.sortOrder === place)) return;
  setSubtasks(
    taskId,
    ordered.map((step, sortOrder) => ({ ...step, sortOrder })),
  );
}

async function sendOrder(order: StepOrder): Promise<void> {
  const { taskId, orderedIds } = order;
  const orders = queuedOrders().filter(({ payload }) => payload.taskId === taskId);
  // A crash may bring older ones back. Sent later than the newest, they would undo it.
  for (const { id } of orders.slice(0, -1)) void requestQueue.remove(id);
  if (orders.at(-1)?.payload !== order) return;
  if ([taskId, ...orderedIds].some(isCreationQueued)) throw new NotReadyError();
  const known = orderedIds.filter((id) => id > 0);
  if (taskId < 0 || known.length === 0) return;
  underWay.get(taskId)?.abort();
  const attempt = new AbortController();
  underWay.set(taskId, attempt);
  const { updateSubtask } = useSubtaskStore.getState();
  // Their new stamps tell an older checklist, which may still be under way, from this one.
  for (const { id, serverUpdatedAt } of await saveSubtaskOrder(taskId, known, attempt.signal)) {
    updateSubtask(taskId, id, { serverUpdatedAt });
  }
}

export const stepOrderWrite: WriteHandler<StepOrder> = {
  send: sendOrder,
  alreadyDone: [404],
  isRepeatable: true,
};
