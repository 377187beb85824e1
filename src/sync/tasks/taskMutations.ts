import type { RecurringDeleteScope, Task, TaskMutationInput, TaskStatus } from '@/domain/tasks/task';
import { resolveOptimisticTaskStatusSnapshot } from '@/domain/tasks/taskStatus';
import { clock } from '@/platform/clock';
import { generateOperationId } from '@/services/syncApi';
import { createTask, deleteTask, getTask, updateTask } from '@/services/tasks/taskApi';
import { isPassingFailure, statusOf } from '@/sync/networkErrors';
import { tellWriteRefused } from '@/sync/refusedWrites';
import { requestQueue } from '@/sync/requestQueue';
import {
  confirmCreated,
  confirmDeleted,
  confirmStatus,
  confirmUpdated,
  isOfDeletedTask,
  returnToService,
} from './confirmTask';
import {
  getSyncQueueStatus,
  inSentProject,
  keysOfChange,
  namesLocalParent,
  namesWaitingProject,
  type TaskQueuePayload,
  type TaskQueueType,
} from './taskQueue';

type TaskId = number | string;

/** What a change of each kind says. */
interface TaskMutations {
  create: TaskMutationInput;
  update: { taskId: TaskId; data: TaskMutationInput };
  delete: { taskId: TaskId; scope?: RecurringDeleteScope | null; clientUpdatedAt?: string };
  updateStatus: { taskId: TaskId; status: TaskStatus; clientUpdatedAt?: string };
}

/**
 * Brings a change that the stores already show to the service, at once or when it can be reached. Returns the
 * change's operation id without waiting. From then on the queue holds the change until the service has answered.
 */
export function syncTaskMutationOnlineFirst<Kind extends keyof TaskMutations>(
  kind: Kind,
  taskId: TaskId,
  data: TaskMutations[Kind],
  optimisticTask?: Task,
): string {
  const change = toPayload(kind, taskId, data, optimisticTask, generateOperationId());
  if (mustQueue(kind, change)) enqueue(kind, change);
  else void sendDirectly(kind, change);
  return change.opId;
}

/** Leaves a change to the next push of all that wait. */
export function queueTaskMutation<Kind extends keyof TaskMutations>(
  kind: Kind,
  taskId: TaskId,
  data: TaskMutations[Kind],
  optimisticTask?: Task,
  { opId = generateOperationId() } = {},
): string {
  enqueue(kind, toPayload(kind, taskId, data, optimisticTask, opId));
  return opId;
}

const QUEUE_TYPES: Record<keyof TaskMutations, TaskQueueType> = {
  create: 'task_create',
  update: 'task_update',
  delete: 'task_delete',
  updateStatus: 'task_update_status',
};

/** Adding it to the queue starts a pass. */
function enqueue(kind: keyof TaskMutations, change: TaskQueuePayload): void {
  void requestQueue.enqueue(QUEUE_TYPES[kind], change);
}

function toPayload<Kind extends keyof TaskMutations>(
  kind: Kind,
  taskId: TaskId,
  mutation: TaskMutations[Kind],
  optimisticTask: Task | undefined,
  opId: string,
): TaskQueuePayload {
  const { data, scope, status, clientUpdatedAt } = mutation as {
    data?: TaskMutationInput;
    scope?: RecurringDeleteScope;
    status?: TaskStatus;
    clientUpdatedAt?: string;
  };
  const stamp =
    clientUpdatedAt ||
    data?.clientUpdatedAt ||
    optimisticTask?.clientUpdatedAt ||
    new Date(clock.now()).toISOString();
  const base = { opId, clientUpdatedAt: stamp, optimisticTask };
  if (kind === 'create') return { ...base, data: mutation as TaskMutationInput };
  if (kind === 'delete') return { ...base, taskId, scope };
  if (kind === 'update') return { ...base, taskId, data };
  const snapshot = resolveOptimisticTaskStatusSnapshot(optimisticTask, status, stamp);
  return { ...base, taskId, status, optimisticTask: snapshot };
}

/**
 * Queued at once: changes of a task that the service does not know or has not confirmed, steps of such a task, tasks
 * of a project that waits itself, and what comes after a change of the same task that still waits, so that they arrive in their order.
 */
function mustQueue(kind: keyof TaskMutations, change: TaskQueuePayload): boolean {
  const { taskId, optimisticTask } = change;
  if (namesLocalParent(change) || namesWaitingProject(change)) return true;
  if (kind === 'create') return false;
  const isUnconfirmed = !!optimisticTask?._isOptimistic || !(Number(taskId) > 0);
  if (optimisticTask?.clientId && isUnconfirmed) return true;
  const keys = new Set(keysOfChange(change));
  return getSyncQueueStatus().some(({ payload }) => keysOfChange(payload).some((key) => keys.has(key)));
}

async function sendDirectly(kind: keyof TaskMutations, change: TaskQueuePayload): Promise<void> {
  const itemId = await requestQueue.enqueue(QUEUE_TYPES[kind], change, { isBeingSent: true });
  try {
    await SENDERS[kind](change);
    void requestQueue.settle(itemId);
  } catch (error) {
    // A service in trouble is asked again before the change is given up.
    const isRefusal = !isPassingFailure(error) && (statusOf(error) ?? 0) < 500;
    if (!isRefusal) return requestQueue.putBack(itemId);
    console.log('[TaskSync] Online-first mutation failed:', error instanceof Error ? error.message : error);
    const isGone = await isOfDeletedTask(change);
    await requestQueue.remove(itemId);
    if (!isGone) {
      tellWriteRefused();
      await returnToService(change);
    }
  }
  // Later changes of the same task have waited for this one.
  void requestQueue.processQueue();
}

const SENDERS: Record<keyof TaskMutations, (change: TaskQueuePayload) => Promise<void>> = {
  async create({ data = {}, optimisticTask }) {
    confirmCreated(await createTask(inSentProject(data)), optimisticTask);
  },
  async update({ taskId, data = {}, optimisticTask }) {
    confirmUpdated(
      inParent(await updateTask(Number(taskId), inSentProject(data)), optimisticTask),
      optimisticTask,
    );
  },
  async updateStatus({ taskId, status = 'PENDING', clientUpdatedAt, optimisticTask }) {
    const task = await updateTask(Number(taskId), { status, clientUpdatedAt });
    confirmStatus(inParent(task, optimisticTask), Number(taskId), status);
  },
  async delete({ taskId, scope, optimisticTask }) {
    const { nextInstanceId } = await deleteTask(Number(taskId), scope);
    confirmDeleted(Number(taskId), optimisticTask);
    if (nextInstanceId) void fetchNextInstance(nextInstanceId);
  },
};

/** An answer that does not say so is of a step all the same. */
const inParent = (task: Task, local: Task | undefined): Task =>
  task.parentId || !local?.parentId ? task : { ...task, parentId: local.parentId };

async function fetchNextInstance(id: number): Promise<void> {
  try {
    confirmCreated(await getTask(id), undefined);
  } catch (error) {
    console.log('[TaskSync] 拉取下一次循环实例失败:', error instanceof Error ? error.message : error);
  }
}
