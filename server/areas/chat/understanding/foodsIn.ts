import { amountIn } from './amountIn';
import { PRODUCE } from './foods/produceWords';
import { BETWEEN, FOOD_NAMES, PORTIONS, WEIGHT } from './foodWords';
import type { ChatLanguage } from './languageOf';
import { thingsFor } from './thingsIn';

export interface SaidFood {
  food: string;
  /** How many portions. */
  count: number;
  /** Nobody said how many. */
  isUncounted?: boolean;
  /** As it was called. */
  words: string;
}

/** The foods that are told in a sentence, in any language. */
export const foodsIn = (text: string): SaidFood[] =>
  text.split(BETWEEN).flatMap((part) =>
    namesIn(part).map(({ food, start, end }, at, named) => {
      // "2 burgers 1 coke", but 「餃子5個ビール2杯」
      const own = COUNT_AFTER.test(part)
        ? part.slice(at && start, named[at + 1]?.start)
        : part.slice(named[at - 1]?.end ?? 0, named[at + 1] && end);
      const grams = Number(WEIGHT.exec(own)?.[1]?.replace(',', '.') ?? 0);
      const told = grams ? grams / (PORTIONS.get(food)?.at(-1) ?? 100) : amountIn(own);
      const count = told && told <= MOST_PORTIONS ? told : 1;
      return { food, count, isUncounted: told === null, words: part.slice(start, end) };
    }),
  );

const MOST_PORTIONS = 20;
/** Korean and Japanese count after the name. */
const COUNT_AFTER = /[가-힣ぁ-ヿ]/;

/** The same of what somebody had, each dish as they call it. Of what isn't known, only the name is. */
export function mealIn(text: string, language: ChatLanguage): SaidFood[] {
  let rest = text;
  const dishes = thingsFor('meal.eat', text, language).flatMap(({ name, words }) => {
    rest = rest.replace(name, ',');
    const [{ food, count } = { food: '', count: amountIn(words) ?? 1 }, ...others] = foodsIn(words);
    // "Steak frites" are two.
    return others.length ? foodsIn(words) : { food, count, words: name };
  });
  const isNew = ({ food }: SaidFood) => !dishes.some((dish) => dish.food === food);
  const placeOf = ({ words }: SaidFood) => text.indexOf(words);
  return [...dishes, ...foodsIn(rest).filter(isNew)].sort((one, other) => placeOf(one) - placeOf(other));
}

/** The foods that stand side by side: "kebab fries" are two, "chicken salad" and 「牛肉面」 are one. */
function namesIn(part: string) {
  let left = part;
  const named = FOOD_NAMES.flatMap(([food, names]) => {
    const found = names.exec(left);
    if (!found) return [];
    const [words] = found;
    left = left.replace(words, ' '.repeat(words.length));
    return { food, start: found.index, end: found.index + words.length };
  }).sort((one, other) => one.end - other.end);
  const isIngredient = ({ food }: { food: string }) => INGREDIENTS.includes(food);
  const hasDish = named.some((one) => !isIngredient(one) && !SIDES.includes(one.food));
  const foods: typeof named = [];
  for (const one of named) {
    const last = foods.at(-1);
    const between = part.slice(last?.end, one.start);
    // "Pizza with cheese" is one, 「包子一杯豆浆」 are two.
    const isDish = hasDish && !/\p{Lo}/u.test(between);
    if (last && (/^[^\P{L}是係]?$/u.test(between) || (isDish && [last, one].some(isIngredient)))) {
      last.end = one.end;
      // What it is comes last, but "pizza tonno" is a pizza.
      if (!isIngredient(one)) last.food = one.food;
    } else foods.push(one);
  }
  return foods;
}

/** Those that make no dish of their own: "pizza with mushrooms" is one. */
const INGREDIENTS = [
  'cheese',
  'cold cuts',
  'sausage',
  'jam',
  'honey',
  'butter',
  'chocolate',
  'milk',
  ...PRODUCE.map(([food]) => food),
];

const SIDES = 'rice fries bread roll noodles coffee tea soda beer wine'.split(' ');
