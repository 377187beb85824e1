import { useDeferredValue, useEffect, useMemo, useRef, useState } from 'react';
import type { Task } from '@/domain/tasks/task';
import { clock } from '@/platform/clock';
import { useCompletedTasks } from '@/store/taskList';

export type TaskListItem = { kind: 'task'; task: Task } | { kind: 'finished'; count: number };

const LINGER_MS = 900;

/**
 * The open tasks over the finished ones. After a tick all rows stay where they are for a moment: the eye sees what
 * was done, and the next finger hits the row that it meant.
 */
export function useTaskRows(open: Task[]) {
  const finished = useDeferredValue(useCompletedTasks());
  const items = useMemo(() => {
    const rows: TaskListItem[] = open.map((task) => ({ kind: 'task', task }));
    if (finished.length > 0) rows.push({ kind: 'finished', count: finished.length });
    for (const task of finished) rows.push({ kind: 'task', task });
    return rows;
  }, [open, finished]);

  const [held, setHeld] = useState<TaskListItem[] | null>(null);
  const timer = useRef<ReturnType<typeof clock.setTimeout> | null>(null);
  useEffect(() => () => clock.clearTimeout(timer.current), []);
  const holdStill = () => {
    setHeld((last) => last ?? items);
    clock.clearTimeout(timer.current);
    timer.current = clock.setTimeout(() => setHeld(null), LINGER_MS);
  };
  return { items: held ?? items, holdStill, letGo: () => setHeld(null) };
}
