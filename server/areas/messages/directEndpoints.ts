/*
 * Serves the conversations between two people: listing and opening them, sending, paging through
 * the history, uploading pictures and counting what is unread. Nearly all the work is done by
 * `directMessages`, while the handlers check the input and shape the answers. A conversation id
 * from a request goes through `chats.get` with the signed-in user before it is used, which keeps
 * strangers out. Stored rows become answers through `toldTo`, `listed` and `conversationRecord`,
 * the first of which depends on who is reading.
 */
import { z } from 'zod';
import type { MessageImage } from '../../../src/domain/chat/chatMessage';
import type { Conversation } from '../../../src/domain/chat/conversation';
import { LONGEST_MESSAGE } from '../../../src/domain/chat/messageLength';
import { pushes } from '../../../src/domain/socket/protocol';
import type { DMConversation } from '../../../src/services/chat/conversationApi';
import { REQUEST_ID } from '../../../src/services/http/requestId';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint } from '../../core/endpoint';
import { ownPicture } from '../storage';
import { pictureEndpoint, sentPicture } from '../storage/receivedPictures';
import { type DirectChat, directMessages, type StoredMessage } from './directMessages';

/**
 * Checks only that an id is there. Whether the conversation exists and the user belongs to it is
 * found out by `chats.get` in each handler.
 */
const inConversation = z.object({ conversationId: z.string() });

/**
 * The text is trimmed before its length is measured, so blanks around it don't count. Blanks alone
 * become an empty text, which passes only together with at least one picture.
 */
const words = z
  .object({
    conversationId: z.string(),
    message: z.string().trim().max(LONGEST_MESSAGE),
    images: z.array(sentPicture).max(9).optional(),
  })
  .refine(({ message, images }) => message || images?.length, 'There is nothing to send');

export function directEndpoints(service: Service): Endpoint[] {
  // One set of prepared statements, shared by all the handlers below.
  const chats = directMessages(service.db);
  return [
    endpoint({
      method: 'GET',
      path: '/api/conversations/dm',
      handle: ({ user }) => ({ conversations: chats.list(user.id).map(listed) }),
    }),
    endpoint({
      method: 'POST',
      path: '/api/conversations/dm',
      body: z.object({ targetUserId: z.string() }),
      // Opens the existing conversation or creates it, so repeating the request gives the same
      // one. Writing to oneself is refused with 400, and an unknown user is answered as gone.
      handle: ({ user, body }) => ({
        conversation: conversationRecord(user.id, chats.between(user.id, body.targetUserId)),
      }),
    }),
    endpoint({
      method: 'GET',
      path: '/api/conversations/dm/official',
      handle({ user }) {
        const chat = chats.withOfficial(user.id);
        // The other person's id is given separately because the conversation record has no field
        // for it.
        return { conversation: conversationRecord(user.id, chat), officialUserId: chat.otherId };
      },
    }),
    endpoint({
      method: 'POST',
      path: '/api/conversations/dm/feedback-type',
      body: inConversation.extend({
        feedbackType: z.enum(['bug', 'feature', 'other']),
        locale: z.string().max(20),
      }),
      handle({ user, body }) {
        // Looks the conversation up first, as `keepFeedbackType` updates by id alone and would not
        // notice a stranger.
        const { id } = chats.get(user.id, body.conversationId);
        chats.keepFeedbackType(id, body.feedbackType, body.locale);
      },
    }),

    endpoint({
      method: 'GET',
      path: '/api/dm/history',
      query: inConversation.extend({
        page: z.coerce.number().int().min(1).default(1),
        pageSize: z.coerce.number().int().min(1).max(100).default(20),
      }),
      handle({ user, query: { conversationId, page, pageSize } }) {
        // Asks for a page and gets up to one message more. With a page size of 20, 21 rows found
        // mean 20 are answered and `hasMore` is true; 20 rows or fewer mean this is the last page.
        // The newest come first.
        const found = chats.history(chats.get(user.id, conversationId).id, page, pageSize);
        return {
          messages: found.slice(0, pageSize).map((message) => toldTo(user.id, message)),
          hasMore: found.length > pageSize,
        };
      },
    }),
    endpoint({
      method: 'POST',
      path: '/api/dm/send',
      body: words,
      handle({ user, body, headers, serviceUrl, push, afterwards }) {
        const { id: conversationId, otherId } = chats.get(user.id, body.conversationId);
        // The request's id becomes the message's name, so a request repeated after a lost answer
        // doesn't store the message twice. It is cut to 100 characters, and without the header
        // every attempt is a new message.
        const name = headers.get(REQUEST_ID)?.slice(0, 100);
        // Picture addresses come from the client, so both the picture and its thumbnail pass
        // through here with the sender's id before they are stored.
        const own = (url: string) => ownPicture(service, serviceUrl, user.id, url);
        const message = chats.send(conversationId, user.id, {
          text: body.message,
          images: body.images?.map(({ url, thumbnailUrl, ...size }) => ({
            url: own(url),
            ...(thumbnailUrl && { thumbnailUrl: own(thumbnailUrl) }),
            ...size,
          })),
          name,
        });
        // Built separately for each reader, because `isUser` is true for the sender and false for
        // the other person.
        const newsFor = (userId: string) => ({
          payload: { conversationId, message: toldTo(userId, message) },
        });
        push(pushes.directMessage, newsFor(user.id));
        afterwards(() => service.sockets.pushWithFiles(otherId, pushes.directMessage, newsFor(otherId)));
        // Taken from the stored message, not from this request: a repeated one gets the id and
        // time of the first.
        return { clientMessageId: message.id, timestamp: toldTo(user.id, message).timestamp };
      },
    }),
    pictureEndpoint(service, '/api/dm/upload-images', 9, (userId, id = '') => chats.get(userId, id)),
    endpoint({
      method: 'POST',
      path: '/api/dm/mark-read',
      body: inConversation,
      handle({ user, body }) {
        // `markRead` writes a row for whatever pair it is given, so membership has to be settled
        // by `chats.get` beforehand.
        chats.markRead(user.id, chats.get(user.id, body.conversationId).id);
      },
    }),
    endpoint({
      method: 'GET',
      path: '/api/dm/total-unread-count',
      // Without a conversation id the count runs over all the user's conversations.
      handle: ({ user }) => ({ unreadCount: chats.countUnread(user.id) }),
    }),
    endpoint({
      method: 'GET',
      path: '/api/dm/unread-count',
      query: inConversation,
      // For somebody else's conversation `chats.get` answers gone, where the count alone would
      // give a misleading 0.
      handle: ({ user, query: { conversationId } }) => ({
        unreadCount: chats.countUnread(user.id, chats.get(user.id, conversationId).id),
      }),
    }),
  ];
}

