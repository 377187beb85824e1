import type { VoiceSessionSummary } from '../../../src/domain/socket/protocol';
import type { Service } from '../../core/area';
import { storeAndTell } from '../../core/storeAndTell';
import { DAY_MS } from '../../core/wallClock';
import { tellChat } from './chatNews';
import { conversationStore } from './conversationStore';
import { messageStore, SELECT_MESSAGES, type StoredMessage } from './messageStore';

/** Puts a call's times on its first message, where every device finds how long it took. */
export function noteCallTimes(service: Service) {
  const messages = messageStore(service.db);
  const conversations = conversationStore(service.db);
  // Devices' clocks differ.
  const findFirst = service.db.prepare<[string, number, number, string], StoredMessage>(`
    ${SELECT_MESSAGES} WHERE chat_messages.user_id = ? AND at BETWEEN ? AND ?
      AND json_extract(metadata, '$.voiceSessionId') = ? ORDER BY at LIMIT 1`);

  return (userId: string, { voiceSessionId, startedAt, endedAt }: VoiceSessionSummary): void =>
    storeAndTell(service, userId, (push) => {
      const first = findFirst.get(userId, startedAt - DAY_MS, endedAt + DAY_MS, voiceSessionId);
      if (!first) return;
      const metadataPatch = { voiceCallStartedAt: startedAt, voiceCallEndedAt: endedAt };
      messages.note(first, metadataPatch);
      const conversation = conversations.get(userId, first.conversationId);
      tellChat(push, conversation, { event: 'message_updated', messageId: first.id, metadataPatch });
    });
}
