import type { Service } from '../../../core/area';
import { taskActions } from '../../tasks/taskActions';
import { say, withButtons } from '../answers/say';
import { TASK_TEXTS } from '../answers/taskTexts';
import type { Ability, Answer, Said } from '../assistantTypes';
import { chanceOf, formOf } from '../understanding/meaningOf';
import { addTasks, itemIn } from './tasks/addTasks';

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

/** The button for something that was left out puts it on the list; its "tomorrow" is that of the message. */
export function leftOutTapped(service: Service): Ability {
  const actions = taskActions(service);
  return (said) => {
    const { written, language, before, now } = said;
    const [asked] = before;
    const [lead = ''] = TASK_TEXTS[language].addLeftOut.split('{what}');
    if (!written.startsWith(lead) || !asked?.text.includes(`|${written}\n`)) return null;
    const item = itemIn(written.slice(lead.length), { ...said, now: asked.at ?? now });
    return addTasks([item], item.time, said, actions);
  };
}
