import { remembered } from '../../../core/remembered';
import { namesMedicine } from './crisisIn';
import { ANY_MEDICINE } from './doseWords';
import { groceryIn } from './groceryWords';
import type { ChatLanguage } from './languageOf';
import { DOUBTS_TAKEN, NOT_OWN_DOSE, TO_TAKE } from './oddDoseWords';
import { readTime } from './readTime';
import { isAsked } from './reserves';
import { NOT } from './reserveWords';
import { isReminder } from './taskCommands';
import { asWholeOf, asWord, LATIN, wordsFor } from './words';

/** One of several things that were told, and what it says of a medicine of one's own. */
export interface DosePart {
  text: string;
  /** That it was taken, its name alone, or something that is drunk with it. */
  kind: 'taken' | 'name' | 'drink' | 'other';
}

/** "Pill n coffee done", "tablette + glas wasser": what was taken, and what stands beside it. */
export const dosePartsIn = remembered(200, (text, language: ChatLanguage): DosePart[] => {
  const parts = text.split(BETWEEN).filter((part) => /[\p{L}\p{N}]/u.test(part));
  const kinds = parts.map((part) => kindOf(part, language));
  return parts.map((part, at) => ({ text: part.trim(), kind: kinds[at] ?? 'other' }));
});

/** "I take it every morning" tells of no dose that was taken. */
export const isHabitual = (text: string, language: ChatLanguage): boolean =>
  !!readTime(text, language)?.repeat && !TOOK.test(text);

const TOOK = asWord('took');

function kindOf(part: string, language: ChatLanguage): DosePart['kind'] {
  if (TAKING_NOW.test(part)) return 'taken';
  const isElse = [NOT, NOT_OWN_DOSE, TO_TAKE, DOUBTS_TAKEN].some((words) => words.test(part));
  if (isElse || isAsked(part, language) || isReminder(part)) return 'other';
  const words = part.toLowerCase().match(/[\p{L}\p{N}'’]+/gu) ?? [];
  const isMedicine = ANY_MEDICINE.test(part) || namesMedicine(part);
  // "Got my ritalin in", but not "ritalin in 10 min"
  const isDown = isMedicine && !IN_A_WHILE.test(part) && words.some((word) => DOWN.test(word));
  const isTaken = isDown || words.some((word) => TAKEN.test(word));
  const [around, settled] = [asWholeOf(language, 'aroundDone'), asWholeOf(language, 'settled')];
  const isSmall = (word: string) =>
    [TAKEN, DOWN, around, settled, SMALL].some((one) => one.test(word.replace(/['’]/g, ''))) ||
    /^\d/.test(word);
  const others = words.filter((word) => !isSmall(word) && !ANY_MEDICINE.test(word) && !namesMedicine(word));
  if (isTaken && !others.length) return 'taken';
  if (isMedicine && !others.length) return 'name';
  return groceryIn(part) && words.length < 4 ? 'drink' : 'other';
}

const BETWEEN = /\s*(?:[,;!\n+&]|(?<!\d)\.|\.(?!\d))\s*|\s+(?:['’]?n['’]?|and|u\.?|und|et|y|e|và)\s+/iu;
const TAKEN = new RegExp(`^(?:${wordsFor('swallowed', LATIN)})$`, 'iu');
/** "(Ok) taking it now" */
export const TAKING_NOW = new RegExp(`(?<!\\p{L})(?:${wordsFor('takingNow')})[\\s.!。！]*$`, 'iu');
const DOWN = new RegExp(`^(?:${wordsFor('gotDown', LATIN)})$`, 'iu');
const IN_A_WHILE = /(?<!\p{L})in \d+ ?(?:m|h|st)/iu;
const SMALL = new RegExp(
  `^(?:${wordsFor('justNow', LATIN)}|${wordsFor('pointing', LATIN)}|at|um|a|à|alle|las?|h|uhr|my|mine?|meine[nr]?|mon|ma|mes|mis?|mi[ao]|i|and|und|et|y|e|it|them|sie|es|ihn)$`,
  'iu',
);
