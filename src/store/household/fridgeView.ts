import { userStore } from '@/store/userStore';

/** What the fridge shows: its header stands before the screen does, so it can't be told by it. */
export const useFridgeView = userStore<{ view: 'inventory' | 'stats' }>(() => ({ view: 'inventory' }));
