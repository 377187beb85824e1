import { toWall } from '../../../../core/wallClock';
import type { TaskDesk } from '../../../tasks/taskDesk';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Answer, Said } from '../../assistantTypes';
import type { SpokenTime } from '../../understanding/readTime';
import { addTasks } from './addTasks';
import type { Question } from './questions';

/** Notes when somebody wants to get up. That wakes nobody, so it says so. */
export function wakeUp(time: SpokenTime | null, said: Said, desk: TaskDesk): Answer {
  const { wakeUp: title, askWhen, noAlarm } = TASK_TEXTS[said.language];
  if (!time) {
    const question: Question = { command: 'add', what: title };
    return { text: `${say(askWhen, { title })} ${noAlarm}`, metadata: { question } };
  }
  const answer = addTasks([title], inTheMorning(time, said), said, desk);
  return { ...answer, text: `${answer.text} ${noAlarm}` };
}

/** Half past six is an evening's time, but not for getting up. */
function inTheMorning(time: SpokenTime, { text, now, zone }: Said): SpokenTime {
  const isEvening = (toWall(time.at, zone) % DAY_MS) * 2 >= DAY_MS;
  if (time.names !== 'clock' || !isEvening || AFTERNOON.test(text)) return time;
  const at = time.at - DAY_MS / 2;
  return { ...time, at: at > now ? at : at + DAY_MS };
}

const DAY_MS = 86_400_000;
const AFTERNOON =
  /p\.?m|noon|evening|tonight|mittag|abend|soir|midi|tarde|noche|mediod|pomeriggio|sera|chiều|tối|trưa|下午|午後|晚|夜|昼|中午|오후|저녁|밤|(?<!\d)(?:1[2-9]|2\d)(?!\d)/i;
