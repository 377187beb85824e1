import { CardSlot, type CardsProps } from './CardSlot';
import { RecurringTaskPreviewCard, TaskPreviewCard } from './cards';

/** A task, or what a repeating one is made from: a message has at most one of them. */
export function TaskCards({ metadata, visibility, handlers }: CardsProps) {
  const { actionType, task, taskId, taskTitle, recurringTaskId } = metadata;
  const { recurringTaskTitle } = visibility;
  return (
    <>
      {visibility.shouldShowTaskCard ? (
        <CardSlot name="task" key={`task-${taskId}-${taskTitle}`}>
          <TaskPreviewCard
            taskTitle={taskTitle?.trim() ?? ''}
            startAt={task?.startAtLocal || undefined}
            dueAt={task?.dueAtLocal || metadata.taskDueDate}
            isCompleted={metadata.taskStatus === 'COMPLETED'}
            actionType={actionType}
            onPress={handlers.handleTaskPress}
          />
        </CardSlot>
      ) : null}
      {visibility.shouldShowRecurringTaskCard ? (
        <CardSlot name="recurring" key={`recurring-task-${recurringTaskId ?? taskId ?? recurringTaskTitle}`}>
          <RecurringTaskPreviewCard
            taskTitle={recurringTaskTitle.trim()}
            recurrenceRule={metadata.recurringTaskRrule || task?.rruleString || undefined}
            timezone={metadata.recurringTaskTimezone || task?.timezone || undefined}
            nextOccurrence={
              metadata.recurringTaskNextOccurrence ||
              task?.scheduleWindow?.dueAt ||
              task?.dueAtLocal ||
              undefined
            }
            priority={metadata.recurringTaskPriority || task?.priority}
            actionType={actionType}
            onPress={handlers.handleRecurringTaskPress}
          />
        </CardSlot>
      ) : null}
    </>
  );
}
