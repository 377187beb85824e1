import type { Service } from '../../../../core/area';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Ability, Said } from '../../assistantTypes';
import { ANY_MEDICINE } from '../../understanding/doseWords';
import { matterOf } from '../../understanding/matterOf';
import { chanceOf } from '../../understanding/meaningOf';
import { readTime } from '../../understanding/readTime';
import { PAUSE } from '../../understanding/sentence';
import { isReminder } from '../../understanding/taskCommands';
import { IS_LISTED, NOT_NEEDED } from '../../understanding/taskWords';
import { titleOf } from '../../understanding/titleOf';
import { askWhich } from './changeTask';
import { isIt, openTasks, tasksBy } from './meantTasks';
import { SEARCH } from './taskAnswer';
import { alreadyThere } from './tellTasks';

/** "Is milk on my list?", and "no need to call mom", which is nothing new to do. */
export function ofOneTask(service: Service): Ability {
  const findOpen = openTasks(service.db);

  return (said) => {
    const { text, language } = said;
    const { unnamed, leftAlone } = TASK_TEXTS[language];
    const listed = namedBy(IS_LISTED, said);
    const matter = listed || namedBy(NOT_NEEDED, said);
    if (!matter || isReminder(text) || ANY_MEDICINE.test(text)) return null;
    const tasks = tasksBy(matter, said, findOpen(said));
    const [task] = tasks;
    if (task) return listed ? alreadyThere(task, said) : askWhich({ command: 'remove' }, tasks, said);
    if (listed)
      return isIt(matter) ? null : { text: say(unnamed, { title: titleOf(matter, said) }), tools: [SEARCH] };
    // "No need to worry"
    return [matter, text].some((words) => chanceOf(words, language, /^task\.add/) > 0.3)
      ? { text: leftAlone }
      : null;
  };
}

function namedBy(patterns: RegExp[], { text, language }: Said): string {
  const words = text.replaceAll('’', "'").replace(/^[¿\s]+|[\s.!?。？！]+$/g, '');
  // "No need to call mom. But buy milk"
  if (PAUSE.test(words)) return '';
  const [, ...parts] = patterns.map((pattern) => pattern.exec(words)).find(Boolean) ?? [];
  const what = parts.filter(Boolean).join(/\p{Script=Latin}/u.test(words) ? ' ' : '');
  return matterOf(readTime(what, language)?.rest ?? what, language);
}
