import type { Service } from '../../../core/area';
import { type TaskDesk, taskDesk } from '../../tasks/taskDesk';
import { SELECT_TASKS, type StoredTask } from '../../tasks/taskStore';
import { say } from '../answers/say';
import { TASK_TEXTS } from '../answers/taskTexts';
import type { Ability, Answer, Said } from '../assistantTypes';
import { matterOf, plainVerb } from '../understanding/matterOf';
import { priorityIn } from '../understanding/priorityIn';
import { readTime, type SpokenTime } from '../understanding/readTime';
import { type Heard, hearTaskCommand, type TaskCommand } from '../understanding/taskCommands';
import { wishesOf } from '../understanding/wishesOf';
import { addTasks, isAppointment, isPlainList, partsOf } from './tasks/addTasks';
import { type Change, changeTask } from './tasks/changeTask';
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
    const question = asked.before[0]?.metadata.question as Question | undefined;
    const answered = question && hearAnswer(question, asked, open, desk);
    if (answered) return answered;

    const { text, now, zone, isAlone = true } = asked;
    const corrected = correct(asked, open, desk);
    if (corrected) return corrected;
    if (isPlainList(text, wishesOf(text, asked.language))) return addTasks(partsOf(text), null, asked, desk);
    const heard = hearTaskCommand(text, asked.language) ?? (asked.isListed ? asItem(asked) : null);
    if (!heard) {
      const time = readTime(text, asked.language, now, zone);
      return time && isAppointment(text, time) && !CORRECTION.test(time.rest)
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
    // "Cancel" is an answer to a question, and not about what was done before.
    if (command === 'undo') return question ? { text: TASK_TEXTS[language].declined } : undo(said, desk);
    if (command === 'suggest') return suggestTask(open, [], said);
    const time = readTime(what, language, now, zone);
    const matter = matterOf(time ? time.rest : what, language);
    if (command === 'add' && !matter) {
      // "Remind me at 7" is about what was spoken of last.
      const [last] = tasksBy('', said, open);
      return time && last ? changeTask({ command: 'move', time }, [last], said, desk) : null;
    }
    if (command === 'add') {
      const known = open.find(({ title }) => title.toLowerCase() === matter.toLowerCase());
      if (!known || partsOf(matter).length > 1) return addTasks(partsOf(matter), time, said, desk);
      return time ? changeTask({ command: 'move', time }, [known], said, desk) : listed(known, said);
    }
    if (command === 'mention') {
      const plain = language === 'ja' ? plainVerb(matter) : matter;
      return time || !isAlone ? addTasks([plain], time, said, desk) : offerToAdd(plain, said);
    }

    const named = mentioned(said, open);
    const meant = named.length ? named : tasksBy(matter, said, open);
    if (command === 'report') return meant[0] && meant.length === 1 ? offerToTick(meant[0], said) : null;
    const last = asked.before[0]?.metadata;
    if (isIt(matter) && !named.length && !last?.taskId && !last?.batchTasksResults) {
      // Somebody glad about something else would wonder at a ticked task.
      if (command === 'finish') return meant[0] ? offerToTick(meant[0], said) : null;
      if (heard.isVague) return null;
    }
    if (command === 'check' && meant[0]) {
      const { added, stillOpen } = TASK_TEXTS[language];
      const isAboutList = /^(?:did|have) you|^hast du/i.test(heard.words);
      const text = say((isAboutList && added[0]) || stillOpen, { title: meant[0].title });
      return { text, metadata: { taskId: String(meant[0].id) }, tools: [SEARCH] };
    }
    const change = changeBy(heard, time, said);
    if (meant.length > 0) return changeTask(change, meant, said, desk);
    const [done] = isAll(matter) ? [] : tasksBy(matter, said, findDone.all(asked.userId));
    if (done && (command === 'finish' || command === 'check')) {
      const text = say(TASK_TEXTS[language].alreadyDone, { title: done.title });
      return { text, metadata: { taskId: String(done.id) }, tools: [SEARCH] };
    }
    if (command === 'check') return null;
    if (done && !heard.isVague) return changeTask(change, [done], said, desk);
    return heard.isVague || isIt(matter) || NOBODY.test(matter) ? null : unknown(command, matter, said);
  };
}

/** Twice on the list is once too often. */
const listed = ({ id, title }: StoredTask, { language }: Said): Answer => ({
  text: say(TASK_TEXTS[language].added[0] ?? '', { title }),
  metadata: { taskId: String(id) },
  tools: [SEARCH],
});

/** One of several things to do needs no word for it. */
const asItem = ({ text, language }: Said): Heard => ({
  command: 'add',
  language,
  what: text,
  title: '',
  isVague: false,
  words: text,
});

function changeBy({ command, title, words }: Heard, time: SpokenTime | null, said: Said): Change {
  if (command === 'rank') return { command, priority: priorityIn(words) };
  if (command !== 'rename')
    return command === 'move' ? { command, time } : { command: command === 'remove' ? command : 'finish' };
  // "Change the dentist to friday"
  const newTime = readTime(title, said.language, said.now, said.zone);
  return newTime && !newTime.rest
    ? { command: 'move', time: newTime }
    : { command, title: matterOf(title, said.language) };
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
  /^(?:(?:actually|no|oh|sorry|wait|make|it|that|rather|better|then|i mean|doch|nein|mejor|perdón|mieux|plut[oô]t|non|pardon|en fait|meglio|anzi|scusa|thôi|아니|그냥|ach|lieber|besser|eher|mach|das|es|draus|ich meine|やっぱり|いや|ごめん|にして|して|で|お願い|还是|還是|不对|不對|改成|改到|吧)[\s,.!、，。]*)+$/i;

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
