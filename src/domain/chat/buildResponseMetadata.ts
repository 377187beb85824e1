import type { ChatAction } from '@/domain/socket/protocol';
import type { Task } from '@/domain/tasks/task';
import { i18n } from '@/i18n';
import { clock } from '@/platform/clock';
import { habitFields, textOf } from './cardFields';
import type { BatchConsumedItem, ChatMessageMetadata } from './chatMetadata';

/** What an action of the assistant reports; each kind of action fills some of it. */
interface ActionPayload {
  task?: Task;
  subscription?: Partial<Record<'id' | 'name' | 'currency' | 'billingCycle' | 'startDate', string>> & {
    price?: number;
    isActive?: boolean;
  };
  habit?: Partial<Record<'id' | 'title' | 'icon' | 'color' | 'frequency', string>>;
  habitLog?: unknown;
  fridgeItem?: FridgeItem & { success?: boolean; item?: FridgeItem } & Consumption;
  consumed?: number;
  remaining?: number;
  note?: string;
  template?: Task;
  results?: ActionResult[];
  totalProcessed?: number;
  successCount?: number;
  failureCount?: number;
}

interface FridgeItem {
  id?: number | string;
  name?: string;
  quantity?: number;
  unit?: string;
  category?: string;
  expiryDate?: string;
  icon?: string;
}

interface Consumption {
  consumed?: number;
  remaining?: number;
}

interface TaskResult {
  id?: number | string;
  title?: string;
  description?: string;
  priority?: string;
  status?: string;
}

interface ActionResult extends TaskResult, FridgeItem, Consumption {
  id?: number | string;
  dueAt?: string;
  startAt?: string;
  task?: TaskResult & { due_at?: string; start_at?: string };
  item?: FridgeItem;
  itemName?: string;
  wasExisting?: boolean;
  success?: boolean;
  error?: string;
}

type Rule = (
  type: string,
  payload: ActionPayload,
  metadata: ChatMessageMetadata,
) => Partial<ChatMessageMetadata> | false | undefined;

/**
 * The metadata of a live reply: the service's own, with the results of the action in the flat fields that the cards
 * read. In a streamed reply the service lists consumed items itself.
 */
export function buildResponseMetadata(
  { metadata, action }: { metadata?: unknown; action?: ChatAction },
  { isStreamed = false } = {},
): ChatMessageMetadata {
  const served = { ...(metadata as ChatMessageMetadata | undefined) };
  if (!action?.type) return served;
  const { type: actionType } = action;
  const payload = (action.payload ?? {}) as ActionPayload;
  const tasks = taskBatch(actionType, payload, served);
  if (tasks) return { ...served, ...tasks, actionType };
  const rules = isStreamed ? RULES : [...RULES, consumedBatch];
  const fields = rules.map((rule) => rule(actionType, payload, served)).filter((found) => !!found);
  return fields.length > 0 ? Object.assign({}, served, ...fields, { actionType }) : served;
}

const taskBatch: Rule = (type, payload) =>
  (type === 'MULTIPLE_TASKS_CREATED' || type === 'MULTIPLE_TASKS_FAILED') &&
  payload.results && {
    batchTasksResults: payload.results.map((result) => ({
      taskId: textOf(result.task?.id ?? result.id),
      title: result.task?.title ?? result.title,
      description: result.task?.description ?? result.description,
      dueAt: result.task?.due_at ?? result.dueAt,
      startAt: result.task?.start_at ?? result.startAt,
      priority: result.task?.priority ?? result.priority,
      status: result.task?.status ?? result.status,
      wasExisting: result.wasExisting,
      success: result.success,
      error: result.error,
    })),
    ...countersOf(payload),
  };

const task: Rule = (type, { task }) =>
  type.includes('TASK') &&
  task && {
    taskId: textOf(task.id),
    taskTitle: task.title || i18n.t('tasks.untitled_task'),
    taskStatus: task.status || 'PENDING',
    taskDueAt: task.dueAt,
    task,
  };

