import { BAKERY } from './foods/bakeryWords';
import { DISHES } from './foods/dishWords';
import { DRINKS } from './foods/drinkWords';
import { PRODUCE } from './foods/produceWords';
import { SWEETS } from './foods/sweetWords';

/** The more particular comes first: "ice cream" before cream. */
const FOOD_WORDS = [...DISHES, ...DRINKS, ...BAKERY, ...SWEETS, ...PRODUCE];

export const BETWEEN =
  /[,;+&、，。]|(?<!\p{L})(?:and|with|und|mit|et|avec|y|con|e|và|với)(?!\p{L})|(?<!あ)と(?!つ)|[和同]|还有|還有|하고|그리고|(?<=[가-힣])이?랑(?=\s)|配/iu;

export const WEIGHT =
  /(\d+(?:[.,]\d+)?)\s*(?:g|gr|gram(?:m|s|mes?|os|mi)?|ml|克|毫升|グラム|그램)(?![\p{Script=Latin}])/iu;

/** The names of each as they stand in a sentence. */
export const FOOD_NAMES = FOOD_WORDS.map(
  ([food, letters, signs]) =>
    [food, new RegExp(`(?<!\\p{L})(?:${letters})(?!\\p{L})|${signs}`, 'iu')] as const,
);

/** What stands in the table of a usual portion. */
export const PORTIONS = new Map(FOOD_WORDS.map(([food, , , portion]) => [food, portion]));
