import type { Service } from '../../core/area';
import { tellChat } from './chatNews';
import { conversationStore } from './conversationStore';
import { messageStore } from './messageStore';
import { notifyOfMessage } from './notifyOfMessage';

interface Unasked {
  text: string;
  metadata?: object;
  /** Shows no notification. */
  isQuiet?: boolean;
}

/**
 * Lets the assistant write into the main conversation by itself. `write` runs in the message's transaction, and answers
 * null when there is nothing to say after all.
 */
export function sayUnasked(service: Service): (userId: string, write: () => Unasked | null) => void {
  const { db, sockets } = service;
  const conversations = conversationStore(db);
  const messages = messageStore(db);

  return (userId, write) => {
    const sent = db
      .transaction(() => {
        const said = write();
        if (!said) return null;
        const { isQuiet = false, ...words } = said;
        const conversation = conversations.main(userId);
        const message = messages.add({ userId, conversationId: conversation.id, role: 'model', ...words });
        conversations.touch(conversation.id, message.at);
        return { conversation, message, isQuiet };
      })
      .immediate();
    if (!sent) return;
    const { conversation, message, isQuiet } = sent;
    tellChat((event, payload) => sockets.push(userId, event, payload), conversation, {
      event: 'message_added',
      messageId: message.id,
    });
    if (!isQuiet) notifyOfMessage(service, message);
  };
}
