import type { MessageImage } from '@/domain/chat/chatMessage';
import { NotReadyError } from '@/sync/networkErrors';
import type { WriteHandler } from '@/sync/writeHandlers';

interface DirectMessage {
  conversationId: string;
  /** May be empty beside images. */
  message: string;
  images?: MessageImage[];
}

/** Not built yet: what is queued waits for it. */
export const messageWrite: WriteHandler<DirectMessage> = {
  async send() {
    throw new NotReadyError('Direct messages are not sent yet');
  },
};
