import { MEMORY_TEXTS } from '../answers/memoryTexts';
import { TASK_TEXTS } from '../answers/taskTexts';
import { asWhole, EAST, LATIN, wordsFor } from './words';

/** Only with a pause behind them are these a yes: "please call mum", "si llueve". */
const NO_YES_ALONE = 'please|bitte|mach|gerne?|si|có|được|do it|(?:just )?add it|claro|certo';

/** The buttons under a question say it in more words; "no fixed time" and "still to do" let something be saved, too. */
const BUTTONS = [TASK_TEXTS, MEMORY_TEXTS].flatMap((texts) =>
  Object.values<{ yes?: string; no?: string; noTime?: string; toDo?: string }>(texts),
);

/** Whether an answer begins with a yes, whatever follows: "Yes, I am". */
export const beginsWithYes = (text: string): boolean => YES_FIRST.test(text.trim().replaceAll('’', "'"));

/** How somebody answers a question; null when it was something else. */
export function yesOrNo(text: string): boolean | null {
  const label = text.trim();
  if (BUTTONS.some(({ yes, noTime, toDo }) => [yes, noTime, toDo].includes(label))) return true;
  const typed = label.replaceAll('’', "'");
  if (BUTTONS.some(({ no }) => label === no)) return false;
  const [letter] = typed.match(/^\p{L}(?=\P{L}*$)/u) ?? [];
  if (letter && NO_LETTER.test(letter)) return false;
  if (letter && YES_LETTER.test(letter)) return true;
  const plain = typed.replace(SIGHS, '') || typed;
  return heardIn(plain) ?? heardIn(plain.replace(STRETCHED, '$1$2'));
}

function heardIn(plain: string): boolean | null {
  if (NO_ALONE.test(plain)) return false;
  // "No, tomorrow" says more than no.
  if (NO_FIRST.test(plain)) return plain.length > 40 ? null : false;
  return YES_ALONE.test(plain) ? true : null;
}

/** "Yeeees", "yeahh" */
const STRETCHED = /(\p{L})\1{2,}|(\p{L})\2(?!\p{L})/gu;

/** What else is said by who says yes first: "at 3" of "yes but at 3". */
export function behindYes(text: string): string | null {
  const typed = text.trim().replaceAll('’', "'");
  const [first = '', next] = typed.split(/(?<=[.!。！])\s*(?=\p{L})(.+)$/su);
  // "Yeah, good idea. Took my pill"
  if (next && yesOrNo(first) && yesOrNo(typed) === null) return behindYes(next) ?? next;
  const more = typed.replace(YES_AND_MORE, '');
  return more !== typed && /[\p{L}\p{N}]/u.test(more) && yesOrNo(typed) === null ? more : null;
}

/** "Y" and "n", which is all that some type under a question. */
const YES_LETTER = asWhole('yesLetter');
const NO_LETTER = asWhole('noLetter');

/** "Oh man, no" */
const SIGHS = new RegExp(
  `^(?:(?:${wordsFor('sigh', LATIN)})(?!\\p{L})[\\s,.!…]*|(?:${wordsFor('sigh', EAST)})[\\s、，。！…]*)+`,
  'iu',
);

/** As the whole answer, perhaps with more behind it: "yes, that would be nice". */
const YES = wordsFor('yes');
const YES_AND = wordsFor('yesAnd');

/** "Yea every night": these are no words of another language. */
const YES_IN_CHATS = 'yea|yess+|yh';

/** "Yes, but (at 3)" */
const YES_AND_MORE = new RegExp(
  `^(?:(?:(?:${YES})(?=\\s*[,.!，、。！])|(?!(?:${NO_YES_ALONE})(?!\\p{L}))(?:${YES}|${YES_IN_CHATS})(?=\\s))[\\s,.!，、。！]*)+(?:(?:(?:${wordsFor('but', LATIN)})(?!\\p{L})|${wordsFor('butEast', EAST)})[\\s,，、]*)?`,
  'iu',
);

/** However it goes on, as "yes, I am" does. */
const YES_FIRST = new RegExp(`^(?:${YES})(?!\\p{Script=Latin})`, 'iu');

/** As people type it under an offer; whether somebody is safe wants a clearer one. */
const YES_ALONE = new RegExp(
  `^(?:(?:${YES}|${wordsFor('yesInChats')})(?:[\\s,.!。！、，~～]+|$|(?=(?:${YES_AND}))))+(?:(?:${YES_AND})[\\s.!。！]*)*$`,
  'iu',
);

/** "No, I meant five" and "no thanks" answer; "no physio this week" and "no tengo que …" say the opposite without it. */
const NO = wordsFor('no');

/** It begins with a no, or is one in other words. */
const NO_FIRST = new RegExp(`^(?:${NO}|${wordsFor('noFirst')})(?!\\p{Script=Latin})`, 'iu');

const NO_ALONE = new RegExp(
  `^(?:(?:${NO}|ach|och|oh|non|いや|아니|不)[\\s,、，]*)*(?:${wordsFor('dont')}|${wordsFor('noInChats')})(?:[\\s,.!。！、，]+(?:${YES_AND}))*[\\s.!。！]*$`,
  'iu',
);

const ONLY_NO = new RegExp(
  `^(?:(?:${NO}|${wordsFor('dont')}|${wordsFor('noInChats')}|${YES_AND})(?!\\p{Script=Latin})[\\s,.!。！、，]*)+$`,
  'iu',
);

/** Whether an answer is a yes or a no and nothing else: "no, oat milk" may be said of anything. */
export const isPlainAnswer = (text: string): boolean =>
  yesOrNo(text) === true ||
  NO_LETTER.test(text.trim()) ||
  ONLY_NO.test(text.trim().replace(SIGHS, '')) ||
  BUTTONS.some(({ no }) => text.trim() === no);

/** Said right after something was done, it is to be as before. */
export const CALLED_OFF = new RegExp(`^(?:${wordsFor('dont')}|${wordsFor('calledOff')})$`, 'iu');
