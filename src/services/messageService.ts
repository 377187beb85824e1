import { apiClient } from './http/apiClient';

/** Messages from the app's makers. */
export const messageService = {
  async getUnreadCount(): Promise<number> {
    const { data } = await apiClient.get('/api/messages/unread-count');
    return typeof data.unreadCount === 'number' ? data.unreadCount : 0;
  },
};
