import type { Service } from '../../core/area';
import { whenIdle } from '../../core/database';
import { type Call, Refusal } from '../../core/endpoint';
import { onceReady } from '../../core/onceReady';
import { storeAndTell } from '../../core/storeAndTell';
import { turnEngine } from './turnEngine';
import { turnInput } from './turnInput';

/** Finishes the turns that the end of the service broke off. The start doesn't wait for those that still need an answer. */
export async function finishTurns(service: Service): Promise<void> {
  const { db, settings } = service;
  const { interrupted, unanswered, start, finish } = turnEngine(service);
  const store = <T>(userId: string, work: (push: Call['push']) => T) =>
    onceReady(db, () => storeAndTell(service, userId, work), { isAwaited: true });

  async function answer(userId: string, noted: string | null): Promise<void> {
    const input = turnInput.parse(JSON.parse(`${noted}`));
    const turn = await store(userId, (push) => start(userId, input, push));
    if (!(turn instanceof Refusal)) await store(userId, (push) => finish(turn.turnId, push));
  }

  await whenIdle(db);
  for (const { id, userId } of interrupted()) await store(userId, (push) => finish(id, push));
  for (const { userId, outcome } of unanswered())
    answer(userId, outcome).catch((error: unknown) => {
      // Its device has asked again, or the user has deleted it.
      if (db.open && !(error instanceof Refusal)) settings.log(`✗ chat turn: ${Object(error).stack}`);
    });
}
