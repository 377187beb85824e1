import type { Service } from '../../../../core/area';
import { taskActions } from '../../../tasks/taskActions';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Ability } from '../../assistantTypes';
import { namesFor } from '../../understanding/meaningOf';
import { readTime } from '../../understanding/readTime';
import { NO_REMINDER, WILL_REMIND } from '../../understanding/tellingWords';
import { changeTask, remindersToCome } from './changeTask';
import { matchTitles } from './matchTasks';
import { isIt, isItKnown, openTasks, tasksBy } from './meantTasks';
import { isThen } from './reminderFor';
import { about } from './tellTasks';

/** "Will you remind me?" tells when, and "don't remind me of the dentist" takes away the reminder alone. */
export function reminderTalk(service: Service): Ability {
  const actions = taskActions(service);
  const findOpen = openTasks(service.db);

  return (said) => {
    const { written, language, now, zone } = said;
    // Where short words are spelled out, "will you" may have become "please".
    const text = WILL_REMIND.test(written) ? written : said.text;
    const isOff = NO_REMINDER.test(text);
    if (!isOff && !WILL_REMIND.test(text)) return null;
    const open = findOpen(said);
    const rest = text.replace(isOff ? NO_REMINDER : WILL_REMIND, '');
    const names = namesFor('task.add', text, language).filter((name) => rest.includes(name) && !isIt(name));
    const named = names.flatMap((name) => matchTitles(name, open));
    const [task, ...others] = names.length || !isItKnown(said) ? named : tasksBy('it', said, open);
    const time = readTime(text, language, now, zone);
    // "Don't remind me tomorrow but on Friday"
    if (!task || others.length || (time && !isThen(task, time, said))) return null;
    const at = isOff ? '' : remindersToCome(task, said);
    return at
      ? about(task, say(TASK_TEXTS[language].reminds, { title: task.title, at }))
      : changeTask({ command: 'silence', isOff }, [task], said, actions);
  };
}
