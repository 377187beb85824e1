import type { Meal } from '../../../health/mealStore';
import type { SaidFood } from '../../understanding/foodsIn';
import { PORTIONS } from '../../understanding/foodWords';

/** A food of a meal, as somebody has called it. */
export interface Part extends SaidFood {
  /** What a language model says that it has, as the table of portions does. */
  figures?: number[];
}

/** The sums of its parts, or as much of them as the calories that the user says; none where a part isn't known. */
export function asMeal({ parts, kcal }: { parts: Part[]; kcal?: number }): Meal {
  const [energy = 0, ...grams] = [0, 1, 2, 3, 4].map(
    (at) =>
      parts.reduce(
        (sum, { food, count, figures = PORTIONS.get(food) }) => sum + (figures?.[at] ?? NaN) * count,
        0,
      ) || 0,
  );
  const share = kcal === undefined ? 1 : kcal / (energy || 1);
  const [carbsG, proteinG, fatG, fiber = 0] = grams.map((sum) => Math.round(sum * share * 10) / 10);
  const name = parts
    .map(({ count, words }) => (count === 1 ? words : `${Math.round(count * 100) / 100} × ${words}`))
    .join(', ');
  const micros = [{ name: 'fiber', amount: fiber }];
  return { name, kcal: Math.round(kcal ?? energy), carbsG, proteinG, fatG, micros };
}
