// Nobody calls it yet: it is for a page on which makers see and hurry the sending of task changes.

import { requestQueue } from '@/sync/requestQueue';
import { getSyncQueueStatus } from './taskQueue';

/** How the sending of task changes stands, and a way to hurry it; the request queue does the work. */
export class TaskSyncProcessor {
  private isRunning = false;

  start(): void {
    if (!this.isRunning) void requestQueue.initialize();
    this.isRunning = true;
  }

  stop(): void {
    this.isRunning = false;
  }

  /** Has everything that waits sent now, and does not wait for it. */
  triggerSync(): void {
    void requestQueue.flush();
  }

  getTaskQueueCount(): number {
    return getSyncQueueStatus().length;
  }

  getStatus() {
    return {
      isRunning: this.isRunning,
      isOnline: true,
      pendingCount: this.getTaskQueueCount(),
      processingCount: 0,
    };
  }
}

export const taskSyncProcessor = new TaskSyncProcessor();
