import type { Service } from '../../../core/area';
import { fromWall, toWall } from '../../../core/wallClock';
import { type TaskDesk, taskDesk, taskNews } from '../../tasks/taskDesk';
import { SELECT_TASKS, type StoredTask } from '../../tasks/taskStore';
import { pick, quickReplies, say } from '../answers/say';
import { TASK_TEXTS } from '../answers/taskTexts';
import { dayText, whenText } from '../answers/timeTexts';
import type { Ability, Answer, Said } from '../assistantTypes';
import { matterOf, plainVerb } from '../understanding/matterOf';
import { readTime, type SpokenTime } from '../understanding/readTime';
import { hearTaskCommand, type TaskCommand } from '../understanding/taskCommands';
import { topicOf } from '../understanding/topicOf';
import { yesOrNo } from '../understanding/yesOrNo';
import { matchTasks } from './tasks/matchTasks';
import { SAVE, SEARCH, taskAnswer } from './tasks/taskAnswer';
import { taskTeller } from './tasks/tellTasks';

const DAY_MS = 86_400_000;

/** What the assistant has asked back; it stands on its message, and the next words are the answer. */
interface Question {
  /** "unload": to write down everything that is in one's head. */
  command: TaskCommand | 'unload';
  /** The tasks that may be meant. */
  ids?: number[];
  what?: string;
  at?: number | null;
}

/** Adds, lists, ticks, moves and deletes tasks by the user's words. */
export function taskAbility(service: Service): Ability {
  const desk = taskDesk(service);
  const tell = taskTeller(service);
  const findOpen = service.db.prepare<[string], StoredTask>(`
    ${SELECT_TASKS} WHERE user_id = ? AND NOT is_template AND status IN ('PENDING', 'IN_PROGRESS')
    ORDER BY parent_id IS NOT NULL, due_at IS NULL, due_at, id`);

  return (asked) => {
    const open = findOpen.all(asked.userId);
    const question = asked.before[0]?.metadata.question as Question | undefined;
    const answered = question && answerTo(question, asked, open, desk);
    if (answered) return answered;

    const { text, now, zone } = asked;
    const heard = hearTaskCommand(text, asked.language);
    if (!heard) {
      const time = readTime(text, asked.language, now, zone);
      return time && isAppointment(text, time) ? add([time.rest], time, asked, desk) : null;
    }
    const { command, language, what } = heard;
    const said = { ...asked, language };
    const tasks = open.filter(({ parentId }) => parentId === null);
    if (command === 'list') return tell(said, tasks);
    if (command === 'suggest') return suggest(tasks, [], said);
    const time = readTime(what, language, now, zone);
    const matter = matterOf(time ? time.rest : what, language);
    if (command === 'add') return matter ? add(partsOf(matter), time, said, desk) : null;
    if (command === 'mention') {
      const plain = language === 'ja' ? plainVerb(matter) : matter;
      return time ? add([plain], time, said, desk) : offer(plain, said);
    }

    const meant = IT.test(matter) ? lastMentioned(said, open) : matchTasks(matter, open);
    if (command === 'report') return meant.length === 1 ? askFinish(meant, said) : null;
    if (meant.length > 0) return act(command, meant, time, said, desk);
    return IT.test(matter) || NOBODY.test(matter) ? null : unknown(command, matter, said);
  };
}

const IT =
  /^(?:it|that|this|them|that one|es|das|die|den|ihn|sie|それ|これ|它|这个|這個|那个|那個|ça|lo|eso|questo|)$/i;
