import type { CycleDayEntry } from '@/domain/health/cycle';
import { NotReadyError } from '@/sync/networkErrors';
import type { WriteHandler } from '@/sync/writeHandlers';

/** What was changed of one day, or one of the two usual lengths. */
type CycleChange =
  { date: string; fields: Partial<CycleDayEntry> } | { cycleLength: number } | { periodLength: number };

/** Not built yet: what is queued waits for it. */
export const cycleWrite: WriteHandler<CycleChange> = {
  async send() {
    throw new NotReadyError('Changes of the cycle are not sent yet');
  },
};
