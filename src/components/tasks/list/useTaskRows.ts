import { useDeferredValue, useEffect, useMemo, useState } from 'react';
import type { Task } from '@/domain/tasks/task';
import { clock } from '@/platform/clock';
import { useCompletionPromptStore } from '@/store/completionPrompt';
import { useCompletedTasks } from '@/store/taskList';

export type TaskListItem = { kind: 'task'; task: Task } | { kind: 'finished'; count: number };

const LINGER_MS = 900;

/**
 * The open tasks over the finished ones. After a tick all rows stay where they are for a moment, and while the dialog
 * about it is open: the eye sees what was done, and the next finger hits the row that it meant.
 */
export function useTaskRows(open: Task[]) {
  const finished = useDeferredValue(useCompletedTasks());
  const items = useMemo(() => {
    const rows: TaskListItem[] = open.map((task) => ({ kind: 'task', task }));
    if (finished.length > 0) rows.push({ kind: 'finished', count: finished.length });
    for (const task of finished) rows.push({ kind: 'task', task });
    return rows;
  }, [open, finished]);

  const [held, setHeld] = useState<{ items: TaskListItem[] } | null>(null);
  const isAsked = useCompletionPromptStore((state) => state.target !== null);
  useEffect(() => {
    if (!held || isAsked) return;
    const timer = clock.setTimeout(() => setHeld(null), LINGER_MS);
    return () => clock.clearTimeout(timer);
  }, [held, isAsked]);

  return {
    items: held?.items ?? items,
    /** Each call begins the moment anew. */
    holdStill: () => setHeld((last) => ({ items: last?.items ?? items })),
    letGo: () => setHeld(null),
  };
}
