import { i18n } from '@/i18n';
import { clock } from '@/platform/clock';
import { habitFields, textOf } from './cardFields';
import type { ChatMessageMetadata } from './chatMetadata';

interface StoredSubscription {
  id?: number | string;
  name?: string;
  price?: unknown;
  currency?: string;
  billingCycle?: string;
  startDate?: unknown;
  nextBillingDate?: unknown;
  isActive?: boolean;
  icon?: string;
  color?: string;
}

interface StoredFridgeItem {
  id?: number | string;
  name?: string;
  quantity?: number;
  unit?: string;
  category?: string;
  expiryDate?: string;
  icon?: string;
}

interface StoredHabit {
  id?: number | string;
  title?: string;
  icon?: string;
  color?: string;
  frequency?: string;
  isCompletedToday?: boolean;
}

/** Stored metadata holds some results as records of their own, and subscriptions in fields of several ages. */
type StoredMetadata = ChatMessageMetadata &
  Omit<StoredSubscription, 'id' | 'name'> & {
    amount?: unknown;
    subscription?: StoredSubscription;
    fridgeItem?: StoredFridgeItem;
    fridgeItems?: StoredFridgeItem[];
    habit?: StoredHabit;
    habits?: StoredHabit[];
  };

/** Brings stored metadata into the flat fields that the cards read. */
export function normalizeStoredMetadata(stored: Record<string, unknown>): ChatMessageMetadata {
  const metadata: StoredMetadata = { ...stored };
  if (metadata.action && !metadata.actionType) metadata.actionType = metadata.action;
  for (const process of [taskFields, subscriptionFields, fridgeFields, storedHabitFields]) {
    Object.assign(metadata, process(metadata));
  }
  if (metadata.isWelcomeMessage) metadata.userNickname ||= undefined;
  return metadata;
}

const taskFields = (metadata: StoredMetadata) =>
  'taskId' in metadata && {
    taskId: textOf(metadata.taskId),
    taskTitle: metadata.taskTitle || i18n.t('tasks.untitled_task'),
    taskStatus: metadata.taskStatus || 'PENDING',
    taskDueDate: metadata.taskDueDate || undefined,
  };

function subscriptionFields(metadata: StoredMetadata): ChatMessageMetadata | false {
  const { subscription: held, subscriptionName } = metadata;
  if (!('subscriptionId' in metadata) && !held && !subscriptionName) return false;
  const of = held ?? {};
  const prices = [metadata.subscriptionPrice, metadata.amount, metadata.price, of.price];
  const start = metadata.subscriptionStartDate || metadata.startDate || of.startDate;
  const next = metadata.subscriptionNextBillingDate || metadata.nextBillingDate || of.nextBillingDate;
  return {
    subscriptionId: textOf(metadata.subscriptionId ?? of.id),
    subscriptionName: subscriptionName || of.name || i18n.t('common.untitled_subscription'),
    subscriptionPrice: normalizeNumber(prices.find((price) => price !== null && price !== undefined)) ?? 0,
    subscriptionCurrency: metadata.subscriptionCurrency || metadata.currency || of.currency || 'CNY',
    subscriptionBillingCycle:
      metadata.subscriptionBillingCycle || metadata.billingCycle || of.billingCycle || 'monthly',
    subscriptionStartDate: normalizeDateString(start) ?? new Date(clock.now()).toISOString(),
    subscriptionIsActive: metadata.subscriptionIsActive ?? of.isActive ?? metadata.isActive ?? true,
    subscriptionNextBillingDate: normalizeDateString(next),
    subscriptionIcon: metadata.subscriptionIcon || of.icon || metadata.icon,
    subscriptionColor: metadata.subscriptionColor || of.color || metadata.color,
  };
}

function fridgeFields({ fridgeItem: item, fridgeItems: items }: StoredMetadata): ChatMessageMetadata | false {
  if (items?.length) {
    return {
      fridgeItemId: textOf(items[0]?.id),
      fridgeItemName: i18n.t('common.items_count', { count: items.length }),
      fridgeItemQuantity: items.length,
      fridgeItemUnit: 'piece',
      fridgeItemCategory: i18n.t('common.query_result'),
      fridgeItemExpiryDate: undefined,
      fridgeItemIcon: 'list',
    };
  }
  return (
    !!item && {
      fridgeItemId: textOf(item.id),
      fridgeItemName: item.name || i18n.t('common.untitled_item'),
      fridgeItemQuantity: item.quantity ?? 1,
      fridgeItemUnit: item.unit || 'piece',
      fridgeItemCategory: item.category || i18n.t('fridge.categories.other'),
      fridgeItemExpiryDate: item.expiryDate || undefined,
      fridgeItemIcon: item.icon || 'cube',
    }
  );
}

function storedHabitFields(metadata: StoredMetadata): ChatMessageMetadata | false {
  const { habit, habits, actionType = '' } = metadata;
  if (habits?.[0]) {
    const [first] = habits;
    const fields = habitFields(first);
    return { ...fields, habitIsCompleted: !!first.isCompletedToday, habitNote: undefined };
  }
  const isCheckedIn = ['HABIT_CHECKED_IN', 'HABIT_ALREADY_CHECKED_IN'].includes(actionType);
  return (
    !!habit && {
      ...habitFields(habit),
      habitIsCompleted: !!metadata.habitIsCompleted || !!habit.isCompletedToday || isCheckedIn,
      habitNote: metadata.habitNote || undefined,
    }
  );
}

/** Reads prices such as "¥1,200". */
export function normalizeNumber(value: unknown): number | undefined {
  if (typeof value === 'number') return Number.isFinite(value) ? value : undefined;
  const digits = typeof value === 'string' ? value.replace(/[^\d.-]/g, '') : '';
  const number = Number.parseFloat(digits);
  return Number.isNaN(number) ? undefined : number;
}

export function normalizeDateString(value: unknown): string | undefined {
  if (typeof value === 'string') return value.trim() ? value : undefined;
  return value instanceof Date ? value.toISOString() : undefined;
}
