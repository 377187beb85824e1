import { asWord, wordsFor } from './words';

/** What stands around a place in a list: "and the second one, too", 「2つ目のやつも」. */
const BEFORE = wordsFor('aroundPlace');
const BEHIND = wordsFor('behindPlace');

const place = (name: Parameters<typeof wordsFor>[0]) =>
  new RegExp(
    `^(?:(?:${BEFORE})(?!\\p{Script=Latin})\\s*)*(?:l['’])?(?:${wordsFor(name)})(?:\\s*(?:${BEHIND}))*$`,
    'iu',
  );

/** The one of a few that nothing was said of yet, alone or in a sentence: "the other one is off". */
export const THE_OTHER = new RegExp(`${place('theOther').source}|${asWord('otherWithin').source}`, 'iu');

/** All of which nothing was said since. */
export const THE_REST = place('theRest');

/** Which of the things in a list are meant, counted from 0. */
export const PLACES: [at: number | number[], words: RegExp][] = [
  [[0, 1], place('firstTwo')],
  [0, place('first')],
  [1, place('second')],
  [2, place('third')],
  [3, place('fourth')],
];
