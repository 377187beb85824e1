import { deleteConversation, updateConversationTitle } from '@/services/chat/conversationApi';
import type { WriteHandler } from '@/sync/writeHandlers';
import { settleTitle } from './conversationOperations';

export const conversationRenameWrite: WriteHandler<{ id: string; title: string }> = {
  async send(rename, options) {
    await updateConversationTitle(rename.id, rename.title, options);
    await settleTitle(rename);
  },
  alreadyDone: [404],
};

export const conversationDeleteWrite: WriteHandler<{ id: string }> = {
  send: ({ id }, options) => deleteConversation(id, options),
  // 400 is what the service says of one that it never deletes.
  alreadyDone: [400, 404],
};
