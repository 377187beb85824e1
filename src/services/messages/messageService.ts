import type { SystemMessage } from '@/domain/messages/systemMessage';
import { apiClient } from '@/services/http/apiClient';
import { pathId } from '@/services/http/pathId';
import { demandPayload } from '@/services/http/payloadOf';

export interface MessagePage {
  /** The newest first. */
  messages: SystemMessage[];
  hasMore: boolean;
}

const PATH = '/api/messages';

/** Messages from the app's makers. */
export const messageService = {
  listMessages: (page = 1, limit = 20, includeRead = true): Promise<MessagePage> =>
    ask('list messages', apiClient.get(PATH, { params: { page, limit, includeRead: String(includeRead) } })),

  getUnreadCount: async (): Promise<number> =>
    (await ask<{ unreadCount: number }>('count unread messages', apiClient.get(`${PATH}/unread-count`)))
      .unreadCount,

  /** It counts as read from then on. */
  getMessageDetail: (id: string): Promise<SystemMessage> =>
    ask('get message', apiClient.get(`${PATH}/${pathId(id)}`)),

  markAllRead: async (): Promise<number> =>
    (await ask<{ markedCount: number }>('mark all read', apiClient.post(`${PATH}/mark-all-read`)))
      .markedCount,
};

async function ask<T>(what: string, request: Promise<{ data: unknown }>): Promise<T> {
  try {
    return await demandPayload<T>('errors.api.fetch_failed', request);
  } catch (error) {
    console.log(`[MessageService] Failed to ${what}:`, error instanceof Error ? error.message : 'unknown');
    throw error;
  }
}
