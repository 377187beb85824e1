import type { Service } from '../../../../core/area';
import { taskActions, taskNews } from '../../../tasks/taskActions';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Ability } from '../../assistantTypes';
import { isCommonWord } from '../../understanding/commonWords';
import { matterOf } from '../../understanding/matterOf';
import { isAsked } from '../../understanding/reserves';
import { NOT } from '../../understanding/reserveWords';
import { asWord } from '../../understanding/words';
import { isNamed } from './matchTasks';
import { isIt, tasksBy } from './meantTasks';
import { taskAnswer } from './taskAnswer';

/** "I'm working on the essay" begins the task that it names, and neither ticks it off nor puts it on the list again. */
export function workingOn(service: Service): Ability {
  const { writer, readOne } = taskActions(service);
  return (said) => {
    const { text, language, push } = said;
    const left = text.replace(WORKING_ON, ' ');
    if (left === text || NOT.test(text) || isAsked(text, language)) return null;
    const telling = left.split(/\s+/).filter((word) => !isCommonWord(word.toLowerCase()));
    const name = matterOf(telling.join(' '), language);
    const named = !name || isIt(name) ? [] : tasksBy(name, said);
    const [task, ...others] = named.filter(({ title }) => isNamed(name, title));
    if (!task || others.length) return null;
    const changed = writer.update(task, { status: 'IN_PROGRESS' });
    push(...taskNews('updated', task.id));
    const undo = { changed: [{ id: task.id, was: { status: task.status } }] };
    return { ...taskAnswer(TASK_TEXTS[language].goAhead, readOne(changed), undo), isWhole: true };
  };
}

const WORKING_ON = asWord('workingOn');
