import { messageTime } from '@/domain/chat/chatMessage';
import { convertMessages } from '@/domain/chat/convertMessage';
import type { ServerChatMessage } from '@/domain/chat/serverMessage';
import type { SyncChatMessage } from '@/domain/sync/syncWire';
import { useChatStore } from '@/store/chat/chat';
import { whenReadBack } from '@/sync/readBack';

const MAIN_CONVERSATION = 'default';

/** Takes in messages of conversations that this device has opened; the others load when they are. */
export async function mergeChatMessages(
  updated: SyncChatMessage[],
  deletedIds: (number | string)[],
): Promise<void> {
  await whenReadBack(useChatStore);
  const { conversationCaches, syncWithServer, deleteMessageInConversation } = useChatStore.getState();
  const conversations = new Map<string, ServerChatMessage[]>();
  for (const { content, ...message } of updated) {
    const id = String(message.conversationId ?? MAIN_CONVERSATION);
    const served = { ...message, parts: [{ text: content }] };
    const others = conversations.get(id);
    if (others) others.push(served);
    else conversations.set(id, [served]);
  }
  for (const [id, messages] of conversations) {
    const cache = conversationCaches[id];
    if (!cache) continue;
    const [oldest] = cache.messages.slice(-1);
    // A change to what lies before the loaded pages comes with its page; now it would leave a gap behind it.
    const since = oldest && cache.hasMoreMessages ? messageTime(oldest) : 0;
    const loaded = convertMessages(messages).filter((message) => messageTime(message) >= since);
    if (loaded.length > 0) syncWithServer(loaded, false, id);
  }
  for (const id in conversationCaches) {
    for (const deletedId of deletedIds) deleteMessageInConversation(id, String(deletedId));
  }
}
