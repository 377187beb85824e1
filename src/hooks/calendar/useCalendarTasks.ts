import { useMemo } from 'react';
import { indexTasks, type TaskIndex } from '@/domain/calendar/taskIndex';
import { useTaskListStore } from '@/store/tasks/taskList';

/**
 * The held tasks by their days, what is open first; they follow every change on this device. The calendar fetches
 * nothing else, and a view pays only for what it shows. `getTaskPlacement` decides where a task stands, and every view
 * builds on it. Days are date keys, texts such as 2026-03-01, which `domain/calendar/dateKeys` counts without the
 * device's clocks.
 */
export function useCalendarTasks(): TaskIndex {
  const open = useTaskListStore((state) => state.incompleteTasks);
  const finished = useTaskListStore((state) => state.completedTasks);
  return useMemo(() => indexTasks([open, finished]), [open, finished]);
}