/**
 * Turns a stored row into what one reader sees. `images` is JSON text in the table, and the field
 * is left out altogether when the list is empty.
 */
function toldTo(userId: string, { id, senderId, text, images, sentAt }: StoredMessage) {
  const pictures: MessageImage[] = JSON.parse(images);
  return {
    id,
    content: text,
    isUser: senderId === userId,
    timestamp: new Date(sentAt).toISOString(),
    ...(pictures.length > 0 && { images: pictures }),
  };
}

/**
 * Tells three cases apart: a null text means nobody has written yet, an empty one that the last
 * message had only pictures, anything else is shown as it is. A conversation without messages is
 * dated by its creation.
 */
function listed(chat: DirectChat): DMConversation & { feedbackType: string | null } {
  const { id, otherId, nickname, avatarUrl, createdAt, feedbackType, lastText, lastAt } = chat;
  return {
    id,
    // Anybody can begin a conversation, so it tells nobody's address.
    otherParticipant: { id: otherId, nickname, email: '', avatarUrl },
    lastMessage: lastText === null ? null : { content: lastText || ONLY_PICTURES },
    updatedAt: new Date(lastAt ?? createdAt).toISOString(),
    feedbackType,
  };
}

/** Readable in every language. */
const ONLY_PICTURES = '🖼️';

/**
 * Fills the general conversation shape for a direct one. The count of 0 and the null last message
 * are fixed and say nothing about whether there are messages; only `updatedAt` follows the last
 * one.
 */
function conversationRecord(userId: string, { id, nickname, createdAt, lastAt }: DirectChat): Conversation {
  return {
    id,
    userId,
    title: nickname,
    isMain: false,
    source: 'dm',
    createdAt: new Date(createdAt).toISOString(),
    updatedAt: new Date(lastAt ?? createdAt).toISOString(),
    deletedAt: null,
    messageCount: 0,
    lastMessage: null,
  };
}
