import { type DMMessage, shownMessages } from '@/domain/messages/directMessage';
import { websocketService } from '@/services/socket/websocketService';
import { useDirectMessages } from '@/store/messages/directMessages';
import {
  closeConversation,
  loadNewestMessages,
  loadOlderMessages,
  noteMissedMessages,
  openConversation,
  sendDirectMessage,
  takeInDirectMessage,
} from '@/sync/messages/directMessages';

// A device of the chaos test on which one conversation is open, as its screen holds it.

export * from '../app';

let opened: string | null = null;

export function open(conversationId: string): void {
  if (opened) return;
  opened = conversationId;
  openConversation(conversationId);
  websocketService.onDMMessage(takeInDirectMessage);
  websocketService.onConnectionChange((isConnected) => {
    noteMissedMessages();
    if (isConnected) void reload();
  });
  void reload();
}

export const reload = (): Promise<unknown> => loadNewestMessages(opened ?? '').catch(() => undefined);

/** Leaves the screen and comes back to it. */
export async function reopen(): Promise<void> {
  closeConversation(opened ?? '');
  openConversation(opened ?? '');
  await reload();
}

export const write = (text: string): Promise<void> => sendDirectMessage(opened ?? '', text);

export const loadOlder = (): Promise<unknown> => loadOlderMessages(opened ?? '').catch(() => undefined);

/** From the top. */
export function shown(): DMMessage[] {
  const { histories, refused, waiting } = useDirectMessages.getState();
  return shownMessages(histories[opened ?? '']?.messages ?? [], refused, waiting).reverse();
}

export const hasOlder = (): boolean => !!useDirectMessages.getState().histories[opened ?? '']?.hasMore;
