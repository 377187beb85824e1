import { deleteConversation, updateConversationTitle } from '@/services/chat/conversationApi';
import type { WriteHandler } from '@/sync/writeHandlers';

export const conversationRenameWrite: WriteHandler<{ id: string; title: string }> = {
  send: ({ id, title }, options) => updateConversationTitle(id, title, options),
  alreadyDone: [404],
};

export const conversationDeleteWrite: WriteHandler<{ id: string }> = {
  send: ({ id }, options) => deleteConversation(id, options),
  // 400 is what the service says of one that it never deletes.
  alreadyDone: [400, 404],
};
