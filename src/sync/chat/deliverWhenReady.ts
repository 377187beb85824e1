import { clock } from '@/platform/clock';
import type { ChatContainerHandle } from '@/services/chat/screenTypes';
import { useConversationStore } from '@/store/chat/conversations';

/** Where a chat screen keeps the handle of the conversation that it shows. */
export type ChatContainerSlot = { readonly current: ChatContainerHandle | null };

interface Delivery {
  slot: ChatContainerSlot;
  /** Makes the screen show the user's main conversation, where what is handed over belongs. */
  showMain(mainConversationId: string): void;
  isWanted(): boolean;
  deliver(chat: ChatContainerHandle): void;
}

/** The chat needs a moment until it shows another conversation. */
const GAPS_MS = [120, 250, 250, 250, 250];

/**
 * Hands something to the chat once it shows the main conversation. A device on which somebody has just signed in may
 * not know which that is until the network is there; until then it waits.
 */
export async function deliverWhenReady({ slot, showMain, isWanted, deliver }: Delivery): Promise<void> {
  const { mainConversationId } = useConversationStore.getState();
  if (!mainConversationId && slot.current?.conversationId) return deliver(slot.current);
  const target = mainConversationId ?? (await knownMainConversation());
  if (!isWanted()) return;
  showMain(target);
  for (const gap of [0, ...GAPS_MS]) {
    if (gap > 0) await new Promise((resolve) => clock.setTimeout(() => resolve(null), gap));
    if (!isWanted()) return;
    if (slot.current?.conversationId === target) return deliver(slot.current);
  }
  console.warn('[Chat] Failed to deliver focus completion message before chat initialization.');
}

const knownMainConversation = (): Promise<string> =>
  new Promise((resolve) => {
    const stop = useConversationStore.subscribe(({ mainConversationId }) => {
      if (!mainConversationId) return;
      stop();
      resolve(mainConversationId);
    });
  });
