import { getTodayString } from '@/domain/calendar/dateKeys';
import { randomBase36 } from '@/platform/randomId';
import { addWaterLog, type PouredCup } from '@/services/health/healthApi';
import { requestQueue } from '@/sync/requestQueue';
import type { WriteHandler } from '@/sync/writeHandlers';
import { keepSentCup } from './healthDay';

/** Pours a cup: it counts at once, on the day of now, and reaches the service when it can. */
export function enqueueWaterLog(amountMl: number, date = getTodayString()): void {
  void requestQueue.enqueue('water_add', { amountMl, date, clientId: randomBase36(16) });
}

export const waterWrite: WriteHandler<PouredCup> = {
  outlastsTrouble: true,
  async send(cup, options) {
    const entry = await addWaterLog(cup, options);
    if (entry) await keepSentCup({ ...entry, clientId: cup.clientId }, cup.date);
  },
};