/** "Ich bin fertig" and "I did nothing" tell of somebody, not of a task. */
const NOBODY =
  /^(?:i|i'm|i am|we|ich|ich bin|bin|wir|wir sind|so|nothing.*|nichts.*|gar nichts.*|my best|我|我们|私|何も.*)$/i;

function add(matters: string[], time: SpokenTime | null, said: Said, desk: TaskDesk): Answer {
  const { userId, language, zone, before, push } = said;
  const texts = TASK_TEXTS[language];
  const dates = time && { dueAt: time.at, timezone: zone };
  const tasks = matters.map((matter) => {
    const title = matter.replace(/^\p{Ll}/u, (letter) => letter.toUpperCase()).slice(0, 200);
    const task = desk.writer.create(userId, { title, ...dates });
    tellDevices(push, 'created', task.id);
    return desk.readOne(task);
  });
  const [first] = tasks;
  if (first && tasks.length === 1) {
    const values = { title: first.title, when: time ? whenText(time.at, said) : '' };
    const text = say(pick(time ? texts.addedFor : texts.added, before.length >> 1), values);
    return taskAnswer('TASK_CREATED', text, first);
  }
  const results = tasks.map((task) => ({
    taskId: String(task.id),
    title: task.title,
    dueAt: task.dueAt,
    priority: task.priority,
    status: task.status,
    success: true,
  }));
  const counts = { totalProcessed: tasks.length, successCount: tasks.length, failureCount: 0 };
  return {
    text: say(texts.addedMany, { count: tasks.length }),
    action: { type: 'MULTIPLE_TASKS_CREATED', payload: { results, ...counts } },
    metadata: {
      batchTasksResults: results,
      batchTotalProcessed: tasks.length,
      batchSuccessCount: tasks.length,
      batchFailureCount: 0,
    },
    tools: [{ ...SAVE, name: 'createOrUpdateMultipleTasks' }],
  };
}

function act(
  command: TaskCommand,
  meant: StoredTask[],
  time: SpokenTime | null,
  said: Said,
  desk: TaskDesk,
): Answer {
  const { language, before, zone, push } = said;
  const texts = TASK_TEXTS[language];
  const [task] = meant;
  if (!task || meant.length > 1) {
    const labels = meant.slice(0, 5).map((task) => ({ label: labelOf(task, said) }));
    const question = { command, ids: meant.map(({ id }) => id), at: time?.at ?? null };
    return { text: texts.which + quickReplies(labels), metadata: { question }, tools: [SEARCH] };
  }
  const { title } = task;
  if (command === 'remove') {
    desk.writer.remove(task);
    tellDevices(push, 'deleted', task.id);
    return { text: say(texts.removed, { title }), tools: [{ ...SAVE, name: 'deleteTask' }] };
  }
  if (command === 'move' && !time) {
    const question = { command, ids: [task.id] };
    return { text: say(texts.askWhen, { title }), metadata: { question } };
  }
  const changes = time ? { dueAt: movedTo(time, task, said), startAt: null, timezone: zone } : {};
  const changed = desk.writer.update(task, command === 'finish' ? { status: 'COMPLETED' } : changes);
  tellDevices(push, 'updated', task.id);
  const text =
    command === 'finish'
      ? say(pick(texts.finished, before.length >> 1), { title })
      : say(texts.moved, { title, when: whenText(changed.dueAt ?? 0, said) });
  return taskAnswer('TASK_UPDATED', text, desk.readOne(changed));
}

function answerTo(question: Question, said: Said, open: StoredTask[], desk: TaskDesk): Answer | null {
  const { text, language, now, zone } = said;
  const { command, ids = [], what = '', at } = question;
  const time = readTime(text, language, now, zone);
  const texts = TASK_TEXTS[language];
  if (command === 'unload') {
    if (text.length > 2000 || hearTaskCommand(text, language) || topicOf(text) || yesOrNo(text) !== null) {
      return null;
    }
    const parts = partsOf(time ? time.rest : text);
    if (parts.length === 1 && TELLING.test(text)) return null;
    const added = add(parts, time, said, desk);
    // More may come, line by line.
    return { ...added, metadata: { ...added.metadata, question } };
  }
  if (command === 'suggest') {
    if (text === texts.another) {
      return suggest(
        open.filter(({ parentId }) => parentId === null),
        ids,
        said,
      );
    }
    const suggested = open.filter(({ id }) => id === ids.at(-1));
    return text === texts.did ? act('finish', suggested, null, said, desk) : null;
  }
  if (command === 'finish' && ids.length === 1) {
    const answer = yesOrNo(text);
    const done = open.filter(({ id }) => id === ids[0]);
    if (answer === null || done.length === 0) return null;
    return answer ? act(command, done, null, said, desk) : null;
  }
  if (command === 'add') {
    const answer = yesOrNo(text);
    if (answer === null) return null;
    return answer ? add([what], time, said, desk) : { text: texts.declined };
  }
  const asked = open.filter(({ id }) => ids.includes(id));
  const chosen = asked.filter((task) => labelOf(task, said) === text);
  const meant = asked.length === 1 ? asked : chosen.length ? chosen.slice(0, 1) : matchTasks(text, asked);
  if (meant.length !== 1 || (command === 'move' && asked.length === 1 && !time)) return null;
  return act(command, meant, time ?? (at ? { at, names: 'both', rest: '' } : null), said, desk);
}

/** One thing is easier to begin than a list: the first that is due and was not suggested yet. */
function suggest(open: StoredTask[], refused: number[], said: Said): Answer {
  const texts = TASK_TEXTS[said.language];
  const task = open.find(({ id }) => !refused.includes(id)) ?? open[0];
  if (!task) return { text: say(texts.nothing, { when: dayText(said.now, said) }), tools: [SEARCH] };
  const known = open.some(({ id }) => !refused.includes(id)) ? refused : [];
  const question: Question = { command: 'suggest', ids: [...known, task.id] };
  const text = say(pick(texts.suggest, known.length && 1), { title: task.title });
  const buttons = quickReplies([{ label: texts.did }, { label: texts.another }]);
  return { text: text + buttons, metadata: { question }, tools: [SEARCH] };
}

function askFinish([task]: StoredTask[], { language }: Said): Answer | null {
  if (!task) return null;
  const texts = TASK_TEXTS[language];
  const question: Question = { command: 'finish', ids: [task.id] };
  return { text: say(texts.askFinish, { title: task.title }), metadata: { question }, tools: [SEARCH] };
}

function offer(what: string, said: Said): Answer {
  const texts = TASK_TEXTS[said.language];
  const replies = quickReplies([{ label: texts.yes }, { label: texts.no }]);
  const question: Question = { command: 'add', what };
  return { text: say(texts.offer, { title: what }) + replies, metadata: { question } };
}

/** A thing done that no list knows is a thing done. */
function unknown(command: TaskCommand, title: string, { language }: Said): Answer | null {
  const texts = TASK_TEXTS[language];
  if (!title) return null;
  const text = command === 'finish' ? texts.finishedUnlisted : say(texts.notFound, { title });
  return { text, tools: [SEARCH] };
}

function lastMentioned({ before }: Said, open: StoredTask[]): StoredTask[] {
  const id = before.find(({ metadata }) => metadata.taskId)?.metadata.taskId;
  return open.filter((task) => String(task.id) === id);
}

/** "Milk, eggs and bread", or a line each, are several tasks. */
function partsOf(matter: string): string[] {
  const lines = matter.split('\n').map((line) => line.replace(/^[-*•\d.)\s]+/, '').trim());
  const parts = lines.length > 1 ? lines : matter.split(/\s*[,、，]\s*(?:and |und )?|\s+(?:and|und)\s+/);
  const isList =
    lines.length > 1 || (/[,、，]/.test(matter) && parts.every((part) => part.split(' ').length <= 3));
  const named = parts.filter(Boolean);
  return isList && named.length > 1 ? named.slice(0, 20) : [matter];
}

