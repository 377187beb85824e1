import type { Said } from '../assistantTypes';
import { matterOf } from './matterOf';
import { plainWords } from './plainWords';
import { readTime } from './readTime';
import { isAsked } from './reserves';
import { reservesOf } from './reserveWords';
import { hearTaskCommand, isReminder } from './taskCommands';
import { wishesOf } from './wishesOf';
import { OF_ONESELF } from './wishWords';

/**
 * Whether something that carries meaning by itself, such as "not" or a second number, stands neither in what was `told`
 * as done nor in the words for the wish and its time. Nothing is done by a question either.
 */
export function isLeftOver({ text, language, now, zone }: Said, told: string): boolean {
  // Of a list the last line may be in doubt: "gym??".
  if ((isAsked(text, language) || isUnsure(text)) && !text.includes('\n')) return true;
  const done = plainNumbers(told.toLowerCase());
  const wishes = wishesOf(text.replaceAll('’', "'"), language);
  return wishes.some(({ text: wish }) => {
    // "Sign up for the class, and I don't even know when it is"
    if (wish.length > MOST_SIGNS || (wishes.length > 1 && OF_ONESELF.test(wish))) return false;
    const what = hearTaskCommand(wish, language)?.what || wish;
    const rest = readTime(what, language, now, zone)?.rest ?? what;
    const matter = plainNumbers(matterOf(rest, language).toLowerCase().replace(REASON, ''));
    const numbers = matter.match(/\d+(?![\d)])/g) ?? [];
    // "$20" is told by "$20.00", and not by "2027".
    const lost = numbers.filter((number) => !new RegExp(`(?<!\\d)${number}0*(?!\\d)`).test(done));
    // "2 glasses" may be 500 ml.
    if (lost.length > 0 && lost.length < numbers.length) return true;
    return [...matter.matchAll(reservesOf(language))].some(({ index, 0: word }) => {
      const [before, after] = [matter.slice(0, index), matter.slice(index + word.length)];
      return !done.includes([BEFORE.exec(before), word, AFTER.exec(after)].join(''));
    });
  });
}

/** "New habit: read?", but not "can you add one?" nor "remind me?" */
export const isUnsure = (text: string) => !isReminder(text) && ASKED.test(`${text.split(plainWords(text))}`);

/** Longer texts hold such words for all sorts of reasons. */
const MOST_SIGNS = 200;

/** "1,299" is 1299. */
const plainNumbers = (text: string): string => text.replace(/(?<=\d)[.,](?=\d)/g, '');

/** What a mere question has around its words, joined by a comma; in "can you add one?" there is more. */
const ASKED = /^¿?, ?[?？]+$/;

/** "Remove the gym, I won't go" */
const REASON = /(?<=\S[\s,]+)(?:i|ich|je|yo|io|mình|tôi)(?!\p{L}).*$/u;

/** "But" is no name, "bread but no butter" may be one. */
const BEFORE = /[\p{Script=Latin}\d]+[\s,]+$/u;

const AFTER = /^[\s,]+[\p{Script=Latin}\d]+/u;
