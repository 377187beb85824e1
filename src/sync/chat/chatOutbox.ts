import type { OutboxEntry } from '@/domain/chat/outboxEntry';
import { isAppActive, onAppStateChange } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { whileUserStays } from '@/sync/usersWork';
import { enqueueChatSend } from './chatSendQueue';
import { releasePendingSend } from './pendingSends';

const PAUSE_MS = 1000;
const LONGEST_HOLD_MS = 3000;
const MAX_GROUP = 6;

/** By conversation, what waits to be sent, in the order in which it came. */
const outbox = new Map<string, OutboxEntry[]>();
/** Conversations whose next emptying has not begun. */
const scheduled = new Set<string>();

/**
 * Puts a message into the conversation's outbox. Messages written in quick succession go out as one turn. The promise
 * ends with the message's turn, however that ends.
 */
export function enqueueOutboxSend(key: string, entry: OutboxEntry): Promise<void> {
  const ended = new Promise<void>((resolve) => {
    entry._settle = resolve;
  });
  outbox.set(key, [...(outbox.get(key) ?? []), entry]);
  if (!scheduled.has(key)) {
    scheduled.add(key);
    void enqueueChatSend(key, () => drain(key));
  }
  return ended;
}

/** Takes back a message that has not gone out yet, as when the user deletes it. */
export function withdrawOutboxSend(tempId: string): void {
  for (const [key, entries] of outbox) {
    const withdrawn = entries.find((entry) => entry.tempId === tempId);
    if (!withdrawn) continue;
    outbox.set(
      key,
      entries.filter((entry) => entry !== withdrawn),
    );
    releasePendingSend(tempId);
    withdrawn._settle?.();
  }
}

async function drain(key: string): Promise<void> {
  // What comes from here on may miss this emptying, and orders the next.
  scheduled.delete(key);
  await holdForAccumulation(key);
  const entries = outbox.get(key) ?? [];
  outbox.delete(key);
  for (const group of groupOutboxEntries(entries)) {
    await dispatch(group);
    for (const { _settle } of group) _settle?.();
  }
}

/** Waits until the user pauses, but not for long. */
async function holdForAccumulation(key: string): Promise<void> {
  for (;;) {
    const entries = outbox.get(key) ?? [];
    const [oldest] = entries;
    const newest = entries.at(-1);
    if (!oldest || !newest || entries.some(({ holdEligible }) => !holdEligible)) return;
    const left = Math.min(newest.enqueuedAt + PAUSE_MS, oldest.enqueuedAt + LONGEST_HOLD_MS) - clock.now();
    if (left <= 0 || !isAppActive()) return;
    await whileUserStays(pauseInFront(left));
  }
}

/** In the background a phone's timers stand still: who puts it away right after writing is still to be heard. */
const pauseInFront = (ms: number): Promise<void> =>
  new Promise((resolve) => {
    const end = () => {
      stop();
      clock.clearTimeout(timer);
      resolve();
    };
    const stop = onAppStateChange(end);
    const timer = clock.setTimeout(end, ms);
  });

function groupOutboxEntries(entries: readonly OutboxEntry[]): OutboxEntry[][] {
  const groups: OutboxEntry[][] = [];
  for (const entry of entries) {
    const group = groups.at(-1);
    const joins = entry.batchable && group?.at(-1)?.batchable && group.length < MAX_GROUP;
    if (joins) group?.push(entry);
    else groups.push([entry]);
  }
  return groups;
}

async function dispatch(group: OutboxEntry[]): Promise<void> {
  try {
    await group.at(-1)?.dispatch(group);
  } catch (error) {
    console.log('[chatSendQueue] group dispatch failed:', error);
  }
}

onSignOutWipe(() => {
  const left = [...outbox.values()].flat();
  outbox.clear();
  scheduled.clear();
  for (const { _settle } of left) _settle?.();
});
