import { groceryIn } from '../groceryWords';
import type { ChatLanguage } from '../languageOf';
import { isLikely, isSure, NEW_TO_DO } from '../likely';
import { matterOf } from '../matterOf';
import { readTime } from '../readTime';
import { LACKS_THING } from '../refersBack';
import { PAUSE } from '../sentence';
import { sizeOf } from '../sizeOf';
import { hearTaskCommand } from '../taskCommands';
import { TO_BUY } from '../taskWords';
import { REMINDER } from '../tellingWords';
import { BESIDE_THAT, I_HAVE_TO, inOneClause } from '../wholeThings';
import { PAUSES } from '../wishWords';
import { asWord, LATIN, wordsFor } from '../words';
import type { Named } from './named';

/** What has several names and is one thing to do, or is told with its times in a row; else null. */
export function asOneToDo(named: Named, chance: number): string[] | null {
  const { text, language, isFood, things } = named;
  if (isFood) return null;
  // "Vet, friday at 5, claws and jabs": behind a time of its own stand details.
  const [, aside = ''] = chance < 0.5 ? text.split(/, |[，、]/) : [];
  if (readTime(aside, language)?.rest === '') return [matterOf(`${things[0]}`, language)];
  if (things[2] || BESIDE_THAT.test(text)) return null;
  return unparted(named) ?? withItsName(named) ?? atOneTime(named);
}

/** "Leo hat Samstag Fußball um 10": nothing parts the two. */
function unparted({ text, language, things }: Named): string[] | null {
  const both = things.join(' ');
  const isOne = !/^(?:ja|ko|zh)/.test(language) && text.includes(both);
  return isOne ? [matterOf(readTime(both, language)?.rest ?? both, language)] : null;
}

/** "The fine has come, I have to pay it": the second says what to do with the first. */
function withItsName({ language, things: [first = '', second = ''], times }: Named): string[] | null {
  const [lacking, whole] = LACKS_THING[language];
  const isOfFirst = lacking.test(second) && !lacking.test(first);
  if (!isOfFirst || times.filter(({ use }) => use).length > 1) return null;
  // "Jo lent me her drill" is no name, nor is "put a wash".
  const isName = !OF_MINE.test(first) && !hearTaskCommand(first, language);
  return [matterOf(isName ? second.replace(lacking, whole.replace('~', first)) : second, language)];
}

/** "An exam on friday at 10, take the calculator": what has one time is one thing, unless it is a row. */
function atOneTime({ text, language, things, times: all }: Named): string[] | null {
  const [first = '', second = ''] = things;
  const [time = '', ...others] = all.map(({ word }) => text.slice(word.start, word.end));
  const way = text.slice(text.indexOf(first) + first.length - 2, text.indexOf(second));
  // "Feed the cat at 18:00 and at 19:00 feed the dog"
  const isOpen = way.includes(time) && readTime(time, language)?.isOpen;
  const [own, next] = isOpen ? time.replace(AND_ALSO, ',').split(/[,，、]+/) : [];
  if (next && !others.length) return [`${first} ${own}`, `${second} ${next}`];
  const between = others.reduce((left, other) => left.replace(other, ''), way.replace(time, ''));
  // "Saturday wedding 12:30 Leeds": a day and an hour are one time, and where it is no other thing.
  const kinds = [time, ...others].map((one) => readTime(one, language)?.names);
  const isOneTime = others.length ? `${kinds}` === 'day,clock' && !PAUSE.test(between) : time;
  if (!isOneTime || isJoined(between, second, text)) return null;
  // "Pay the water bill, wednesday at 4 parents' evening"
  const [lead = '', tail = ''] = way.slice(2).split(time);
  const isOfSecond = !!time && way.includes(time) && PAUSE.test(lead) && !PAUSE.test(tail);
  if (isOfSecond && !readTime(first, language)) return null;
  const isClear = !others.length && !readTime(time, language)?.isOpen;
  if (isClear && isOther(between, first, second, language)) return null;
  const clause = /\p{L}/u.test(between.slice(2)) ? inOneClause(first, second, text, language) : undefined;
  // "Kapitel 12 bis Freitag lesen"
  const pause = language === 'de' && !PAUSE.test(between) ? ' ' : /^(?:ja|zh)/.test(language) ? '，' : ', ';
  return [clause ? matterOf(clause, language) : things.join(pause)];
}

/** Whether the second is a thing of its own by what stands `between` them. */
function isJoined(between: string, second: string, text: string): boolean {
  // "The slides by friday. But don't nag me. And call mum"
  const [pause = ''] = between.split(/(?<=[.!?,;]\s|[。！？，、])/).slice(-1);
  const isAdded = AND_ALSO.test(`${between} ${second.split(' ')[0]}`) || REMINDER.test(text);
  // "The insurance is due on the 15th. I want to ring around"
  return (isAdded && sizeOf(pause) < 5) || (/[.!?]\s/.test(between) && I_HAVE_TO.test(between));
}

/** "Yoga friday at 9:30. Feed the sourdough", "call mum tomorrow, order shoes": what is to be done by itself is no detail. */
const isOther = (between: string, first: string, second: string, language: ChatLanguage): boolean =>
  PAUSE.test(between) &&
  (isSure(second, language, NEW_TO_DO) ||
    [first, second].every((one) => isLikely(one, language, NEW_TO_DO)) ||
    TO_BUY.test(second) ||
    !!groceryIn(second));

/** "Call mum, dad and Tom": one thing is done with all of a row. */
export function isOneDeed(told: string, text: string, language: ChatLanguage): boolean {
  const [deed = '', ...row] = told.split(PAUSES).filter(Boolean);
  const isOther = (part: string) =>
    sizeOf(part) > 3 || !!hearTaskCommand(part, language) || !!readTime(part, language) || !!groceryIn(part);
  const isJoined = row.length > 1 && AND_ALSO.test(told.slice(told.lastIndexOf(row.at(-2) ?? '')));
  const isDeed = REMINDER.test(text) || hearTaskCommand(deed, language)?.command === 'mention';
  return isJoined && isDeed && !row.some(isOther);
}

/** "(Jo lent) me (her drill)" is no name of a thing. */
const OF_MINE = asWord('myself');

/** What joins a thing of its own to another: "gym at 7, also buy protein". */
export const AND_ALSO = new RegExp(
  `(?<!\\p{L})(?:${wordsFor('and')}|${wordsFor('andThen', LATIN)}|${wordsFor('alsoFirst', LATIN)})(?!\\p{L})|\\n|\\d\\)|${wordsFor('joinsThings')}`,
  'iu',
);
