import type { Service } from '../../../../core/area';
import { taskActions } from '../../../tasks/taskActions';
import type { Ability } from '../../assistantTypes';
import { matterOf } from '../../understanding/matterOf';
import { hearTaskCommand } from '../../understanding/taskCommands';
import { BOUGHT } from '../../understanding/taskWords';
import { askWhich, changeTask } from './changeTask';
import { boughtThing, isSameTitle } from './matchTasks';
import { isIt, openTasks, tasksBy } from './meantTasks';

/** "I bought milk" is about the open task of that name, before any other area hears it. */
export function reportedTask(service: Service): Ability {
  const actions = taskActions(service);
  const findOpen = openTasks(service.db);

  return (said) => {
    const heard = hearTaskCommand(said.text, said.language);
    if (heard?.command !== 'report') return null;
    const matter = matterOf(heard.what, heard.language);
    const [task, ...others] = isIt(matter) ? [] : tasksBy(matter, said, findOpen(said));
    if (!task || others.length > 0) return null;
    const title = BOUGHT.test(said.text) ? boughtThing(task.title) : task.title;
    return isSameTitle(matter, title)
      ? changeTask({ command: 'finish' }, [task], said, actions)
      : askWhich({ command: 'finish' }, [task], said);
  };
}
