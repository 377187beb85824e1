import { NotReadyError } from '@/sync/networkErrors';
import type { WriteHandler } from '@/sync/writeHandlers';

/** Not built yet: what is queued waits for it. `date` is the device's day. */
export const waterWrite: WriteHandler<{ amountMl: number; date: string }> = {
  async send() {
    throw new NotReadyError('Cups of water are not sent yet');
  },
};
