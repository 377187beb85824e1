import type { ReminderConfig, Task } from '@/domain/tasks/task';
import type { LiveProcess, ProcessTrace } from './liveProcess';

/**
 * What a message carries beside its text: mostly the results that its cards show, in flat fields. The service may add
 * more; what is absent shows nothing.
 */
export interface ChatMessageMetadata
  extends MessageFields,
    TaskActionMetadata,
    BatchActionMetadata,
    LifeItemActionMetadata,
    ContentCardMetadata {
  /** What the assistant did, e.g. "TASK_CREATED". */
  actionType?: string;
  /** The same on stored messages. */
  action?: string;
  [field: string]: unknown;
}

interface MessageFields {
  /** "image" for a message that is only pictures. */
  messageKind?: string;
  taskMentions?: TaskMention[];
  quotedMessage?: QuotedMessage;
  /** The message whose button says these words. */
  answeredMessageId?: string;
  isWelcomeMessage?: boolean;
  userNickname?: string;
  chatMode?: ChatMode;
  /** The assistant has ended plan mode. */
  planModeComplete?: boolean;
  /** The assistant's reaction to a user's message. */
  aiReaction?: AiReaction;
  /** The user's rating of a reply. */
  feedback?: MessageFeedback;
  liveProcess?: LiveProcess;
  process?: ProcessTrace;
  blockLayout?: string;
  blocks?: StackedTextBlock[];
  celebration?: { kind?: string };
  /** Sent with a reply. */
  sticker?: { url?: string };
  voiceSessionId?: string;
  voiceCallStartedAt?: number;
  voiceCallEndedAt?: number;
}

export type ChatMode = 'plan' | 'brainstorm';

export interface TaskMention {
  id: number | string;
  title: string;
}

/** The message that a send answers. */
export interface QuotedMessage {
  messageId: string;
  text: string;
  isUser: boolean;
}

export interface AiReaction {
  emoji: string;
  createdAt: string;
}

/** A rating as it is given. */
export interface MessageFeedbackInput {
  rating: 'up' | 'down';
  reasons: string[];
  comment?: string;
}

/** A rating as the message keeps it. */
export interface MessageFeedback {
  rating: 'up' | 'down';
  reasons?: string[];
  comment?: string;
  updatedAt?: string;
  [field: string]: unknown;
}

/** One bubble of a reply that is written as several. */
export interface StackedTextBlock {
  id: string;
  type: 'text';
  text: string;
}

export interface TaskActionMetadata {
  taskId?: string;
  taskTitle?: string;
  taskStatus?: string;
  /** On live replies. */
  taskDueAt?: string | null;
  /** On stored messages. */
  taskDueDate?: string;
  task?: Task;
  recurringTaskId?: number | string;
  recurringTaskTitle?: string;
  recurringTaskRrule?: string;
  recurringTaskTimezone?: string;
  recurringTaskPriority?: string;
  recurringTaskNextOccurrence?: string;
  isRecurringTemplate?: boolean;
  decompositionParentTaskId?: number | string;
  decompositionParentTaskTitle?: string;
  decompositionSubtaskCount?: number;
  decompositionSubtasks?: unknown[];
}

/** Results of one action on many records: one of the lists, and its counters. */
export interface BatchActionMetadata {
  batchTotalProcessed?: number;
  batchSuccessCount?: number;
  batchFailureCount?: number;
  batchTasksResults?: BatchTaskResult[];
  batchFridgeItems?: BatchFridgeItem[];
  batchConsumeItems?: BatchConsumedItem[];
  batchCabinetItems?: BatchCabinetItem[];
}

interface BatchOutcome {
  success?: boolean;
  error?: string;
}

export interface BatchTaskResult extends BatchOutcome {
  taskId?: string;
  title?: string;
  description?: string | null;
  dueAt?: string | null;
  startAt?: string | null;
  rruleString?: string | null;
  reminders?: ReminderConfig[] | null;
  priority?: string;
  status?: string;
  /** The task was there already and was changed. */
  wasExisting?: boolean;
}

export interface BatchFridgeItem extends BatchOutcome {
  name?: string;
  quantity?: number;
  unit?: string;
  category?: string;
  expiryDate?: string | null;
  icon?: string;
  /** The item was there already and got more. */
  wasExisting?: boolean;
}

/** What an entry doesn't say itself stands in its item. */
export interface BatchConsumedItem extends BatchOutcome {
  name?: string;
  itemName?: string;
  unit?: string;
  category?: string;
  consumed?: number;
  remaining?: number;
  item?: { name?: string; unit?: string; category?: string; icon?: string };
}

export interface BatchCabinetItem extends BatchOutcome {
  name?: string;
  brand?: string;
  quantity?: number;
  unit?: string;
  categoryType?: string;
}

export interface LifeItemActionMetadata {
  subscriptionId?: string;
  subscriptionName?: string;
  subscriptionPrice?: number;
  subscriptionCurrency?: string;
  subscriptionBillingCycle?: string;
  subscriptionStartDate?: string;
  subscriptionNextBillingDate?: string;
  subscriptionIsActive?: boolean;
  subscriptionIcon?: string;
  subscriptionColor?: string;
  habitId?: string;
  habitTitle?: string;
  habitIcon?: string;
  habitColor?: string;
  habitFrequency?: string;
  habitIsCompleted?: boolean;
  habitNote?: string;
  fridgeItemId?: string;
  fridgeItemName?: string;
  fridgeItemQuantity?: number;
  fridgeItemUnit?: string;
  fridgeItemCategory?: string;
  fridgeItemExpiryDate?: string;
  fridgeItemIcon?: string;
  consumed?: number;
  remaining?: number;
  note?: string;
  cabinetItemId?: number | string;
  cabinetItemName?: string;
  cabinetItemQuantity?: number;
  cabinetItemUnit?: string;
  cabinetItemCategoryType?: string;
  cabinetItemBrand?: string;
  /** Of what is left. */
  cabinetItemConsumptionProgress?: { percentage: number; daysRemaining: number };
  cabinetItemStatus?: string;
}

/** Cards as the service sends them. Days are YYYY-MM-DD. */
export interface ContentCardMetadata {
  isDailyReport?: boolean;
  reportId?: number | string;
  reportDate?: string;
  coverUrl?: string;
  isWeeklyReport?: boolean;
  weekStart?: string;
  isAINotebookSnapshot?: boolean;
  snapshotId?: number | string;
  flowDate?: string;
  planId?: number | string;
  planTitle?: string;
  planStatus?: string;
  /** Percent. */
  planProgress?: number;
  focusSessionId?: number | string;
  focusMode?: 'focus' | 'countup';
  focusDurationMinutes?: number;
  focusTaskTitle?: string;
  focusTargetSelection?: boolean;
  page?: { pageId: number; title: string; [field: string]: unknown };
  weather?: WeatherReport[];
}

/** The weather of a place as the service tells it. Times are the place's own, and any of it may be missing but the days. */
export interface WeatherReport {
  /** The day that was asked about. */
  focusDate?: string;
  location?: { name?: string };
  current?: { temperature?: number; feelsLike?: number; condition?: string; asOf?: string };
  /** The first is today. */
  daily: { date: string; condition: string; high: number; low: number; precipitationChance?: number }[];
  hourly?: { time: string; condition: string; temperature: number; precipitationChance?: number }[];
  alerts?: { description?: string; source?: string; detailsUrl?: string }[];
  attribution?: { url?: string; text?: string };
}
