import type { Service } from '../../../../core/area';
import { taskActions } from '../../../tasks/taskActions';
import { DOSE_TEXTS } from '../../answers/doseTexts';
import { say } from '../../answers/say';
import type { Ability } from '../../assistantTypes';
import { readTime } from '../../understanding/readTime';
import { hearTaskCommand, isReminder } from '../../understanding/taskCommands';
import { asWhole } from '../../understanding/words';
import { addTasks } from '../tasks/addTasks';
import { spokenMedicine } from './spokenMedicine';

/** "Remind me to take it every morning", where "it" is the medicine that was just spoken of. */
export function remindOfMedicine(service: Service): Ability {
  const actions = taskActions(service);
  return (said) => {
    const { text, language, now, zone } = said;
    const { command, what = '' } = isReminder(text) ? (hearTaskCommand(text, language) ?? {}) : {};
    const time = command === 'add' && readTime(what, language, now, zone);
    if (!time || time.isOpen || time.before || !TAKE_IT.test(time.rest.trim())) return null;
    const medicine = spokenMedicine(said);
    if (!medicine) return null;
    const title = say(DOSE_TEXTS[language].toTake, { name: medicine.name });
    return { ...addTasks([title], time, said, actions), isAnswer: true };
  };
}

const TAKE_IT = asWhole('takeIt');
