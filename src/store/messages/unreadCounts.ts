import { userStore } from '@/store/userStore';

interface UnreadCounts {
  /** From the app's makers. */
  news: number;
  /** From other people. */
  letters: number;
}

/** How many messages are unread, as the service said last; the same wherever it is shown. */
export const useUnreadCountsStore = userStore<UnreadCounts>(() => ({ news: 0, letters: 0 }), {
  name: 'unread-counts',
  fields: ['news', 'letters'],
});
