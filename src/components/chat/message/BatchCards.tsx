import { CardSlot, type CardsProps } from './CardSlot';
import {
  BatchCabinetPreviewCardComponent,
  BatchConsumePreviewCardComponent,
  BatchFridgePreviewCardComponent,
  BatchTasksPreviewCardComponent,
  TaskDecompositionPreviewCard,
} from './cards';

/** Cards of many things at once. */
export function BatchCards({ metadata, visibility, handlers }: CardsProps) {
  const { batchTotalProcessed, batchSuccessCount, batchFailureCount, actionType } = metadata;
  const counts = {
    totalProcessed: batchTotalProcessed || 0,
    successCount: batchSuccessCount || 0,
    failureCount: batchFailureCount || 0,
  };
  const key = Object.values(counts).join('-');
  const shared = { ...counts, actionType };
  const { decompositionParentTaskId: parentTaskId, decompositionSubtaskCount: subtaskCount = 0 } = metadata;
  return (
    <>
      {visibility.shouldShowBatchFridgeCard ? (
        <CardSlot name="batchFridge" isBatch key={`batch-fridge-${key}`}>
          <BatchFridgePreviewCardComponent
            {...shared}
            items={metadata.batchFridgeItems ?? []}
            onPress={handlers.handleFridgeItemPress}
          />
        </CardSlot>
      ) : null}
      {visibility.shouldShowBatchConsumeCard ? (
        <CardSlot name="batchConsume" isBatch key={`batch-consume-${key}`}>
          <BatchConsumePreviewCardComponent
            {...shared}
            items={metadata.batchConsumeItems ?? []}
            onPress={handlers.handleFridgeItemPress}
          />
        </CardSlot>
      ) : null}
      {visibility.shouldShowBatchTasksCard ? (
        <CardSlot name="batchTasks" isBatch key={`batch-tasks-${key}`}>
          <BatchTasksPreviewCardComponent
            {...shared}
            tasks={metadata.batchTasksResults ?? []}
            onTaskPress={handlers.handleBatchTaskPress}
          />
        </CardSlot>
      ) : null}
      {visibility.shouldShowBatchCabinetCard ? (
        <CardSlot name="batchCabinet" isBatch key={`batch-cabinet-${key}`}>
          <BatchCabinetPreviewCardComponent
            {...shared}
            items={metadata.batchCabinetItems ?? []}
            onPress={handlers.handleCabinetItemPress}
          />
        </CardSlot>
      ) : null}
      {visibility.shouldShowDecompositionCard ? (
        <CardSlot name="decomposition" isBatch key={`decomposition-${parentTaskId}-${subtaskCount}`}>
          <TaskDecompositionPreviewCard
            parentTaskTitle={metadata.decompositionParentTaskTitle?.trim() ?? ''}
            parentTaskId={parentTaskId}
            subtaskCount={subtaskCount}
            subtasks={metadata.decompositionSubtasks ?? []}
            onPress={handlers.handleDecompositionPress}
          />
        </CardSlot>
      ) : null}
    </>
  );
}
