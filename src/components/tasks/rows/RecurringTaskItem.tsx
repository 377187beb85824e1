import { memo } from 'react';
import type { Task } from '@/domain/tasks/task';
import { RecurringTaskCard } from './RecurringTaskCard';
import { RecurringTaskCompactCard } from './RecurringTaskCompactCard';
import { RecurringTaskLine } from './RecurringTaskLine';

export interface RecurringTaskItemProps {
  /** The template of a series. */
  task: Task;
  onEdit?: (task: Task) => void;
  onDelete?: (taskId: number) => void;
  onPress?: (task: Task) => void;
  compact?: boolean;
  /** A line whose caller draws the card around it; `compact` doesn't matter then. */
  grouped?: boolean;
}

/** A repeating task: what it is, and how often it comes. */
export const RecurringTaskItem = memo(function RecurringTaskItem(props: RecurringTaskItemProps) {
  if (props.grouped) return <RecurringTaskLine {...props} />;
  return props.compact ? <RecurringTaskCompactCard {...props} /> : <RecurringTaskCard {...props} />;
});
