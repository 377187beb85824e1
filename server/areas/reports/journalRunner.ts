import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import { inPieces } from '../../core/inPieces';
import { toWall } from '../../core/wallClock';
import { userDays } from '../tasks/userDay';
import { reportWriter } from './reportWriter';

/** Nobody wants to be woken by yesterday's journal. */
const WAKING = 8;

/** Writes the reports of a day that has ended also for those whose devices don't ask for them, once people are up. */
export function journalRunner(service: Service): () => Promise<void> {
  const { db, settings } = service;
  const actions = reportWriter(service);
  const dayOf = userDays(db);
  const findPeople = db.prepare<[], string>('SELECT user_id FROM profiles').pluck();
  /** By user, the last day on which that was done. */
  const doneOn = new Map<string, string>();

  function* write() {
    const now = clock.now();
    for (const userId of findPeople.all()) {
      const { zone, keyOf } = dayOf(userId);
      const today = keyOf(now);
      const isUp = new Date(toWall(now, zone)).getUTCHours() >= WAKING;
      if (isUp && doneOn.get(userId) !== today) {
        doneOn.set(userId, today);
        try {
          actions.catchUp(userId);
        } catch (error) {
          settings.log(`✗ journal: ${error instanceof Error ? error.stack : error}`);
        }
      }
      yield;
    }
  }

  return () => inPieces(db, write());
}
