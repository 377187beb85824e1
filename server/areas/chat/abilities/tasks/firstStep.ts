import { breakDown } from '../../../tasks/breakdown/breakDown';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Ability } from '../../assistantTypes';
import { namesFor } from '../../understanding/meaningOf';
import { asWord } from '../../understanding/words';
import { spokenOf } from './matchTasks';
import { isIt } from './meantTasks';
import { suggestTask } from './suggestTask';
import { about } from './taskAnswer';

/** "I can't face the tax form": whoever can't begin gets one small step, whether or not the thing is on their list. */
export const firstStep: Ability = (said) => {
  const { text, language } = said;
  if (!CANT_BEGIN.test(text)) return null;
  const texts = TASK_TEXTS[language];
  const names = namesFor('task.add', text.replace(CANT_BEGIN, ' '), language).filter((name) => !isIt(name));
  const [task] = spokenOf(names, text, said.openTasks());
  if (!task && !names.length) return suggestTask(said, [], texts.oneIsEnough);
  const { steps } = breakDown(task?.title ?? text, 'atomic', language, task?.description);
  const step = `${texts.oneIsEnough} ${say(`${texts.suggest[0]}`, { title: `${steps[0]}` })}`;
  return task ? about(task, step) : { text: step };
};

const CANT_BEGIN = asWord('cantBegin');
