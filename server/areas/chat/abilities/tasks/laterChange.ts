import type { StoredTask } from '../../../tasks/taskStore';
import type { Said } from '../../assistantTypes';
import { ALSO, CORRECTION, COUNTED } from '../../understanding/correctionWords';
import { ALL_BUT } from '../../understanding/doseWords';
import type { ChatLanguage } from '../../understanding/languageOf';
import { plainWords } from '../../understanding/plainWords';
import { readTime } from '../../understanding/readTime';
import { NOT } from '../../understanding/reserveWords';
import { isReminder } from '../../understanding/taskCommands';
import { readNewTime } from '../../understanding/withHour';
import { goingOnFrom } from './goingOn';
import { isOfOther } from './matchTasks';
import type { Change } from './question';
import { isThen } from './reminderFor';
import { timesTold } from './timedTasks';

/** What may be meant of things that were just planned; the rest is left to others. */
export const LATER = ['detail', 'task.finish', 'task.remove', 'task.move'] as const;
export type Later = (typeof LATER)[number];

/** What is to change about `all` that was just planned, or about the `named` ones; null when nothing is. */
export function laterChange(later: Later, named: StoredTask[], all: StoredTask[], said: Said): Change | null {
  const { text, written, language } = said;
  if (later === 'task.move') return otherTime(named.length ? named : all, all, said);
  // "Is it off?" changes nothing, but "could we say five?" is a wish.
  if (/[?？]\s*$/.test(text)) return null;
  if (later === 'detail') return { command: 'detail', detail: written.replace(/[\s.。!！]+$/, '') };
  // "All done except this one"
  if (ALL_BUT.test(text)) return null;
  if (later === 'task.remove') return { command: 'remove' };
  const isOther = !named.length && all.some((task) => isOfOther(text, language, task));
  return isOther || NOT.test(plainWords(text)) ? null : { command: 'finish' };
}

function otherTime(meant: StoredTask[], planned: StoredTask[], said: Said): Change | null {
  const { text, language, now, zone } = said;
  const told = readNewTime(text, language, now, zone);
  const denied = (!told || told.isWrong) && readTime(text, language, now, zone);
  const isOfMany = meant.every(({ rrule }) => rrule && !/BYDAY=..$/.test(rrule));
  // "Not on Friday" asks for another day where it is on that one, and leaves out one of many.
  if (denied && !meant.every((task) => isThen(task, denied, said))) return null;
  if (denied) return isOfMany ? { command: 'remove' } : { command: 'move', time: null };
  // "Not in the morning", said of what is twice a day
  if (meant[1] && isOfMany && NOT.test(text)) return { command: 'remove', scope: 'future' };
  // "Also on Thursday" is no new time.
  if (told?.day && text.search(ALSO) >= 0) return null;
  const { time, reminder } = timesTold('task.move', said);
  const when = (isNewTime(text, language) && !reminder && told) || (time ?? reminder ?? told);
  if (!when) return null;
  const isToRemind = when === reminder || (when.before && when.isOpen) || isReminder(text);
  if (isToRemind) return { command: 'remind', time: goingOnFrom(when, '', said, planned) };
  return { command: 'move', time: when };
}

/** "Half past nine is better" is an answer, but who only tells something hasn't said yes. */
export function isNewTime(words: string, language: ChatLanguage): boolean {
  const { rest = words, isOpen } = readTime(plainWords(words), language) ?? {};
  return !isOpen && !COUNTED.test(words) && (!rest || CORRECTION.test(plainWords(rest)));
}
