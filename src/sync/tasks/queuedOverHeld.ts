import { getClientTimestamp } from '@/domain/records/changeTimes';
import { mergeTaskWithLww } from '@/domain/tasks/taskMerge';
import { useSubtaskStore } from '@/store/tasks/subtasks';
import { useTaskListStore } from '@/store/tasks/taskList';
import { whenReadBack } from '@/sync/readBack';
import { requestQueue } from '@/sync/requestQueue';
import { fileTask, findHeldTask, forgetTask } from './heldTasks';
import { adoptKnownIds } from './serviceIds';
import { showQueuedOrders } from './stepOrder';
import { getSyncQueueStatus } from './taskQueue';
import { queueUnsentAgain } from './unsentTasks';

/**
 * Lays the changes that the service has not taken yet over the tasks that the device holds. Whatever has just been
 * read from the disk or fetched may be older than they are.
 */
export function layQueuedOverHeld(): void {
  for (const { type, payload } of getSyncQueueStatus()) {
    const changed = payload.optimisticTask;
    if (type === 'task_delete') {
      forgetTask(changed ?? { id: Number(payload.taskId) });
    } else if (changed) {
      const held = findHeldTask(changed);
      if (held && getClientTimestamp(held) >= getClientTimestamp(changed)) continue;
      const ours = { ...changed, _isOptimistic: true };
      fileTask(held ? mergeTaskWithLww(ours, held) : ours);
    }
  }
  showQueuedOrders();
}

/** After a crash between two saves the lists lack what the queue knows, and it may lack what they know. */
export async function restoreQueuedChanges(): Promise<void> {
  await Promise.all([whenReadBack(useTaskListStore, useSubtaskStore), requestQueue.initialize()]);
  layQueuedOverHeld();
  adoptKnownIds();
  queueUnsentAgain();
}
