import { useEffect, useEffectEvent, useState } from 'react';
import type { Task } from '@/domain/tasks/task';
import { clock } from '@/platform/clock';
import type { CurrentTaskCardProps } from '../props';

type Options = Pick<
  CurrentTaskCardProps,
  | 'allSubtasks'
  | 'autoAdvanceMs'
  | 'currentSubtask'
  | 'onDisplaySubtaskChange'
  | 'onSubtaskComplete'
  | 'onSubtaskUncomplete'
> & { target: Task | null };

/** One step at a time: a ticked one stays for a moment before the next comes, and after the last the task itself. */
export function useShownStep(options: Options) {
  const { allSubtasks, currentSubtask, autoAdvanceMs, onSubtaskComplete, onSubtaskUncomplete } = options;
  const { completed, total } = countSteps(options);
  /** The step that was ticked; `currentSubtask` is the next one by then. */
  const [pinned, setPinned] = useState<Task | null>(null);
  const [isTicked, setIsTicked] = useState(false);
  const [isCelebrating, setIsCelebrating] = useState(false);
  /** Ticks that `completed` doesn't hold yet. */
  const [pending, setPending] = useState({ by: 0, completed });
  if (pending.completed !== completed) setPending({ by: 0, completed });

  const step = pinned ?? currentSubtask;
  const done = completed + (pending.completed === completed ? pending.by : 0);
  const isOver = total > 0 && !isTicked && (done >= total || (allSubtasks.length > 0 && !step));
  const shown = isOver ? null : step;

  const toggle = () => {
    if (!step) return;
    setIsTicked(!isTicked);
    setPending({ by: done - completed + (isTicked ? -1 : 1), completed });
    if (isTicked) return onSubtaskUncomplete?.(step.id);
    setPinned(step);
    setIsCelebrating(true);
    onSubtaskComplete?.(step.id);
  };

  useEffect(() => {
    if (!isTicked) return;
    const timer = clock.setTimeout(() => {
      setIsTicked(false);
      setPinned(null);
    }, autoAdvanceMs);
    return () => clock.clearTimeout(timer);
  }, [isTicked, autoAdvanceMs]);

  const announce = useEffectEvent(() => {
    options.onDisplaySubtaskChange?.(shown);
  });
  const shownId = shown?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new step is told once
  useEffect(() => announce(), [shownId]);

  return {
    step: shown,
    isTicked,
    /** All steps are done: what is left is the task. */
    isOver,
    isCelebrating,
    /** 0 to 100; null without steps. */
    percent: total > 0 ? Math.round((done / total) * 100) : null,
    toggle,
    endCelebration: () => setIsCelebrating(false),
  };
}

function countSteps({ allSubtasks, target }: Options) {
  if (allSubtasks.length === 0) {
    const { subTasks = 0, completedSubTasks = 0 } = target?._count ?? {};
    return { completed: completedSubTasks, total: subTasks };
  }
  const completed = allSubtasks.filter(({ status }) => status === 'COMPLETED').length;
  return { completed, total: allSubtasks.length };
}
