import type { ReactNode } from 'react';
import type { TaskIndex } from '@/domain/calendar/taskIndex';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import type { CalendarNavigation } from '@/hooks/calendar/useCalendarPlace';

/** What each view of the calendar is given. */
export interface CalendarViewProps {
  place: CalendarNavigation;
  tasks: TaskIndex;
  today: string;
  isDrawerOpen: boolean;
  onDrawerOpen: () => void;
  onDrawerClose: () => void;
  onTaskPress: (task: Task) => void;
  onTaskToggle: (taskId: number, status: TaskStatus) => void;
  /** Fetches the newest tasks. */
  onRefresh: () => Promise<unknown>;
}

/** Of the views that show single days. */
export interface DayViewProps extends CalendarViewProps {
  /** What their drawer holds. */
  picker: ReactNode;
}
