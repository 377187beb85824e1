import type { Service } from '../../../../core/area';
import { wallText } from '../../../../core/wallClock';
import { type Meal, mealStore } from '../../../health/mealStore';
import { HEALTH_TEXTS } from '../../answers/healthTexts';
import { say } from '../../answers/say';
import type { Answer, Said, ToolUse } from '../../assistantTypes';
import { FOODS, mealIn, type SaidFood } from '../../understanding/foodsIn';
import { hearMeal, type MealWords } from '../../understanding/mealWords';

interface Part {
  food: string;
  count: number;
  words: string;
}

/** A meal as the assistant has entered it; it stands on its answers, so that a correction finds it. */
interface Entered {
  id: number;
  parts: Part[];
  /** What the user says that it had, in place of the sum of its parts. */
  kcal?: number;
}

/** Enters a usual meal, since it can't see the photos, and corrects it by what the user tells. */
export function mealAbility({ db }: Service): (said: Said) => Answer {
  const store = mealStore(db);

  return (said) => {
    const texts = HEALTH_TEXTS[said.language];
    const entered = said.before.find(({ metadata }) => metadata.meal !== undefined)?.metadata.meal as
      | Entered
      | null
      | undefined;
    if (!entered) {
      const told = said.before.length > 0 ? partsOf(mealIn(said.text, said.language)) : [];
      const usual: Part[] = (['rice', 'chicken', 'salad'] as const).map((food) => ({
        food,
        count: 1,
        words: texts[food],
      }));
      const parts = told.length > 0 ? told : usual;
      const eatenAt = said.request.timestamp?.getTime() ?? said.now;
      const date = wallText(eatenAt, said.zone).slice(0, 10);
      const meal = { id: 0, parts };
      const id = store.addMeal(said.userId, date, asMeal(meal));
      return answer({ ...meal, id }, told.length > 0 ? texts.meal : texts.guessed);
    }
    const words = hearMeal(said.text);
    const corrected = words && correct(entered, words);
    if (!corrected) return { text: texts.mealUnclear };
    if (corrected.parts.length === 0 && !corrected.kcal) {
      store.removeMeal(said.userId, entered.id);
      return { text: texts.mealGone, metadata: { meal: null }, tools: [SAVE] };
    }
    store.changeMeal(said.userId, entered.id, asMeal(corrected));
    return answer(corrected, texts.meal);
  };
}

function answer(meal: Entered, text: string): Answer {
  const { name, kcal } = asMeal(meal);
  return { text: say(text, { foods: name, kcal }), metadata: { meal }, tools: [SAVE] };
}

function correct(meal: Entered, words: MealWords): Entered | null {
  const { id, parts, kcal } = meal;
  switch (words.says) {
    case 'nothing':
      return { id, parts: [] };
    case 'kcal':
      return { id, parts, kcal: words.kcal };
    case 'share':
      return {
        id,
        parts: parts.map((part) => ({ ...part, count: part.count * words.share })),
        ...(kcal && { kcal: Math.round(kcal * words.share) }),
      };
    case 'foods': {
      const { foods, without, isMore } = words;
      const isAmong = (some: { food: string }[], one: { food: string }) =>
        some.some(({ food }) => food === one.food);
      const areThere = foods.every((said) => isAmong(parts, said));
      if (without.length > 0) {
        const left = parts.filter((part) => !isAmong(without, part));
        const others = partsOf(foods.filter((said) => !isAmong(left, said)));
        return left.length < parts.length || others.length > 0 ? { id, parts: [...left, ...others] } : null;
      }
      if (isMore) return { id, parts: [...parts, ...partsOf(foods)] };
      // "Only half the rice" is about what is there; "two eggs and toast" is the whole meal.
      const areShares = foods.every(({ count }) => count !== null && count < 1);
      if (!areThere || !areShares) return { id, parts: partsOf(foods) };
      const shareOf = (part: Part) => foods.find(({ food }) => food === part.food)?.count ?? 1;
      return { id, parts: parts.map((part) => ({ ...part, count: part.count * shareOf(part) })) };
    }
  }
}

const partsOf = (foods: SaidFood[]): Part[] =>
  foods.map(({ food, count, words }) => ({ food, words, count: Math.min(count ?? 1, 20) }));

/** The sums of its parts, or as much of them as the calories that the user says. */
function asMeal({ parts, kcal }: Entered): Meal {
  const sum = (field: 'kcal' | 'carbsG' | 'proteinG' | 'fatG' | 'fiberG') =>
    parts.reduce((total, { food, count }) => total + (FOODS[food]?.[field] ?? 0) * count, 0);
  const share = kcal === undefined ? 1 : kcal / (sum('kcal') || 1);
  const grams = (field: 'carbsG' | 'proteinG' | 'fatG' | 'fiberG') =>
    Math.round(sum(field) * share * 10) / 10;
  return {
    name: parts
      .map(({ count, words }) => (count === 1 ? words : `${Math.round(count * 100) / 100} × ${words}`))
      .join(', '),
    kcal: kcal ?? Math.round(sum('kcal')),
    carbsG: grams('carbsG'),
    proteinG: grams('proteinG'),
    fatG: grams('fatG'),
    micros: [{ name: 'fiber', amount: grams('fiberG') }],
  };
}

const SAVE: ToolUse = { name: 'editHealthLog', kind: 'write', ms: 400 };
