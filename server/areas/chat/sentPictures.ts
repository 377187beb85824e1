import type { MessageImage } from '../../../src/domain/chat/chatMessage';
import type { Service } from '../../core/area';
import { HOUR_MS } from '../../core/wallClock';
import { fileOf } from '../storage';
import type { Said } from './assistantTypes';
import { messageStore } from './messageStore';

/** The files of the user's own pictures that came with what they say, or just before it: "and what does it say below?" */
export function sentPictures(service: Service): (said: Said) => string[] {
  const messages = messageStore(service.db);
  return ({ userId, messageId, request, before, now }) => {
    const imagesOf = (id: string): MessageImage[] => JSON.parse(messages.find(userId, id)?.images ?? '[]');
    const last = before.find(({ isUser }) => isUser);
    const sent = request.images?.length ? request.images : imagesOf(messageId);
    const images = sent.length || !last || now - (last.at ?? 0) > HOUR_MS ? sent : imagesOf(last.id);
    return images.flatMap(({ url }) => fileOf(service, userId, url) ?? []);
  };
}
