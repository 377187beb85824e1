import { useCallback, useMemo, useState } from 'react';
import { type CalendarRange, tasksInRange } from '@/domain/tasks/calendarTasks';
import type { Task } from '@/domain/tasks/task';
import { useTaskListStore } from '@/store/taskList';

const NONE: Task[] = [];
const followsByItself = () => {};

/** The tasks of the days that a calendar shows; they follow every change on this device. */
export function useTasksCalendar() {
  const [range, setRange] = useState<CalendarRange | null>(null);
  // Who shows no calendar is not bothered by changes of the lists.
  const open = useTaskListStore((state) => (range ? state.incompleteTasks : NONE));
  const finished = useTaskListStore((state) => (range ? state.completedTasks : NONE));
  const calendarTasks = useMemo(
    () => (range ? tasksInRange([...open, ...finished], range) : NONE),
    [range, open, finished],
  );
  const loadTasksForCalendar = useCallback(
    (startDate: string, endDate: string) => setRange({ startDate, endDate }),
    [],
  );
  return {
    calendarTasks,
    calendarLoading: false,
    currentCalendarRange: range,
    loadTasksForCalendar,
    refreshCalendarTasks: followsByItself,
  };
}
