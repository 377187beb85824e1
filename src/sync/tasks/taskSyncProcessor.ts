import { requestQueue } from '@/sync/requestQueue';
import { getSyncQueueStatus } from './taskQueue';

let isRunning = false;

/** How the sending of task changes stands, and a way to hurry it; the request queue does the work. */
export const taskSyncProcessor = {
  start(): void {
    if (!isRunning) void requestQueue.initialize();
    isRunning = true;
  },
  stop(): void {
    isRunning = false;
  },
  /** Has everything that waits sent now, and does not wait for it. */
  triggerSync(): void {
    void requestQueue.flush();
  },
  getTaskQueueCount: (): number => getSyncQueueStatus().length,
  getStatus: () => ({
    isRunning,
    isOnline: true,
    pendingCount: getSyncQueueStatus().length,
    processingCount: 0,
  }),
};
