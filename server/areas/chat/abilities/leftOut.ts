import { say, withButtons } from '../answers/say';
import { TASK_TEXTS } from '../answers/taskTexts';
import type { Answer, Said } from '../assistantTypes';
import { chanceOf, formOf } from '../understanding/meaningOf';
import { itemIn, type Planned } from './tasks/addTasks';

/** Names what nothing was done with, each with a button that puts it on the list; a question stays last. */
export function namingLeft(left: string[], { language }: Said, answer?: Answer): string {
  const { leftOut, addLeftOut } = TASK_TEXTS[language];
  const named = say(leftOut, { what: left.join(', ') });
  const parts = answer?.metadata?.question ? [named, answer.text] : [answer?.text ?? '', named];
  // "Took all of them" may be medicine, and is nothing for a list.
  const isTaken = (what: string) =>
    formOf(what, language).deed > 0.5 && chanceOf(what, language, /^dose/) > LITTLE;
  const buttons = left.filter((what) => !isTaken(what)).map((what) => ({ label: say(addLeftOut, { what }) }));
  const text = parts.filter(Boolean).join('\n\n');
  return buttons[0] ? withButtons(text, buttons) : text;
}

/** "Took the whole pack" has twice as much, and "watered the plants" half of it. */
const LITTLE = 0.05;

/** What the button for something that was left out is to put on the list; its "tomorrow" is that of the message. */
export function leftOutTapped(said: Said): Planned | null {
  const { written, language, before, now } = said;
  const [asked] = before;
  const [lead = ''] = TASK_TEXTS[language].addLeftOut.split('{what}');
  const isTapped = written.startsWith(lead) && asked?.text.includes(`|${written}\n`);
  return isTapped ? itemIn(written.slice(lead.length), { ...said, now: asked?.at ?? now }) : null;
}
