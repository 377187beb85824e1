import type { UserMemory } from '../../../../src/domain/companion/knowledge';
import { dishesAllowedBy } from './dishesAllowedBy';
import {
  ALLERGY,
  KNOWN_DIETS,
  MAKES_ILL,
  NO_GO,
  NO_GO_FOODS,
  type NoGoFood,
  UNKNOWN_DIET,
} from './foods/noGoWords';

/** What people can't or won't eat by all that is remembered of them, as they would write it for `dishesAllowedBy`. */
export function noGosIn(memories: Pick<UserMemory, 'content' | 'category'>[]): string {
  return memories
    .flatMap(({ content, category }) => {
      const names = (words: RegExp) => content.search(words) >= 0;
      const isOfOthers = category === 'FAMILY' || category === 'FRIENDS';
      // Who is allergic to cats can eat everything.
      if (names(ALLERGY)) return dishesAllowedBy(content)(ALL) ? [] : content;
      if (names(UNKNOWN_DIET) && !isOfOthers) return content;
      const diets = isOfOthers ? [] : KNOWN_DIETS.flatMap(([asked]) => content.match(asked) ?? []);
      // "I never lock the shed" has nothing to do with it, and what else is said of a food isn't needed.
      const foods =
        names(NO_GO) || names(MAKES_ILL) ? FOODS.flatMap((food) => content.match(food) ?? []) : [];
      return [...diets, ...foods.map((food) => `no ${food}`)];
    })
    .join('\n');
}

const ALL = Object.keys(NO_GO_FOODS) as NoGoFood[];
const FOODS = Object.values(NO_GO_FOODS);

/** Which of them a text names. */
export const foodsNamedIn = (text: string): NoGoFood[] =>
  ALL.filter((food) => text.search(NO_GO_FOODS[food]) >= 0);
