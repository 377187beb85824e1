/** One write that the service has not taken yet. */
export interface QueuedRequest<Payload extends object = Record<string, unknown>> {
  id: string;
  type: RequestType;
  /** The handler gets this object itself: what it sets stays with the item. */
  payload: Payload;
  /** Refusals so far; lost connections don't count. */
  retryCount: number;
  createdAt: string;
  lastAttemptAt?: string;
  /** Whose write it is; it never goes out in anybody else's session. */
  userId?: string;
  /** Its feature is sending it directly; the queue leaves it alone until it is put back. */
  isBeingSent?: boolean;
}

export type RequestType =
  | 'focus_start'
  | 'focus_pause'
  | 'focus_resume'
  | 'focus_finish'
  | 'focus_history_update'
  | 'chat_message_feedback'
  | 'task_create'
  | 'task_update'
  | 'task_delete'
  | 'task_update_status'
  | 'subtask_order'
  | 'med_check'
  | 'med_uncheck'
  | 'water_add'
  | 'action_card_skip'
  | 'conversation_rename'
  | 'conversation_delete'
  | 'comment_create'
  | 'habit_create'
  | 'habit_update'
  | 'habit_delete'
  | 'habit_log'
  | 'habit_decrement'
  | 'habit_reorder'
  | 'cabinet_category_create'
  | 'cabinet_category_update'
  | 'cabinet_category_delete'
  | 'cabinet_item_create'
  | 'cabinet_item_update'
  | 'cabinet_item_delete'
  | 'page_update'
  | 'page_delete'
  | 'subscription_create'
  | 'subscription_update'
  | 'subscription_delete'
  | 'subscription_toggle';

const MAX_REFUSALS = 5;
const FIRST_WAIT_MS = 2000;
const LONGEST_WAIT_MS = 60_000;

/** What a pass does with an item; a text says why the item waits. */
export type Verdict = 'send' | 'give up' | 'drop' | { waits: string };

/** `items` is the queue that holds the item, `account` whose writes may be sent now. */
export function judge(
  item: QueuedRequest,
  items: readonly QueuedRequest[],
  account: string | null,
  now: number,
): Verdict {
  if (account === null) return { waits: 'nobody is signed in' };
  if (item.userId && item.userId !== account) return 'drop';
  if (item.isBeingSent) return { waits: 'it is being sent directly' };
  const first = keepsOrder(item) ? items.find((other) => other === item || goesBefore(other, item)) : item;
  if (first && first !== item) return { waits: `${first.type} ${first.id} goes first` };
  if (item.retryCount >= MAX_REFUSALS) return 'give up';
  const last = item.lastAttemptAt ? Date.parse(item.lastAttemptAt) : 0;
  const due = last + waitAfter(item.retryCount);
  // An attempt in the future was made before the device's clock was set back.
  return last <= now && now < due ? { waits: `next attempt at ${new Date(due).toISOString()}` } : 'send';
}

const waitAfter = (retryCount: number) => Math.min(FIRST_WAIT_MS * 2 ** retryCount, LONGEST_WAIT_MS);

const FOCUS_STEPS: ReadonlySet<RequestType> = new Set([
  'focus_start',
  'focus_pause',
  'focus_resume',
  'focus_finish',
]);
const PAGE_EDITS: ReadonlySet<RequestType> = new Set(['page_update', 'page_delete']);

const keepsOrder = ({ type }: QueuedRequest) => FOCUS_STEPS.has(type) || PAGE_EDITS.has(type);

function goesBefore(earlier: QueuedRequest, { type, payload }: QueuedRequest): boolean {
  if (FOCUS_STEPS.has(type)) return FOCUS_STEPS.has(earlier.type);
  return PAGE_EDITS.has(earlier.type) && earlier.payload.pageId === payload.pageId;
}

/** The items of a stored queue; what is damaged in it goes, so that it holds up none of the others. */
export function readQueuedRequests(text: string | null): QueuedRequest[] {
  const stored: unknown = JSON.parse(text || '[]');
  if (!Array.isArray(stored)) throw new Error('no list');
  return stored.filter(isWhole).map((item) => ({ ...item, isBeingSent: undefined }));
}

function isWhole(item: Partial<QueuedRequest> | null): item is QueuedRequest {
  return (
    typeof item?.id === 'string' &&
    typeof item.type === 'string' &&
    typeof item.retryCount === 'number' &&
    typeof item.payload === 'object' &&
    item.payload !== null
  );
}
