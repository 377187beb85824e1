import { useState } from 'react';
import type { Task, TaskStatus } from '@/domain/tasks/task';

/**
 * The status that a row shows: a tap counts at once, and whatever the task says next counts again. Lists use their rows
 * again for other tasks, which begin with a status of their own.
 */
export function useShownStatus({ id, status }: Task) {
  const [held, setHeld] = useState({ id, status, shown: status });
  const isOld = held.id !== id || held.status !== status;
  if (isOld) setHeld({ id, status, shown: status });
  const shown = isOld ? status : held.shown;

  /** Answers the new status. */
  const toggle = (): TaskStatus => {
    const next = shown === 'COMPLETED' ? 'PENDING' : 'COMPLETED';
    setHeld({ id, status, shown: next });
    return next;
  };
  return { status: shown, isDone: shown === 'COMPLETED', toggle };
}
