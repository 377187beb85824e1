import { isTempConversationId } from '@/domain/chat/conversation';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { createConversation } from '@/services/chat/conversationApi';
import { useChatStore } from '@/store/chat/chat';
import { useChatTypingStore } from '@/store/chat/chatTyping';
import { useComposerAttachmentStore } from '@/store/chat/composerAttachments';
import { resolveConversationAlias } from '@/store/chat/conversationIds';
import { isPrivacyTempConversation, useConversationStore } from '@/store/chat/conversations';
import { whileUserStays } from '@/sync/usersWork';
import { migrateChatSendQueueKey } from './chatSendQueue';
import { tellWhatWasDoneBefore } from './conversationOperations';

const underWay = new Map<string, Promise<string>>();

/**
 * The service's id of a conversation, which is made there when it is only on the device so far. All that the device
 * holds of it then goes on under that id.
 */
export function ensureRealConversationId(conversationId: string): Promise<string> {
  const id = resolveConversationAlias(conversationId);
  if (!isTempConversationId(id)) return Promise.resolve(id);
  const running = underWay.get(id);
  if (running) return running;
  const creation = create(id).finally(() => {
    if (underWay.get(id) === creation) underWay.delete(id);
  });
  underWay.set(id, creation);
  return creation;
}

async function create(tempId: string): Promise<string> {
  const isTemporary = isPrivacyTempConversation(tempId);
  // The app may have ended before it heard of the conversation: the next start must not make another.
  const options = { isTemporary, requestId: tempId };
  const conversation = await whileUserStays(createConversation(undefined, undefined, options));
  const { id } = conversation;
  const { typing, updateTypingStatus } = useChatTypingStore.getState();
  const isTyping = !!typing[tempId];
  updateTypingStatus(tempId, false);
  useChatStore.getState().migrateConversationCache(tempId, id);
  useConversationStore.getState().replaceTempConversation(tempId, conversation);
  const others = migrateChatSendQueueKey(tempId, id);
  useComposerAttachmentStore.getState().migrateKey(tempId, id);
  updateTypingStatus(id, isTyping);
  tellWhatWasDoneBefore(conversation);
  // After a lost answer the list may have shown it a second time, and somebody wrote there, too.
  if (others) await whileUserStays(others);
  return id;
}

onSignOutWipe(() => underWay.clear());
