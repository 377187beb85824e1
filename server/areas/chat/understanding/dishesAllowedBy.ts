import {
  BESIDE_NO_GO,
  KNOWN_DIETS,
  LIKED,
  NO_GO,
  NO_GO_FOODS,
  type NoGoFood,
  UNKNOWN_DIET,
} from './foods/noGoWords';

/**
 * Which dishes somebody may be offered who wrote so about their food, by what is in each. A taste changes nothing. But
 * where a no-go isn't understood to the last word none fits: it may be an allergy.
 */
export function dishesAllowedBy(wish: string): (madeOf: readonly NoGoFood[]) => boolean {
  const without = new Set<NoGoFood>();
  let isNoGo = false;
  let rest = '';
  for (const part of wish
    .normalize('NFKC')
    .toLowerCase()
    .split(/[,、，。;；.!！\n]/)) {
    const isOwnNoGo = [NO_GO, UNKNOWN_DIET, ...KNOWN_DIETS.map(([asked]) => asked)].some(
      (words) => part.search(words) >= 0,
    );
    isNoGo ||= isOwnNoGo;
    // "Nuts, eggs: allergic" are two parts of one no-go.
    if (isOwnNoGo || part.search(LIKED) < 0) rest += `${part},`;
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
