import { clock } from '@/platform/clock';
import { randomBase36 } from '@/platform/randomId';
import type { FocusCompletionPayload } from '@/services/chat/screenTypes';
import { userStore } from '@/store/userStore';

interface FocusCompletionState {
  payloads: Record<string, FocusCompletionPayload>;
  setPayload(id: string, payload: FocusCompletionPayload): void;
  /** Takes it out: it can be had once. */
  consumePayload(id: string): FocusCompletionPayload | undefined;
}

/** Reports of focus sessions on their way to the chat, because an address carries lists and exact numbers badly. */
export const focusCompletionStore = userStore<FocusCompletionState>((set, get) => ({
  payloads: {},
  setPayload: (id, payload) => set(({ payloads }) => ({ payloads: { ...payloads, [id]: payload } })),
  consumePayload(id) {
    const { [id]: payload, ...payloads } = get().payloads;
    if (payload) set({ payloads });
    return payload;
  },
}));

/** Keeps the report for the chat, which finds it by the returned id in its route's `payloadId`. */
export function registerFocusCompletionPayload(payload: FocusCompletionPayload): string {
  const id = `${clock.now()}-${randomBase36(6)}`;
  focusCompletionStore.getState().setPayload(id, payload);
  return id;
}

export const consumeFocusCompletionPayload = (id: string): FocusCompletionPayload | undefined =>
  focusCompletionStore.getState().consumePayload(id);
