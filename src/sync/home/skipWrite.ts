import { NotReadyError } from '@/sync/networkErrors';
import type { WriteHandler } from '@/sync/writeHandlers';

/** Not built yet: what is queued waits for it. `date` is the day that the service gave the card. */
export const skipWrite: WriteHandler<{ cardId: string; date: string }> = {
  async send() {
    throw new NotReadyError('Skipped cards are not sent yet');
  },
};
