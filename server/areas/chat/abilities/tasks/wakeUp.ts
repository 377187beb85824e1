import type { TaskActions } from '../../../tasks/taskActions';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Answer, Said } from '../../assistantTypes';
import type { SpokenTime } from '../../understanding/readTime';
import { addTasks } from './addTasks';
import type { Question } from './question';

/** Notes when somebody wants to get up. That wakes nobody, so it says so. */
export function wakeUp(time: SpokenTime | null, said: Said, actions: TaskActions): Answer {
  const { wakeUp: title, askWhen, noAlarm } = TASK_TEXTS[said.language];
  if (!time || time.isOpen) {
    const question: Question = { command: 'add', what: [title] };
    return { text: `${say(askWhen, { title })} ${noAlarm}`, metadata: { question } };
  }
  const answer = addTasks([title], time, said, actions);
  return { ...answer, text: `${answer.text} ${noAlarm}` };
}
