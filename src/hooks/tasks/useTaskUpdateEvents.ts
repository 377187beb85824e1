import { useEffect } from 'react';
import type { UserId } from '@/domain/account/appUser';
import { taskEventEmitter } from '@/domain/tasks/taskEvents';
import { takeIn } from '@/sync/tasks/confirmTask';

/** While somebody is signed in, takes in what the service says of a task; the user's own changes are held already. */
export function useTaskUpdateEvents(userId: UserId | undefined): void {
  useEffect(() => {
    if (userId === undefined) return;
    return taskEventEmitter.on('task:updated', ({ task, source }) => {
      if (source !== 'user') takeIn(task);
    });
  }, [userId]);
}
