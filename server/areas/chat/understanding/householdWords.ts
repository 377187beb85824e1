import { NUMBER } from './amountWords';
import { ALL_BUT } from './doseWords';
import { TO_BUY } from './goodUntilWords';
import { EXCEPTION, NEARLY, NOT } from './reserveWords';
import { anyOf, asWord, wordsFor } from './words';

export const FRIDGE = anyOf('fridge');

/** "To my fridge and my shopping list" */
export const TO_BOTH = new RegExp(
  `(?:${FRIDGE.source})[^.!?]*?(?:(?<!\\p{L})(?:${wordsFor('and')}|plus)\\s|[、,，和跟與]|と|하고|이?랑)[^.!?]*?(?:${asWord('list').source})`,
  'iu',
);

export const CABINET = anyOf('cabinet');

const PLACES = `${FRIDGE.source}|${CABINET.source}`;
/** "Add toast to my fridge", whatever it is. */
export const ADDED_THERE = new RegExp(
  `^(?:${wordsFor('addTo')}) .+ (?:(?:${wordsFor('into')}) (?:\\p{L}+ )?|all['’])(?:${PLACES})(?: hinzu)?$|^(?:${PLACES})[にへ에] ?.*(?:追加|추가)|(?:加|添加)[到进進入]+(?:我的?)?(?:${PLACES})|${TO_BOTH.source}`,
  'iu',
);

/** What was thrown away, or ought to be, was not eaten. */
export const WASTED = asWord('wasted');

/** Nobody needs another of what they threw away, nor of what is left. */
export const UNWANTED = new RegExp(`${WASTED.source}|${EXCEPTION.source}`, 'iu');

/** That it came, rather than what is told of it: "I bought milk that is good until Friday". */
export const CAME = asWord('came');

/** What is no name of a thing: "all of it in the fridge", "bought all", 「2リットル」. */
export const NO_THING = new RegExp(
  `${FRIDGE.source}|^(?:${wordsFor('allOfIt')}|リットル|グラム|キロ|${CAME.source})$`,
  'iu',
);

/** Some is left, though not for long: "the butter lasts until tomorrow". */
export const LOW = asWord('low');

/** Nothing is left. */
export const GONE = asWord('gone');

export const NOT_LOW_BUT_GONE = new RegExp(`^(?!.*(?:${LOW.source})).*(?:${GONE.source})`, 'isu');

/** That some of it was eaten, drunk, used or thrown away. */
export const USED = asWord('used');

const ONE_OF = `(?:${NUMBER.source})(?:\\s?(?:[个個颗顆只隻盒瓶罐本枚つ개병]|hộp|quả|trái|cái))?`;
const GONE_BY_NOW = `(?:${USED.source}|${WASTED.source})`;
/** Some of what was bought is gone already: "(six eggs), two are broken", "(two yoghurts) and ate one". */
export const GONE_SINCE = new RegExp(
  `${GONE_BY_NOW}(?:[了掉咗]| mất)?\\s*(?:${ONE_OF})(?! ?(?!${wordsFor('alreadySo')})[\\p{L}\\d])|(?:${ONE_OF})[をはがも은는을를이가]?(?: (?:${wordsFor('ofThem')}))*\\s*(?:已经|已經|都|다 )?${GONE_BY_NOW}|(?<=[,，、].*)(?:${asWord('spilt').source})`,
  'iu',
);

const NOT_THERE = `(?!.*(?:${CAME.source}|${FRIDGE.source}|${CABINET.source}))`;

/** "Shopping list: milk, eggs" */
export const STILL_TO_BUY = new RegExp(`^(?=.*?(?:${TO_BUY.source}))${NOT_THERE}`, 'ius');
/** "Nobody ate it", "neither the milk nor the eggs", "I wish I had" */
const BY_NOBODY = asWord('nobody').source;

/** It is still to be bought, or was only nearly eaten. */
export const NOT_EATEN = new RegExp(`${STILL_TO_BUY.source}|${NEARLY.source}|${BY_NOBODY}`, 'ius');

/** It was not done, or only nearly; but there is fast food. */
export const NOT_SO = new RegExp(`${NOT.source}|(?:${NEARLY.source})(?! food)|${BY_NOBODY}`, 'iu');

/** "I took two eggs out of the fridge" */
const TAKEN_OUT = asWord('takenOut');

const LATER = asWord('notNow').source;

/**
 * What is still to be bought, was eaten, only stands where it was or was left out hasn't come: "ate two eggs", "put the
 * milk back", "bought everything but butter".
 */
export const NOT_COME = new RegExp(
  `^(?=.*?(?:${TO_BUY.source}|${USED.source}|${WASTED.source}))${NOT_THERE}|${[TAKEN_OUT, asWord('putBack'), ALL_BUT].map(({ source }) => source).join('|')}|${LATER}`,
  'ius',
);

/** What is called so is meant by its whole name: the milk may be the oat milk, and the potatoes in the potato salad. */
export const OF_A_KIND = anyOf('ofAKind');

/** How much is there now: "two eggs left", "nur noch 2 Eier". */
export const LEFT = asWord('left');

/** That it is added to what is there: "4 more eggs". */
export const MORE = asWord('more');

/** An amount that is told of what is there: "2 eggs left", where "2 kg potatoes" are to be bought. */
export const OF_STOCK = new RegExp(
  [LEFT, LOW, GONE, USED, WASTED, MORE].map(({ source }) => source).join('|'),
  'iu',
);

/** "4 more eggs", but not "ate 4 more eggs" */
export const MORE_CAME = new RegExp(`^(?!.*(?:${USED.source})).*(?:${MORE.source})`, 'isu');

/** By these what is told of food and supplies is more than their name, as "six eggs", and nothing still to be bought. */
export const TOLD_BY = {
  'food.put': [CAME, FRIDGE, CABINET],
  'food.eat': [USED, TAKEN_OUT],
  'food.out': [GONE],
  'food.ask': [/./],
  'weather.ask': [/./],
};
