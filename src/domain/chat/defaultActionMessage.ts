/*
 * Gives a reply without text a translated sentence, chosen by its action type. The table holds
 * translation keys rather than texts, so the wording is looked up at each call, through the
 * caller's `translate` or else `i18n.t`.
 */
import { i18n, type MessageKey, type Translate } from '@/i18n';

/**
 * `undefined` in the value type makes the compiler ask for a fallback where a code is looked up.
 * TASK_CREATED gives `chat_actions.task_created`; a missing type, or a code such as TASK_DELETED,
 * gives `chat_actions.action_completed`.
 */
const MESSAGES: Record<string, MessageKey | undefined> = {
  FRIDGE_ITEM_ADDED: 'chat_actions.fridge_item_added',
  FRIDGE_ITEM_UPDATED: 'chat_actions.fridge_item_updated',
  FRIDGE_ITEMS_QUERIED: 'chat_actions.fridge_items_queried',
  FRIDGE_ITEM_CONSUMED: 'chat_actions.fridge_item_consumed',
  FRIDGE_ITEM_CONSUME_FAILED: 'chat_actions.fridge_item_consume_failed',
  TASK_CREATED: 'chat_actions.task_created',
  TASK_UPDATED: 'chat_actions.task_updated',
  TASKS_QUERIED: 'chat_actions.tasks_queried',
  SUBSCRIPTION_CREATED: 'chat_actions.subscription_created',
  HABIT_CHECKED_IN: 'chat_actions.habit_checked_in',
  HABIT_ALREADY_CHECKED_IN: 'chat_actions.habit_already_checked_in',
  HABITS_QUERIED: 'chat_actions.habits_queried',
  MULTIPLE_FRIDGE_ITEMS_ADDED: 'chat_actions.multiple_fridge_items_added',
  MULTIPLE_FRIDGE_ITEMS_FAILED: 'chat_actions.multiple_fridge_items_failed',
  MULTIPLE_TASKS_CREATED: 'chat_actions.multiple_tasks_created',
  MULTIPLE_TASKS_FAILED: 'chat_actions.multiple_tasks_failed',
  TASK_DECOMPOSED_WITH_SUBTASKS: 'chat_actions.task_decomposed_with_subtasks',
  TASK_DECOMPOSITION_FAILED: 'chat_actions.task_decomposition_failed',
};

/** The text of a reply that came without one. */
export const getDefaultMessageForAction = (
  actionType: string | undefined,
  translate: Translate = i18n.t,
): string => translate(MESSAGES[actionType ?? ''] ?? 'chat_actions.action_completed');
