import type { Area } from '../core/area';
import { every } from '../core/every';
import { chatScenes } from './chat/chatScenes';
import { chatMigrations } from './chat/chatTables';
import { conversationEndpoints } from './chat/conversationEndpoints';
import { conversationStore } from './chat/conversationStore';
import { finishTurns } from './chat/finishTurns';
import { historyEndpoints } from './chat/historyEndpoints';
import { messagePuller } from './chat/messagePuller';
import { searchEndpoints } from './chat/searchEndpoints';
import { streamTurns } from './chat/streamTurns';
import { turnEndpoint } from './chat/turnEndpoint';
import { removeUnusedPictures } from './storage/unusedPictures';

const SWEEP_EVERY_MS = 60 * 60_000;

/** The conversations with the assistant. */
export const chat: Area = {
  name: 'chat',
  migrations: chatMigrations,
  scenes: chatScenes,
  pullers: (service) => ({ messages: messagePuller(service) }),
  endpoints: (service) => [
    // Before the addresses with an id, which would take theirs.
    ...searchEndpoints(service),
    ...conversationEndpoints(service),
    ...historyEndpoints(service),
    turnEndpoint(service),
  ],
  socketHandlers: (service) => ({ 'chat:turn:start': streamTurns(service) }),
  async resume(service) {
    await finishTurns(service);
    const { oldPrivate, wordsOf, remove } = conversationStore(service.db);
    const removeOldPrivate = () => {
      for (const { id, userId } of oldPrivate()) {
        const words = wordsOf(id);
        remove(id);
        removeUnusedPictures(service, userId, words);
      }
    };
    removeOldPrivate();
    every(SWEEP_EVERY_MS, service, removeOldPrivate);
  },
};
