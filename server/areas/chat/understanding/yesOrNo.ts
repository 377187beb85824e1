import { MEMORY_TEXTS } from '../answers/memoryTexts';
import { OVERDUE_TEXTS } from '../answers/overdueTexts';
import { TASK_TEXTS } from '../answers/taskTexts';
import { NO_ALONE, NO_FIRST, YES_ALONE, YES_FIRST } from './answerWords';

/** The buttons under a question say it in more words; "no fixed time" lets something be saved without one. */
const BUTTONS = [TASK_TEXTS, MEMORY_TEXTS, OVERDUE_TEXTS].flatMap((texts) =>
  Object.values<{ yes?: string; no?: string; noTime?: string }>(texts),
);

/** Whether an answer begins with a yes, whatever follows: "Yes, I am". */
export const beginsWithYes = (text: string): boolean => YES_FIRST.test(text.trim().replaceAll('’', "'"));

/** How somebody answers a question; null when it was something else. */
export function yesOrNo(text: string): boolean | null {
  const label = text.trim();
  if (BUTTONS.some(({ yes, noTime }) => label === yes || label === noTime)) return true;
  const plain = label.replaceAll('’', "'");
  if (NO_ALONE.test(plain) || BUTTONS.some(({ no }) => label === no)) return false;
  // "No, tomorrow" says more than no.
  if (NO_FIRST.test(plain)) return plain.length > 40 ? null : false;
  return YES_ALONE.test(plain) ? true : null;
}
