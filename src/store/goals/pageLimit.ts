import { userStore } from '@/store/userStore';

/** How many pages the user may have; null when nothing limits them. */
export const usePageLimit = userStore<{ limit: number | null }>(() => ({ limit: null }), {
  name: 'page-limit',
  fields: ['limit'],
});
