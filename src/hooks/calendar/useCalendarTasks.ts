import { useMemo } from 'react';
import { indexTasks, type TaskIndex } from '@/domain/calendar/taskIndex';
import { useTaskListStore } from '@/store/tasks/taskList';

/** The held tasks by their days, what is open first; they follow every change on this device. */
export function useCalendarTasks(): TaskIndex {
  const open = useTaskListStore((state) => state.incompleteTasks);
  const finished = useTaskListStore((state) => state.completedTasks);
  return useMemo(() => indexTasks([open, finished]), [open, finished]);
}
