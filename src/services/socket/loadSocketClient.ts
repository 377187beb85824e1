import { loadedAhead } from '@/platform/loadAhead';

/** The socket library's own bundle, which the first screen does without. */
export const loadSocketClient = loadedAhead(() => import('socket.io-client'));
