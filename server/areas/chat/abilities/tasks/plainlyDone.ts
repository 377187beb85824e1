import type { Service } from '../../../../core/area';
import { DAY_MS } from '../../../../core/wallClock';
import { taskActions } from '../../../tasks/taskActions';
import type { Ability, Answer, Said } from '../../assistantTypes';
import { isLikely } from '../../understanding/likely';
import { readTime } from '../../understanding/readTime';
import { hasReserve, isAsked } from '../../understanding/reserves';
import { hearTaskCommand } from '../../understanding/taskCommands';
import { changeTask } from './changeTask';
import { isNamed } from './matchTasks';
import type { Question } from './question';

/**
 * "Called mum" ticks off "Call mum" without a question, as it names all of it, where "the bike is sorted" may be said of
 * another one.
 */
export function plainlyDone(service: Service, ability: Ability): Ability {
  const actions = taskActions(service);
  return (said) => {
    const answer = ability(said);
    const question: Partial<Question> = Object(answer?.metadata?.question);
    if (question.command !== 'change' || question.change?.command !== 'finish') return answer;
    const [task, ...others] = said.openTasks().filter(({ id }) => question.ids?.includes(id));
    const isOne = task && !others.length && !answer?.metadata?.waiting && !answer?.earlier?.length;
    if (!isOne || !isNamed(task.title, said.text) || !isTold(said)) return answer;
    return changeTask(question.change, [task], said, actions) satisfies Answer;
  };
}

/** Whether somebody surely says that it is done, and leaves nothing of it out. */
const isTold = ({ text, language, now, zone }: Said): boolean =>
  // "The dentist on January 9 is done" may be another one.
  !(Number(readTime(text, language, now, zone)?.day) > now + DAY_MS) &&
  (isLikely(text, language, /^(?:task\.finish|habit\.done)$/) ||
    /^(?:finish|report)$/.test(`${hearTaskCommand(text, language)?.command}`)) &&
  !hasReserve(text, language) &&
  !isAsked(text, language);
