import { useEffect, useEffectEvent } from 'react';
import type { FocusTask } from '@/domain/focus/focusRecords';
import { isFinished, type TaskStatus } from '@/domain/tasks/task';
import { useTask } from '@/hooks/tasks/useTask';
import { clock } from '@/platform/clock';
import { useFocusActions } from '@/store/focus/focus';

/** Time to see the tick, and to take it back. */
const SEEN_MS = 3000;

/** A finished task leaves the focus tab, so that the next session isn't counted for it. */
export function useLetGoOfFinished(task: FocusTask | null, isIdle: boolean): void {
  const { selectTask } = useFocusActions();
  const status = useTask(task?.id ?? 0)?.status ?? task?.status;
  const isOver = isIdle && isFinished(status as TaskStatus);
  // Without a network the service hears of it later.
  const letGo = useEffectEvent(() => selectTask(null).catch(() => undefined));
  useEffect(() => {
    if (!isOver) return;
    const timer = clock.setTimeout(letGo, SEEN_MS);
    return () => clock.clearTimeout(timer);
  }, [isOver]);
}
