import { say, withButtons } from '../answers/say';
import { TASK_TEXTS } from '../answers/taskTexts';
import type { Answer, Said } from '../assistantTypes';
import { itemIn, type Planned } from './tasks/addTasks';

/** Names what nothing was done with, each with a button that puts it on the list; a question stays last. */
export function namingLeft(left: string[], { language }: Said, answer?: Answer): string {
  const { leftOut, addLeftOut } = TASK_TEXTS[language];
  const named = say(leftOut, { what: left.join(', ') });
  const parts = answer?.metadata?.question ? [named, answer.text] : [answer?.text ?? '', named];
  const buttons = left.map((what) => ({ label: say(addLeftOut, { what }) }));
  return withButtons(parts.filter(Boolean).join('\n\n'), buttons);
}

/** What the button for something that was left out is to put on the list; its "tomorrow" is that of the message. */
export function leftOutTapped(said: Said): Planned | null {
  const { written, language, before, now } = said;
  const [asked] = before;
  const [lead = ''] = TASK_TEXTS[language].addLeftOut.split('{what}');
  const isTapped = written.startsWith(lead) && asked?.text.includes(`|${written}\n`);
  return isTapped ? itemIn(written.slice(lead.length), { ...said, now: asked?.at ?? now }) : null;
}
