import type { DMMessage } from '@/domain/messages/directMessage';
import { userStore } from '@/store/userStore';

export interface DirectHistory {
  /** The newest first. */
  messages: DMMessage[];
  /** There are older ones. */
  hasMore: boolean;
  /** Nothing is missing among and above them, as long as the live connection lasts. */
  isCurrent: boolean;
  /** Which of all questions for histories this answers: a late answer to an earlier one is old news. */
  question: number;
}

interface DirectMessages {
  /** Of the conversations whose screens are open. */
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

// A phone reads the record back while the store is being made.
function readTime(message: DMMessage): DMMessage {
  return { ...message, timestamp: new Date(message.timestamp) };
}
