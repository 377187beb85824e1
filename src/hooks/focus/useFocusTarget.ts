import type { FocusHabitRef, FocusTask } from '@/domain/focus/focusRecords';
import { useTask } from '@/hooks/tasks/useTask';
import { useFocusStore } from '@/store/focus/focus';

export interface FocusTargetInView {
  task: FocusTask | null;
  habit: FocusHabitRef | null;
  title: string | undefined;
}

/** What is being worked on. */
export function useFocusTarget(): FocusTargetInView {
  const target = useFocusStore((state) => state.focusTarget);
  const currentTask = useFocusStore((state) => state.currentTask);
  const currentHabit = useFocusStore((state) => state.currentHabit);
  const chosen = target.type === 'task' ? target.task : currentTask;
  // The list may have come to know it, or a better title, since it was chosen.
  const task = useTask(chosen?.id ?? 0) ?? chosen;
  const habit = target.type === 'habit' ? target.habit : currentHabit;
  return { task, habit, title: task?.title || habit?.title };
}
