import type { CalorieLogEntry, WaterLogEntry } from '../../../src/domain/health/healthSummary';
import { clock } from '../../../src/platform/clock';
import type { Db } from '../../core/database';

export type Meal = Omit<CalorieLogEntry, 'id'> & { name: string; kcal: number };

/** What was eaten and drunk, by the device's days. */
export function mealStore(db: Db) {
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
  const findMeals = db.prepare<[string, string], { id: number; entry: string }>(
    'SELECT id, entry FROM meals WHERE user_id = ? AND date = ? ORDER BY id',
  );
  const addMeal = db
    .prepare<[string, string, string], number>(
      'INSERT INTO meals (user_id, date, entry) VALUES (?, ?, ?) RETURNING id',
    )
    .pluck();
  const findMeal = db
    .prepare<[string, number], string>('SELECT entry FROM meals WHERE user_id = ? AND id = ?')
    .pluck();
  const changeMeal = db.prepare('UPDATE meals SET entry = ? WHERE user_id = ? AND id = ?');
  const removeMeal = db.prepare('DELETE FROM meals WHERE user_id = ? AND id = ?');

  return {
    cups: (userId: string, date: string) => findCups.all(userId, date),
    /** A cup that a device tells again is the same cup. */
    pour(userId: string, date: string, amountMl: number, clientId: string | null = null): WaterLogEntry {
      const known = clientId && findCup.get(userId, clientId);
      if (known) return known;
      const createdAt = new Date(clock.now()).toISOString();
      const id = addCup.get(userId, date, amountMl, createdAt, clientId) as number;
      return { id, amountMl, createdAt, clientId };
    },
    pourAway: (userId: string, id: number) => removeCup.run(userId, id),

    meals: (userId: string, date: string): (Meal & { id: number })[] =>
      findMeals.all(userId, date).map(({ id, entry }) => ({ ...JSON.parse(entry), id })),
    addMeal: (userId: string, date: string, meal: Meal) =>
      addMeal.get(userId, date, JSON.stringify(meal)) as number,
    meal(userId: string, id: number): Meal | null {
      const entry = findMeal.get(userId, id);
      return entry ? JSON.parse(entry) : null;
    },
    changeMeal: (userId: string, id: number, meal: Meal) => changeMeal.run(JSON.stringify(meal), userId, id),
    removeMeal: (userId: string, id: number) => removeMeal.run(userId, id),
  };
}
