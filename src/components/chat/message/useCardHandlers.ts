import { type Href, router } from 'expo-router';
import { openFocusFromChat } from '@/components/focus/wayBackToChat';
import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';
import { useWeatherDetailStore } from '@/store/household/weatherDetail';
import type { CardHandlers, CardPresses } from './types';

/** Where a press on each card leads: to what the assistant has touched, unless the screen does something itself. */
export function useCardHandlers(
  metadata: ChatMessageMetadata = {},
  { onTaskPress, onSubscriptionPress, onFridgeItemPress, onHabitPress }: CardPresses,
  { disableNavigation = false } = {},
): CardHandlers {
  const { taskId, subscriptionId, fridgeItemId, habitId, planId, page, decompositionParentTaskId } = metadata;
  const recurringId = recurringIdOf(metadata);
  const open = (href: Href) => () => {
    if (!disableNavigation) router.push(href);
  };
  /** What has no id can't be opened. */
  const openOne = (id: Id, href: Href) => (id ? open(href) : nowhere);
  /** The screen's own way comes first. */
  const hand = (id: Id, onPress: ((id: string) => void) | undefined, href: Href) =>
    id && onPress && !disableNavigation ? () => onPress(String(id)) : open(href);
  const openTask = (id: Id) => (id ? hand(id, onTaskPress, `/task/${id}`) : nowhere);

  return {
    handleTaskPress: openTask(taskId),
    handleBatchTaskPress: (id) => openTask(id)(),
    handleRecurringTaskPress: openOne(recurringId, `/recurring-task/${recurringId}`),
    handleSubscriptionPress: subscriptionId
      ? hand(subscriptionId, onSubscriptionPress, `/subscription-form?id=${subscriptionId}`)
      : nowhere,
    handleFridgeItemPress: hand(fridgeItemId, onFridgeItemPress, '/fridge'),
    handleHabitPress: hand(habitId, onHabitPress, '/habits'),
    handleCabinetItemPress: open('/cabinet'),
    handleDecompositionPress: openTask(decompositionParentTaskId),
    handleRoutineFlowPress: open('/routine'),
    handlePlanPress: openOne(planId, `/plans/${planId}`),
    handleFocusPress: disableNavigation ? nowhere : openFocusFromChat,
    handlePagePress: openOne(page?.pageId, `/pages/${page?.pageId}`),
    handleWeatherPress(report) {
      if (disableNavigation) return;
      useWeatherDetailStore.getState().setReport(report);
      router.push('/weather');
    },
  };
}

type Id = string | number | null | undefined;

const nowhere = () => {};

/** A repeating task is opened by what its instances are made from. */
function recurringIdOf({ recurringTaskId, isRecurringTemplate, taskId, task }: ChatMessageMetadata): Id {
  if (recurringTaskId) return recurringTaskId;
  if (isRecurringTemplate && taskId) return taskId;
  const isTemplate = task?.isRecurrenceTemplate || (task?.rruleString && !task.recurrenceMasterId);
  return isTemplate ? task?.id : null;
}