/** "Dentist friday at 3" is meant to be noted; what somebody tells of themselves isn't. */
const isAppointment = (text: string, { rest, names }: SpokenTime) =>
  names !== 'day' && rest.length > 1 && rest.length <= 60 && !TELLING.test(text);

const TELLING =
  /[?？]|(?<!\p{L})(?:i|i'm|i’m|you|we|me|he|she|was|were|ich|du|wir|bin|war|mir|je|tu|yo|io|good|guten?)(?!\p{L})|我|你|私|僕|俺|です|ました|了$/iu;

/** A new day alone keeps the task's time, and a new time alone its day. */
function movedTo({ at, names }: SpokenTime, { dueAt }: StoredTask, { zone, now }: Said): number {
  if (names === 'both' || dueAt === null) return at;
  const [day, clock] = names === 'day' ? [at, dueAt] : [dueAt, at];
  const moved = fromWall(dayOf(toWall(day, zone)) + (toWall(clock, zone) % DAY_MS), zone);
  return moved > now ? moved : at;
}

const dayOf = (wall: number) => wall - (wall % DAY_MS);

const labelOf = (task: StoredTask, said: Said) =>
  say(task.dueAt ? '{title} · {when}' : '{title}', {
    title: task.title,
    when: task.dueAt ? whenText(task.dueAt, said) : '',
  });

/** All of them: also the one that asked may have lost its connection before it heard what was done. */
function tellDevices(push: Said['push'], event: 'created' | 'updated' | 'deleted', taskId: number): void {
  const [name, news] = taskNews(event, taskId);
  push(name, { ...news, sourceClientId: null });
}
