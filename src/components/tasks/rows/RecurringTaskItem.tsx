import { memo } from 'react';
import { RecurringTaskCard, type RecurringTaskItemProps } from './RecurringTaskCard';
import { RecurringTaskLine } from './RecurringTaskLine';

/** A repeating task: what it is, and how often it comes. */
export const RecurringTaskItem = memo(function RecurringTaskItem(props: RecurringTaskItemProps) {
  return props.grouped ? <RecurringTaskLine {...props} /> : <RecurringTaskCard {...props} />;
});
