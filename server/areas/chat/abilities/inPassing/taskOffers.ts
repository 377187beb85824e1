import type { Service } from '../../../../core/area';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Answer, Said } from '../../assistantTypes';
import { PAID } from '../../understanding/billWords';
import type { Wish } from '../../understanding/examples/meanings';
import { shiftIn } from '../../understanding/hearShift';
import { matterOf } from '../../understanding/matterOf';
import { namesFor } from '../../understanding/meaningOf';
import { readTime } from '../../understanding/readTime';
import { NEWS, NO_REMINDER } from '../../understanding/tellingWords';
import { readNewTime } from '../../understanding/withHour';
import { thingsToDo } from '../tasks/addTasks';
import { askWhich } from '../tasks/changeTask';
import { spokenOf } from '../tasks/matchTasks';
import { isItKnown, openTasks, tasksBy } from '../tasks/meantTasks';
import type { Change } from '../tasks/question';
import { offerToAdd, offerToAddAll } from '../tasks/questions';
import type { Offers } from './offer';

/** What may be meant for the list, and what becomes of the things on it. */
export function taskOffers(service: Service): Offers<Extract<Wish, `task.${string}`>> {
  const findOpen = openTasks(service.db);

  const change = (wish: Wish, said: Said, change: Change): Answer | null => {
    const open = findOpen(said);
    const names = namesFor(wish, said.text, said.language);
    const named = spokenOf(names, said.text, open);
    // "Ten more minutes" is said of what was just spoken of.
    const isOfLast = isItKnown(said) && (!names.length || ('shift' in change && change.shift));
    const meant = named.length || !isOfLast ? named : tasksBy('it', said, open);
    return meant.length ? askWhich(change, meant, said) : null;
  };

  return {
    'task.add': (said) => {
      if (NO_REMINDER.test(said.text) || NEWS.test(said.text)) return null;
      const time = timeIn(said);
      const [name = '', ...others] = thingsToDo(time?.rest ?? said.text, said);
      if (others.length) return offerToAddAll([name, ...others], said);
      const matter = matterOf(name, said.language);
      const isOver = time && !time.isOpen && time.at < said.now;
      return !matter || isOver ? null : offerToAdd(matter, said, time);
    },
    'task.finish': (said) => {
      // Bills come again, so there is nothing to tick off.
      const praise = PAID.test(said.text) ? { text: TASK_TEXTS[said.language].finishedUnlisted } : null;
      return change('task.finish', said, { command: 'finish' }) ?? praise;
    },
    'task.remove': (said) => change('task.remove', said, { command: 'remove' }),
    'task.move': (said) => {
      const { shift } = shiftIn(said.text, said.language, true) ?? {};
      return change('task.move', said, { command: 'move', time: timeIn(said, readNewTime), shift });
    },
  };
}

const timeIn = ({ text, language, now, zone }: Said, read = readTime) => read(text, language, now, zone);
