import { remembered } from '../../../core/remembered';
import { hearShift } from './hearShift';
import { type ChatLanguage, LATIN } from './languageOf';
import { matterOf } from './matterOf';
import { PHRASES } from './phrases';
import type { TaskCommand } from './phrases/taskPhrases';
import { plainWords } from './plainWords';
import { readTime } from './readTime';
import { BUT_LAST } from './taskWords';
import { NO_REMINDER, REMINDER, STILL_GOING } from './tellingWords';
import { partsOfPhrase } from './withoutAccents';
import { wordsFor } from './words';

/** "Tomorrow at 9, remind me to call mom" */
const TIME_FIRST = new RegExp(
  `^(?:đến )?(?<time>.{2,60}?),?\\s+(?<wish>(?:${wordsFor('wishBehindTime')})(?!\\p{L}).+)$`,
  'iu',
);

export interface Heard {
  command: TaskCommand;
  /** Whose phrase it was. */
  language: ChatLanguage;
  /** The words for the task; a new time may still stand among them. */
  what: string;
  /** Its new name. */
  title?: string;
  /** How much later it is to be, or less than nothing for earlier. */
  shift?: number;
  /** Somebody may just talk about it: "sleep is important", "I meant you". */
  isVague?: boolean;
  /** All that was said, without politeness. */
  words: string;
}

/** What is to be done with which task; null when the text is no such wish. */
export const hearTaskCommand = remembered(1000, (text, own: ChatLanguage): Heard | null => {
  const plain = timeLast(plainWords(text), own).replace(BUT_LAST, ' $<but>$<rest>$<verb>');
  if (!plain || NO_REMINDER.test(plain) || STILL_GOING.test(plain)) return null;
  const shift = hearShift(plain, own);
  if (shift) return { command: 'move', language: own, ...shift, isVague: !shift.what, words: plain };
  const heard = phraseIn(plain, own, (language) => PHRASES[language]);
  if (!heard) return null;
  const { said, language } = heard;
  const { what = '', more = '', told, title = '' } = heard.parts;
  // "I paid the rent?"
  const command = said === 'report' && /[?？]\s*$/.test(text) ? 'check' : said;
  const matter = told ?? `${what}${/\p{Script=Latin}/u.test(more) ? ' ' : ''}${more}`.trim();
  const isVague = told !== undefined || (!matter && command !== 'finish');
  return { command, language, what: command === 'list' ? plain : matter, title, isVague, words: plain };
});

/** Where somebody wants to be reminded, it may be of what is there already. */
export const isReminder = (text: string): boolean => REMINDER.test(text) && !NO_REMINDER.test(text);

/** "Remind me at 9 💊": the sign is the thing, and stands before a verb that comes last. */
export function withThing(text: string, plain: string, language: ChatLanguage): string {
  const [sign = ''] = THING_SIGNS.exec(text) ?? [];
  const isThing = (said: string) => {
    const { command, what = '' } = hearTaskCommand(said, language) ?? {};
    const { rest = what } = readTime(what, language) ?? {};
    return /^(?:add|move|remove)$/.test(`${command}`) && !/[\p{L}\p{N}]/u.test(matterOf(rest, language));
  };
  return (sign && [text, `${sign} ${plain}`].find(isThing)) || plain;
}

/** "Tomorrow at 9, remind me to call mom" is understood as if the time came last. */
function timeLast(words: string, language: ChatLanguage): string {
  const { time, wish } = TIME_FIRST.exec(words)?.groups ?? {};
  // Behind a name "Mai" is a part of it, and no tomorrow.
  const pause = language === 'vi' ? ',' : '';
  return time && readTime(time, language)?.rest === '' ? `${wish}${pause} ${time}` : words;
}

/**
 * The first of some phrases that was said, with its named parts. A few words don't show their language, and some write
 * English to an app in another one.
 */
export function phraseIn<Said>(
  plain: string,
  own: ChatLanguage,
  phrasesOf: (language: ChatLanguage) => [said: Said, phrase: RegExp][],
) {
  for (const language of new Set([own, ...(/\p{Script=Latin}/u.test(plain) ? LATIN : [])]))
    for (const [said, phrase] of phrasesOf(language)) {
      const parts = partsOfPhrase(phrase, plain);
      if (parts) return { said, language, parts };
    }
  return null;
}

/** At the end, where they may be what is to be done: a pill, a dog, but no face, heart, hand, sun or clock. */
const THING_SIGNS =
  /(?:(?![☀⛅\u{1f304}-\u{1f31e}\u{1f440}-\u{1f450}\u{1f493}-\u{1f49f}\u{1f4a4}-\u{1f4ab}\u{1f4af}\u{1f550}-\u{1f567}\u{1f5a4}\u{1f600}-\u{1f64f}\u{1f90c}-\u{1f93a}\u{1f970}-\u{1f97a}\u{1f9d0}-\u{1f9d1}\u{1fae0}-\u{1faf8}\u{23f0}-\u{23f3}\u{231a}\u{231b}🔔🎉🎊✨⭐🌟🔥❤❣✅✔☑❌‼⁉❗❓💩💀☠©®™])\p{Extended_Pictographic}(?:\ufe0f|\u200d|[\u{1f3fb}-\u{1f3ff}])*\s*)+$/u;
