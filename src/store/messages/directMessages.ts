import type { DMMessage } from '@/domain/messages/directMessage';
import { userStore } from '@/store/userStore';

export interface DirectHistory {
  /** The newest first. */
  messages: DMMessage[];
  hasMore: boolean;
}

interface DirectMessages {
  /** Of the conversations that were opened in this run of the app. */
  histories: Record<string, DirectHistory>;
  /** What the request queue holds, in its order. */
  waiting: DMMessage[];
  /** What the service has refused. It stays until it is sent again. */
  refused: DMMessage[];
}

/** Direct messages as far as this device knows them; `sync/messages/directMessages` changes them. */
export const useDirectMessages = userStore<DirectMessages>(
  () => ({ histories: {}, waiting: [], refused: [] }),
  {
    name: 'refused-messages',
    fields: ['refused'],
    merge: ({ refused = [] }, held) => ({ refused: [...refused.map(readTime), ...held.refused] }),
  },
);

const readTime = (message: DMMessage): DMMessage => ({ ...message, timestamp: new Date(message.timestamp) });
