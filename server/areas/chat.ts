import type { Area } from '../core/area';
import { whenIdle } from '../core/database';
import { every } from '../core/every';
import { storeAndTell } from '../core/storeAndTell';
import { chatScenes } from './chat/chatScenes';
import { chatMigrations } from './chat/chatTables';
import { conversationEndpoints } from './chat/conversationEndpoints';
import { conversationStore } from './chat/conversationStore';
import { historyEndpoints } from './chat/historyEndpoints';
import { messagePuller } from './chat/messagePuller';
import { searchEndpoints } from './chat/searchEndpoints';
import { streamTurns } from './chat/streamTurns';
import { turnEndpoint } from './chat/turnEndpoint';
import { turnEngine } from './chat/turnEngine';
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
  /** Finishes the turns that the end of the service broke off. */
  async resume(service) {
    const { interrupted, finish } = turnEngine(service);
    await whenIdle(service.db);
    for (const { id, userId } of interrupted()) storeAndTell(service, userId, (push) => finish(id, push));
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
