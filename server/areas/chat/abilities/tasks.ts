import type { Service } from '../../../core/area';
import { type TaskDesk, taskDesk } from '../../tasks/taskDesk';
import { SELECT_TASKS, type StoredTask } from '../../tasks/taskStore';
import { say } from '../answers/say';
import { TASK_TEXTS } from '../answers/taskTexts';
import type { Ability, Answer, Said } from '../assistantTypes';
import { matterOf, plainVerb } from '../understanding/matterOf';
import { priorityIn } from '../understanding/priorityIn';
import { readShift, type SpokenShift } from '../understanding/readShift';
import { readTime, type SpokenTime } from '../understanding/readTime';
import { type Heard, hearTaskCommand, type TaskCommand } from '../understanding/taskCommands';
import { wishesOf } from '../understanding/wishesOf';
import { askedBy } from './areaMemory';
import { addTasks, isAppointment, isPlainList, partsOf } from './tasks/addTasks';
import { type Change, changeTask } from './tasks/changeTask';
import { about, checkTask } from './tasks/checkTask';
import { isAll, isIt, mentioned, openTasks, tasksBy } from './tasks/meantTasks';
import { hearAnswer, offerToAdd, offerToTick, type Question, suggestTask } from './tasks/questions';
import { taskReviewer } from './tasks/reviewTasks';
import { SEARCH } from './tasks/taskAnswer';
import { taskTeller } from './tasks/tellTasks';
import { undo } from './tasks/undo';

/** Adds, lists, ticks, changes and deletes tasks by the user's words. */
export function taskAbility(service: Service): Ability {
  const desk = taskDesk(service);
  const tell = taskTeller(service);
  const review = taskReviewer(service);
  const findOpen = openTasks(service.db);
  const findDone = service.db.prepare<[string], StoredTask>(`
    ${SELECT_TASKS} WHERE user_id = ? AND NOT is_template AND status = 'COMPLETED'
    ORDER BY completed_at DESC LIMIT 50`);

  return (asked) => {
    const open = findOpen(asked.userId);
    const question = askedBy<Question>('tasks', asked);
    const answered = question && hearAnswer(question, asked, open, desk);
    if (answered) return answered;

    const { text, now, zone, isAlone = true } = asked;
    const corrected = correct(asked, open, desk);
    if (corrected) return corrected;
    if (isPlainList(text, wishesOf(text, asked.language), asked.language))
      return addTasks(partsOf(text), null, asked, desk);
    const heard = hearTaskCommand(text, asked.language) ?? (asked.isListed ? asItem(asked) : null);
    if (!heard) {
      const time = readTime(text, asked.language, now, zone);
      return time && isAppointment(text, time) && !CORRECTION.test(time.rest)
        ? addTasks([matterOf(time.rest, asked.language)], time, asked, desk)
        : null;
    }
    const { command, language } = heard;
    const said = { ...asked, language };
    if (command === 'list') {
      return tell(
        said,
        open.filter(({ parentId }) => parentId === null),
      );
    }
    if (command === 'review') return review(said);
    // "Cancel" is an answer to a question, and not about what was done before.
    if (command === 'undo') return question ? { text: TASK_TEXTS[language].declined } : undo(said, desk);
    if (command === 'suggest') return suggestTask(open, [], said);

    const shift = readShift(heard.what);
    const time = shift ? null : readTime(heard.what, language, now, zone);
    const matter = matterOf((shift ?? time)?.rest ?? heard.what, language);
    if (command === 'add') return add(matter, time, said, open);
    if (command === 'mention') {
      const plain = language === 'ja' ? plainVerb(matter) : matter;
      return time || !isAlone ? addTasks([plain], time, said, desk) : offerToAdd(plain, said);
    }
    const done = findDone.all(asked.userId);
    if (command === 'check') return checkTask(matter, said, open, done) ?? unknown(command, matter, said);
    return change({ ...heard, what: matter }, { time, shift }, said, open, done);
  };

  function add(matter: string, time: SpokenTime | null, said: Said, open: StoredTask[]): Answer | null {
    // "Remind me at 7" is about what was spoken of last.
    const [known] = matter
      ? open.filter(({ title }) => title.toLowerCase() === matter.toLowerCase())
      : tasksBy('', said, open);
    if (!known) return matter ? addTasks(partsOf(matter), time, said, desk) : null;
    if (time) return changeTask({ command: 'move', time }, [known], said, desk);
    // Twice on the list is once too often.
    return matter ? about(known, TASK_TEXTS[said.language].added[0]) : null;
  }

  function change(
    heard: Heard,
    when: When,
    said: Said,
    open: StoredTask[],
    done: StoredTask[],
  ): Answer | null {
    const { command, what: matter, isVague } = heard;
    const named = mentioned(said, open);
    const meant = named.length ? named : tasksBy(matter, said, open);
    if (command === 'report') return meant[0] && meant.length === 1 ? offerToTick(meant[0], said) : null;
    const last = said.before[0]?.metadata;
    if (isIt(matter) && !named.length && !last?.taskId && !last?.batchTasksResults) {
      // Somebody glad about something else would wonder at a ticked task.
      if (command === 'finish') return meant[0] ? offerToTick(meant[0], said) : null;
      if (isVague) return null;
    }
    if (meant.length > 0) return changeTask(changeBy(heard, when, said, meant[0]), meant, said, desk);
    const [ticked] = isAll(matter) ? [] : tasksBy(matter, said, done);
    if (ticked && command === 'finish') return about(ticked, TASK_TEXTS[said.language].alreadyDone);
    if (ticked && !isVague) return changeTask(changeBy(heard, when, said, ticked), [ticked], said, desk);
    return isVague || isIt(matter) || NOBODY.test(matter) ? null : unknown(command, matter, said);
  }
}

