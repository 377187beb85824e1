import { previewText } from '../../../src/domain/chat/previewText';
import type { PushNotificationData } from '../../../src/domain/messages/notificationRoute';
import type { Service } from '../../core/area';
import { pushToDevices } from '../messages/pushToDevices';
import { messageRecord, type StoredMessage } from './messageStore';

/** A notification carries 4 kB in all. */
const MOST_CARRIED = 3000;
const LONGEST_SHOWN = 180;

/** Tells the phones that aren't looking at the conversation what the assistant wrote. */
export function notifyOfMessage(service: Service, message: StoredMessage): void {
  const { userId, conversationId, text } = message;
  const chatMessage = messageRecord(message);
  // Half a message would take the whole one's place.
  const isCarried = Buffer.byteLength(JSON.stringify(chatMessage)) <= MOST_CARRIED;
  const data: PushNotificationData = {
    ...{ type: 'chat_message', chatReply: true, conversationId },
    ...(isCarried && { chatMessage }),
  };
  const name = service.db
    .prepare<[string], string | null>('SELECT companion_name FROM profiles WHERE user_id = ?')
    .pluck()
    .get(userId);
  const body = previewText(text).slice(0, LONGEST_SHOWN);
  pushToDevices(service, userId, { title: name ?? 'Corvanta', body, data: { ...data } });
}
