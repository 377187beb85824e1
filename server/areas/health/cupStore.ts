import type { WaterLogEntry } from '../../../src/domain/health/healthSummary';
import { clock } from '../../../src/platform/clock';
import type { Db } from '../../core/database';

/** The cups of water that were drunk, by the device's days. */
export function cupStore(db: Db) {
  const findCups = db.prepare<[string, string], WaterLogEntry>(`
    SELECT id, amount_ml AS amountMl, created_at AS createdAt, client_id AS clientId FROM cups
    WHERE user_id = ? AND date = ? ORDER BY id`);
  const findCup = db.prepare<[string, string], WaterLogEntry>(`
    SELECT id, amount_ml AS amountMl, created_at AS createdAt, client_id AS clientId FROM cups
    WHERE user_id = ? AND client_id = ?`);
  const addCup = db
    .prepare<[string, string, number, string, string | null], number>(`
      INSERT INTO cups (user_id, date, amount_ml, created_at, client_id) VALUES (?, ?, ?, ?, ?) RETURNING id`)
    .pluck();
  const removeCup = db.prepare('DELETE FROM cups WHERE user_id = ? AND id = ?');

  return {
    ofDay: (userId: string, date: string) => findCups.all(userId, date),
    /** A cup that a device tells again is the same cup. */
    pour(userId: string, date: string, amountMl: number, clientId: string | null = null): WaterLogEntry {
      const known = clientId && findCup.get(userId, clientId);
      if (known) return known;
      const createdAt = new Date(clock.now()).toISOString();
      const id = addCup.get(userId, date, amountMl, createdAt, clientId) as number;
      return { id, amountMl, createdAt, clientId };
    },
    pourAway: (userId: string, id: number) => removeCup.run(userId, id),
  };
}