const subscription: Rule = (type, { subscription }) =>
  type === 'SUBSCRIPTION_CREATED' &&
  subscription && {
    subscriptionId: textOf(subscription.id),
    subscriptionName: subscription.name || i18n.t('common.untitled_subscription'),
    subscriptionPrice: subscription.price || 0,
    subscriptionCurrency: subscription.currency || 'CNY',
    subscriptionBillingCycle: subscription.billingCycle || 'monthly',
    subscriptionStartDate: subscription.startDate || new Date(clock.now()).toISOString(),
    subscriptionIsActive: subscription.isActive !== false,
  };

const habit: Rule = (type, { habit, habitLog, note }) =>
  type.includes('HABIT') &&
  habit && {
    ...habitFields(habit),
    habitIsCompleted: type === 'HABIT_ALREADY_CHECKED_IN' || !!habitLog,
    habitNote: note,
  };

const fridgeItem: Rule = (type, payload) => {
  if (!type.includes('FRIDGE') || !payload.fridgeItem) return undefined;
  const isConsumed = type === 'FRIDGE_ITEM_CONSUMED';
  const { success, item: inner } = payload.fridgeItem;
  const [item, { consumed, remaining }] =
    isConsumed && success && inner ? [inner, payload.fridgeItem] : [payload.fridgeItem, payload];
  return {
    fridgeItemId: textOf(item.id),
    fridgeItemName: item.name,
    fridgeItemQuantity: item.quantity,
    fridgeItemUnit: item.unit,
    fridgeItemCategory: item.category,
    fridgeItemExpiryDate: item.expiryDate,
    fridgeItemIcon: item.icon,
    ...(isConsumed && { consumed, remaining, note: payload.note }),
  };
};

const fridgeBatch: Rule = (type, payload) =>
  (type === 'MULTIPLE_FRIDGE_ITEMS_ADDED' || type === 'MULTIPLE_FRIDGE_ITEMS_FAILED') &&
  payload.results && {
    batchFridgeItems: payload.results.map((result) => ({
      name: result.item?.name ?? result.name,
      quantity: result.item?.quantity ?? result.quantity,
      unit: result.item?.unit ?? result.unit,
      category: result.item?.category ?? result.category,
      expiryDate: result.item?.expiryDate ?? result.expiryDate,
      icon: result.item?.icon ?? result.icon,
      wasExisting: result.wasExisting,
      success: result.success,
      error: result.error,
    })),
    ...countersOf(payload),
  };

const consumedBatch: Rule = (type, payload) =>
  type === 'MULTIPLE_FRIDGE_ITEMS_CONSUMED' &&
  payload.results && {
    batchConsumeItems: payload.results.map(
      ({ itemName, success, consumed, remaining, error, item }): BatchConsumedItem => ({
        itemName,
        success,
        consumed,
        remaining,
        error,
        ...(item && {
          item: { name: item.name, unit: item.unit, category: item.category, icon: item.icon },
        }),
      }),
    ),
    ...countersOf(payload),
  };

const decomposition: Rule = (type, _payload, metadata) =>
  type === 'TASK_DECOMPOSED_WITH_SUBTASKS' && {
    decompositionSubtasks: metadata.decompositionSubtasks ?? [],
  };

const recurrenceTemplate: Rule = (type, { template }) =>
  type.includes('RECURRENCE_TEMPLATE') &&
  template && {
    recurringTaskId: template.id,
    recurringTaskTitle: template.title,
    recurringTaskRrule: template.rruleString ?? undefined,
    recurringTaskTimezone: template.timezone ?? undefined,
    recurringTaskPriority: template.priority,
    recurringTaskNextOccurrence: template.scheduleWindow?.dueAt ?? undefined,
    isRecurringTemplate: true,
  };

/** Several may apply to one reply. */
const RULES: Rule[] = [task, subscription, habit, fridgeItem, fridgeBatch, decomposition, recurrenceTemplate];

const countersOf = ({ totalProcessed, successCount, failureCount }: ActionPayload) => ({
  batchTotalProcessed: totalProcessed ?? 0,
  batchSuccessCount: successCount ?? 0,
  batchFailureCount: failureCount ?? 0,
});
