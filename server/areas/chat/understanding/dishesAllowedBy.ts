import {
  BESIDE_NO_GO,
  BUT,
  KNOWN_DIETS,
  LIKED,
  NO_GO,
  NO_GO_FOODS,
  type NoGoFood,
  UNKNOWN_DIET,
} from './foods/noGoWords';

/**
 * Which dishes somebody may be offered who wrote so about their food, by what is in each. A taste changes nothing, but a
 * food that nobody says to like is a no-go. Where one isn't understood to the last word none fits: it may be an allergy.
 */
export function dishesAllowedBy(wish: string): (madeOf: readonly NoGoFood[]) => boolean {
  const without = new Set<NoGoFood>();
  let isNoGo = false;
  let rest = '';
  for (const part of wish
    .normalize('NFKC')
    .toLowerCase()
    // "Eiallergie" names its food.
    .replace(/(\p{L})(?=allerg|intol+[eé]r|frei)/gu, '$1 ')
    .split(/[,、，。;；.!！\n]/)) {
    const names = (words: RegExp) => part.search(words) >= 0;
    const isTaste = !NO_GOS.some(names) && names(LIKED) && !names(BUT);
    if (isTaste) continue;
    isNoGo ||= [...NO_GOS, ...FOODS].some(names);
    // "Nuts, eggs: allergic" are two parts of one no-go.
    rest += `${part},`;
  }
  if (!isNoGo) return () => true;
  const take = (words: RegExp, foods: readonly NoGoFood[] = []) => {
    const left = rest.replace(words, ' ');
    if (left !== rest) for (const food of foods) without.add(food);
    rest = left;
  };
  for (const [asked, foods] of KNOWN_DIETS) take(asked, foods);
  for (const food of Object.keys(NO_GO_FOODS) as NoGoFood[]) take(NO_GO_FOODS[food], [food]);
  take(NO_GO);
  take(BESIDE_NO_GO);
  if (/\p{L}/u.test(rest)) return () => false;
  return (madeOf) => !madeOf.some((food) => without.has(food));
}

const NO_GOS = [NO_GO, UNKNOWN_DIET, ...KNOWN_DIETS.map(([asked]) => asked)];

/** Who writes "spicy" alone, or "a hot lunch", wants it so. */
const { spicy: _, ...HARDLY_WISHED } = NO_GO_FOODS;
const FOODS = Object.values(HARDLY_WISHED);
