import type { Service } from '../../../core/area';
import { type TaskDesk, taskDesk } from '../../tasks/taskDesk';
import { SELECT_TASKS, type StoredTask } from '../../tasks/taskStore';
import { say } from '../answers/say';
import { TASK_TEXTS } from '../answers/taskTexts';
import type { Ability, Answer, Said } from '../assistantTypes';
import { matterOf, plainVerb } from '../understanding/matterOf';
import { readTime } from '../understanding/readTime';
import { hearTaskCommand, type TaskCommand } from '../understanding/taskCommands';
import { wishesOf } from '../understanding/wishesOf';
import { addTasks, isAppointment, isPlainList, partsOf } from './tasks/addTasks';
import { changeTask } from './tasks/changeTask';
import { taskReviewer, undo } from './tasks/lookBack';
import { matchTasks } from './tasks/matchTasks';
import { hearAnswer, offerToAdd, offerToTick, type Question, suggestTask } from './tasks/questions';
import { SEARCH } from './tasks/taskAnswer';
import { taskTeller } from './tasks/tellTasks';

/** Adds, lists, ticks, moves and deletes tasks by the user's words. */
export function taskAbility(service: Service): Ability {
  const desk = taskDesk(service);
  const tell = taskTeller(service);
  const review = taskReviewer(service);
  const findOpen = service.db.prepare<[string], StoredTask>(`
    ${SELECT_TASKS} WHERE user_id = ? AND NOT is_template AND status IN ('PENDING', 'IN_PROGRESS')
    ORDER BY parent_id IS NOT NULL, due_at IS NULL, due_at, id`);

  return (asked) => {
    const open = findOpen.all(asked.userId);
    const question = asked.before[0]?.metadata.question as Question | undefined;
    const answered = question && hearAnswer(question, asked, open, desk);
    if (answered) return answered;

    const { text, now, zone, isAlone = true } = asked;
    const corrected = correct(asked, open, desk);
    if (corrected) return corrected;
    if (isPlainList(text, wishesOf(text, asked.language))) return addTasks(partsOf(text), null, asked, desk);
    const heard = hearTaskCommand(text, asked.language);
    if (!heard) {
      const time = readTime(text, asked.language, now, zone);
      return time && isAppointment(text, time)
        ? addTasks([matterOf(time.rest, asked.language)], time, asked, desk)
        : null;
    }
    const { command, language, what } = heard;
    const said = { ...asked, language };
    if (command === 'list')
      return tell(
        said,
        open.filter(({ parentId }) => parentId === null),
      );
    if (command === 'review') return review(said);
    if (command === 'undo') return undo(said, desk);
    if (command === 'suggest') return suggestTask(open, [], said);
    const time = readTime(what, language, now, zone);
    const matter = matterOf(time ? time.rest : what, language);
    if (command === 'add') return matter ? addTasks(partsOf(matter), time, said, desk) : null;
    if (command === 'mention') {
      const plain = language === 'ja' ? plainVerb(matter) : matter;
      return time || !isAlone ? addTasks([plain], time, said, desk) : offerToAdd(plain, said);
    }

    const named = mentioned(said, open);
    const meant = named.length ? named : tasksBy(matter, said, open);
    if (command === 'report') return meant[0] && meant.length === 1 ? offerToTick(meant[0], said) : null;
    // Somebody glad about something else would wonder at a ticked task.
    const isGuess = IT.test(matter) && !named.length && asked.before[0]?.metadata.taskId === undefined;
    if (command === 'finish' && isGuess) return meant[0] ? offerToTick(meant[0], said) : null;
    if (meant.length > 0) return changeTask(command, meant, time, said, desk);
    return IT.test(matter) || NOBODY.test(matter) ? null : unknown(command, matter, said);
  };
}

function tasksBy(matter: string, said: Said, open: StoredTask[]): StoredTask[] {
  if (IT.test(matter)) return lastMentioned(said, open);
  return ALL.test(matter) ? open.filter(({ parentId }) => parentId === null) : matchTasks(matter, open);
}

/** "Actually tomorrow", after a task was added or moved, is a new time for it. */
function correct(said: Said, open: StoredTask[], desk: TaskDesk): Answer | null {
  const { text, language, now, zone, before } = said;
  const task = open.find(({ id }) => String(id) === String(before[0]?.metadata.taskId));
  const time = task && readTime(text, language, now, zone);
  const isMeant =
    time && (CORRECTION.test(time.rest) || (!time.rest && (!task.dueAt || time.names === 'clock')));
  return isMeant ? changeTask('move', [task], time, said, desk) : null;
}

const CORRECTION =
  /^(?:(?:actually|no|oh|sorry|wait|make|it|that|rather|better|then|i mean|doch|nein|ach|lieber|besser|eher|mach|das|es|draus|ich meine|やっぱり|いや|ごめん|にして|して|で|お願い|还是|還是|不对|不對|改成|改到|吧)[\s,.!、，。]*)+$/i;

/** Nobody loses a whole list by a word: they are asked which one they mean. */
const ALL =
  /^(?:all|everything|all (?:my |the )?(?:tasks|of (?:it|them))|alles|alle(?: aufgaben)?|全部|全て|すべて|所有|所有任务|所有任務)$/i;
const IT =
  /^(?:it|that|this|them|that one|es|das|die|den|ihn|sie|それ|これ|它|这个|這個|那个|那個|ça|lo|eso|questo|)$/i;
/** "Ich bin fertig" and "I did nothing" tell of somebody, not of a task. */
const NOBODY =
  /^(?:i|i'm|i am|we|ich|ich bin|bin|wir|wir sind|so|nothing.*|nichts.*|gar nichts.*|my best|我|我们|私|何も.*)$/i;

/** A thing done that no list knows is a thing done. */
function unknown(command: TaskCommand, title: string, { language }: Said): Answer | null {
  const texts = TASK_TEXTS[language];
  if (!title) return null;
  const text = command === 'finish' ? texts.finishedUnlisted : say(texts.notFound, { title });
  return { text, tools: [SEARCH] };
}

/** Tasks that were picked from the list while writing. */
const mentioned = ({ request }: Said, open: StoredTask[]) =>
  open.filter(({ id }) => request.taskMentions?.some((mention) => mention.id === String(id)));

/** "It" is the task of the quoted message, of the conversation, or the last one that was spoken of. */
function lastMentioned({ before, request }: Said, open: StoredTask[]): StoredTask[] {
  const quoted = before.find(({ id }) => id === request.quotedMessage?.messageId);
  const last = before.find(({ metadata }) => metadata.taskId);
  const id = quoted?.metadata.taskId ?? request.linkedTaskContext?.taskId ?? last?.metadata.taskId;
  return open.filter((task) => String(task.id) === String(id));
}