interface When {
  time: SpokenTime | null;
  shift: SpokenShift | null;
}

/** One of several things to do needs no word for it. */
const asItem = ({ text, language }: Said): Heard => ({
  command: 'add',
  language,
  what: text,
  title: '',
  isVague: false,
  words: text,
});

function changeBy(heard: Heard, { time, shift }: When, said: Said, task?: StoredTask): Change {
  const { command, title, words } = heard;
  const { language, now, zone } = said;
  if (command === 'rank') return { command, priority: priorityIn(words) };
  if (command === 'remove') return { command };
  if (command === 'move') {
    const later =
      shift && task?.dueAt ? ({ at: task.dueAt + shift.ms, names: 'both', rest: '' } as const) : null;
    return { command, time: later ?? time };
  }
  if (command !== 'rename') return { command: 'finish' };
  // "Change the dentist to friday"
  const newTime = readTime(title, language, now, zone);
  const isTime = newTime && !newTime.rest;
  return isTime ? { command: 'move', time: newTime } : { command, title: matterOf(title, language) };
}

/** "Actually tomorrow", after a task was added or moved, is a new time for it. */
function correct(said: Said, open: StoredTask[], desk: TaskDesk): Answer | null {
  const { text, language, now, zone, before } = said;
  const task = open.find(({ id }) => String(id) === String(before[0]?.metadata.taskId));
  const time = task && readTime(text, language, now, zone);
  const isMeant =
    time && (CORRECTION.test(time.rest) || (!time.rest && (!task.dueAt || time.names === 'clock')));
  return isMeant ? changeTask({ command: 'move', time }, [task], said, desk) : null;
}

const CORRECTION =
  /^(?:(?:actually|no|oh|sorry|wait|make|it|that|rather|better|then|i mean|doch|nein|mejor|perdón|mieux|plut[oô]t|non|pardon|en fait|meglio|anzi|scusa|thôi|아니|그냥|ach|lieber|besser|eher|mach|das|es|draus|ich meine|やっぱり|いや|ごめん|にして|して|で|お願い|还是|還是|不对|不對|改成|改到|好了|吧)[\s,.!、，。]*)+$/i;

/** "Ich bin fertig" and "I did nothing" tell of somebody, not of a task. */
const NOBODY =
  /^(?:i|i'm|i am|we|ich|ich bin|bin|wir|wir sind|so|nothing.*|nichts.*|gar nichts.*|my best|我|我们|私|何も.*)$/i;

/** A thing done that no list knows is a thing done. */
function unknown(command: TaskCommand, title: string, { language }: Said): Answer | null {
  const texts = TASK_TEXTS[language];
  // Without spaces much sounds like a question about one's things.
  if (!title || (command === 'check' && !/\p{Script=Latin}/u.test(title))) return null;
  const text = command === 'finish' ? texts.finishedUnlisted : say(texts.notFound, { title });
  return { text, tools: [SEARCH] };
}
