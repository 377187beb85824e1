import { memo } from 'react';
import type { Task } from '@/domain/tasks/task';
import { RecurringTaskCard } from './RecurringTaskCard';
import { RecurringTaskLine } from './RecurringTaskLine';

export interface RecurringTaskItemProps {
  /** The template of a series. */
  task: Task;
  /** Of the card. */
  onEdit?: (task: Task) => void;
  onPress?: (task: Task) => void;
  /** A line whose caller draws the card around it. */
  grouped?: boolean;
}

/** A repeating task: what it is, and how often it comes. */
export const RecurringTaskItem = memo(function RecurringTaskItem(props: RecurringTaskItemProps) {
  return props.grouped ? <RecurringTaskLine {...props} /> : <RecurringTaskCard {...props} />;
});
