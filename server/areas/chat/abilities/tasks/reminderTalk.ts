import type { Service } from '../../../../core/area';
import { type TaskActions, taskActions } from '../../../tasks/taskActions';
import type { StoredTask } from '../../../tasks/taskStore';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Ability, Answer, Said } from '../../assistantTypes';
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
    if (!isOff && !task && !names.length) return { text: TASK_TEXTS[language].which };
    // "Don't remind me tomorrow but on Friday"
    if (!task || others.length || (time && !isThen(task, time, said))) return null;
    return isOff
      ? changeTask({ command: 'silence', isOff, isOnce: !!time }, [task], said, actions)
      : remindOf(task, said, actions);
  };
}

/** Tells when the reminder of a task comes; where it has none any more, it gets one again. */
export function remindOf(task: StoredTask, said: Said, actions: TaskActions): Answer {
  const at = remindersToCome(task, said);
  return at
    ? about(task, TASK_TEXTS[said.language].reminds, { at })
    : changeTask({ command: 'silence', isOff: false }, [task], said, actions);
}
