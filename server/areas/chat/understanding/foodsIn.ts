import { amountIn } from './amountIn';
import { BETWEEN, FOOD_WORDS, INGREDIENTS, OF, SIDES, WEIGHT } from './foodWords';
import { groceryIn } from './groceryWords';
import type { ChatLanguage } from './languageOf';
import { nameFor } from './meaningOf';
import { isOnlyName, partsOf, thingsIn } from './thingsIn';

/** A usual portion of it. */
export interface Food {
  kcal: number;
  carbsG: number;
  proteinG: number;
  fatG: number;
  fiberG: number;
  /** What it weighs. */
  grams: number;
}

export interface SaidFood {
  food: string;
  /** How many portions; null when that isn't said. */
  count: number | null;
  /** As it was called. */
  words: string;
}

/** The foods that are told in a sentence, in any language. */
export const foodsIn = (text: string): SaidFood[] =>
  text.split(BETWEEN).flatMap((part) => {
    const named = namesIn(part);
    return named.map(({ food, words, end }, at) => {
      // "2 burgers 1 coke"
      const own = named.length > 1 ? part.slice(named[at - 1]?.end ?? 0, end) : part;
      const weight = WEIGHT.exec(own);
      const count = weight
        ? Number(weight[1]?.replace(',', '.')) / (FOODS[food]?.grams ?? 100)
        : amountIn(own);
      return { food, count, words };
    });
  });

/** The same of what somebody had, each dish as they call it: "toast with peanut butter". Of what isn't known, only the name is. */
export const mealIn = (text: string, language: ChatLanguage): SaidFood[] =>
  partsOf(text).flatMap((part, _, parts) => {
    const [food, ...others] = foodsIn(part);
    const name = nameFor('meal.eat', part, language);
    if (!food) {
      const isBeside = name && isOnlyName(part) && parts.some((other) => foodsIn(other).length > 0);
      return isBeside ? { food: '', count: amountIn(part), words: name } : [];
    }
    // "Toast with peanut butter" and "a bar of chocolate" are one thing, "pizza with Anna" isn't.
    const [from, at] = [part.indexOf(name), part.indexOf(food.words)];
    const isDish = others.length === 0 && name && (from <= at || groceryIn(name));
    const end = Math.max(from + name.length, at + food.words.length);
    const [dish] = thingsIn(part.slice(Math.min(from, at), end));
    return isDish && dish ? { ...food, words: dish.name } : [food, ...others];
  });

/** Whether something stands beside a food in the same list that is none of those known here. */
export function hasUnknownFood(text: string): boolean {
  const parts = text.split(BETWEEN).filter((part) => /\p{L}{3}|[^\P{L}\p{Script=Latin}]{2}/u.test(part));
  const known = parts.filter((part) => namesIn(part).length > 0);
  return known.length > 0 && known.length < parts.length;
}

/** The foods that stand side by side: "kebab fries" are two, "chicken salad" and 「牛肉面」 are one. */
function namesIn(part: string): { food: string; words: string; end: number }[] {
  let left = part;
  const named = NAMES.flatMap(([food, names]) => {
    const found = names.exec(left);
    if (!found) return [];
    const [words] = found;
    left = left.replace(words, ' '.repeat(words.length));
    return { food, words, start: found.index, end: found.index + words.length };
  }).sort((one, other) => one.end - other.end);
  const dish = named.find(({ food }) => !INGREDIENTS.includes(food) && !SIDES.includes(food));
  // "Burger potatoes", but "potato salad" and "tortilla de patatas"
  const isBeside = ({ food, end, start }: (typeof named)[number]) =>
    food === 'potato' && end > (dish?.end ?? 0) && !OF.test(part.slice(0, start));
  if (/^\p{Script=Latin}/u.test(named[0]?.words ?? '')) {
    const foods = named.filter((one) => !dish || !INGREDIENTS.includes(one.food) || isBeside(one));
    // It is called as its eater calls it: "tuna sandwich".
    const words = part.slice(named[0]?.start, named.at(-1)?.end);
    return foods.length === 1 ? foods.map((food) => ({ ...food, words })) : foods;
  }
  const foods: typeof named = [];
  for (const one of named) {
    const last = foods.at(-1);
    // What it is comes last: 「牛肉面」 are noodles. What stands apart is something else.
    const isPart = last && one.start <= last.end + 1;
    foods.splice(isPart ? -1 : foods.length, 1, isPart ? { ...one, start: last.start } : one);
  }
  return foods.map(({ food, start, end }) => {
    const before = /\p{Script=Hangul}*$/u.exec(part.slice(0, start))?.[0] ?? '';
    return { food, end, words: before + part.slice(start, end) };
  });
}

const NAMES = FOOD_WORDS.map(
  ([food, letters, signs]) =>
    [food, new RegExp(`(?<!\\p{L})(?:${letters})(?!\\p{L})|${signs}`, 'iu')] as const,
);

export const FOODS: Readonly<Record<string, Food>> = Object.fromEntries(
  FOOD_WORDS.map(([food, , , [kcal, carbsG, proteinG, fatG, fiberG, grams]]) => [
    food,
    { kcal, carbsG, proteinG, fatG, fiberG, grams },
  ]),
);
