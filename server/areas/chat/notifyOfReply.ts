import { previewText } from '../../../src/domain/chat/previewText';
import type { PushNotificationData } from '../../../src/domain/messages/notificationRoute';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import { pushToDevices } from '../messages/pushToDevices';
import type { TurnReply } from './turnTypes';

/** A notification carries 4 kB in all. */
const LONGEST_CARRIED = 1000;
const LONGEST_SHOWN = 180;

/** Tells the phones that aren't looking at the conversation. */
export function notifyOfReply(service: Service, userId: string, reply: TurnReply): void {
  const { response, conversationId, aiMessageId, aiClientMessageId } = reply;
  const chatMessage = {
    id: aiMessageId,
    clientMessageId: aiClientMessageId,
    role: 'model',
    parts: [{ text: response }],
    timestamp: new Date(clock.now()).toISOString(),
    conversationId,
  };
  const data: PushNotificationData = {
    type: 'chat_message',
    chatReply: true,
    conversationId,
    // Half a reply would take the whole one's place.
    ...(response.length <= LONGEST_CARRIED && { chatMessage }),
  };
  const { name } = service.db
    .prepare<[string], { name: string | null }>(
      'SELECT companion_name AS name FROM profiles WHERE user_id = ?',
    )
    .get(userId) ?? { name: null };
  pushToDevices(service, userId, {
    title: name ?? 'Corvanta',
    body: previewText(response).slice(0, LONGEST_SHOWN),
    data: { ...data },
  });
}
