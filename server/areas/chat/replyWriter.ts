import { previewText } from '../../../src/domain/chat/previewText';
import type { PushNotificationData } from '../../../src/domain/messages/notificationRoute';
import { accountRecords } from '../../auth/accountRecord';
import type { Service } from '../../core/area';
import type { Call } from '../../core/endpoint';
import { pushToDevices } from '../messages/pushToDevices';
import { tellChat } from './chatNews';
import { conversationStore, type StoredConversation } from './conversationStore';
import { idsOf, messageRecord, messageStore, type NewMessage, type StoredMessage } from './messageStore';

/** A notification carries 4 kB in all. */
const MOST_CARRIED = 3000;
const LONGEST_SHOWN = 180;

/** Puts what the assistant says into a conversation, and tells the user's devices. */
export function replyWriter(service: Service) {
  const conversations = conversationStore(service.db);
  const messages = messageStore(service.db);
  const accounts = accountRecords(service.db);

  /** For the phones that aren't looking at the conversation. */
  function notify(message: StoredMessage): void {
    const { userId, conversationId, text } = message;
    const chatMessage = messageRecord(message);
    const data: PushNotificationData = { type: 'chat_message', chatReply: true, conversationId };
    // Half a message would take the whole one's place.
    if (Buffer.byteLength(JSON.stringify(chatMessage)) <= MOST_CARRIED) data.chatMessage = chatMessage;
    const body = previewText(text).slice(0, LONGEST_SHOWN);
    const title = accounts.read(userId).companionName ?? 'Corvanta';
    pushToDevices(service, userId, { title, body, data: { ...data } });
  }

  return (
    push: Call['push'],
    conversation: StoredConversation,
    said: Pick<NewMessage, 'id' | 'clientId' | 'turnId' | 'text' | 'metadata'>[],
    { isQuiet = conversation.isPrivate === 1, source }: { isQuiet?: boolean; source?: string } = {},
  ): void => {
    const { id: conversationId, userId } = conversation;
    const written = said.map((one) => messages.add({ ...one, userId, conversationId, role: 'model' }));
    const last = written.at(-1) as StoredMessage;
    conversations.touch(conversationId, last.at);
    tellChat(push, conversation, { event: 'message_added', source, ...idsOf(last) });
    if (!isQuiet) notify(last);
  };
}
