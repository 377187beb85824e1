import type { CalorieLogEntry } from '../../../src/domain/health/healthSummary';
import type { Db } from '../../core/database';

export type Meal = Omit<CalorieLogEntry, 'id'> & { name: string; kcal: number };

/** What was eaten, by the device's days. */
export function mealStore(db: Db) {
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
