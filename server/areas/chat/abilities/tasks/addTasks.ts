import { cutText } from '../../../../../src/domain/chat/cutText';
import type { Task } from '../../../../../src/domain/tasks/task';
import type { TaskDesk } from '../../../tasks/taskDesk';
import { notAll } from '../../answers/notAll';
import { pick, say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import { whenText } from '../../answers/timeTexts';
import type { Answer, Said } from '../../assistantTypes';
import type { ChatLanguage } from '../../understanding/languageOf';
import { asTitle, matterOf, plainVerb } from '../../understanding/matterOf';
import { readTime, type SpokenTime } from '../../understanding/readTime';
import { hearTaskCommand } from '../../understanding/taskCommands';
import { topicOf } from '../../understanding/topicOf';
import type { Piece } from '../../understanding/wishesOf';
import { SAVE, taskAnswer, tellDevices } from './taskAnswer';
import type { WayBack } from './undo';

/** So many tasks are made of one message. */
export const MOST_TASKS = 20;

/** Adds what was named, for the given time or each thing for its own. */
export function addTasks(named: string[], time: SpokenTime | null, said: Said, desk: TaskDesk): Answer {
  const matters = named.slice(0, MOST_TASKS);
  const { userId, language, zone, before, push } = said;
  const texts = TASK_TEXTS[language];
  const items = matters.length > 1 && !time ? matters.map((matter) => itemIn(matter, said)) : [];
  const tasks = matters.map((matter, at) => {
    const item = items[at] ?? { matter, time };
    const title = cutText(asTitle(item.matter), 200);
    const dates = item.time && {
      dueAt: item.time.at,
      timezone: zone,
      rruleString: item.time.repeat?.rule,
    };
    const task = desk.writer.create(userId, { title, ...dates });
    tellDevices(push, 'created', task.id);
    return desk.readOne(task);
  });
  const [first] = tasks;
  if (first && tasks.length === 1) {
    const undo: WayBack = { added: [first.id] };
    const again = time?.repeat ? ` (${time.repeat.words})` : '';
    const values = { title: first.title, when: time ? whenText(time.at, said) + again : '' };
    const text = say(pick(time ? texts.addedFor : texts.added, before.length >> 1), values);
    return taskAnswer('TASK_CREATED', text, first, undo);
  }
  const added = manyAdded(tasks, said);
  return matters.length < named.length ? notAll(added, language) : added;
}

/** A line of a list: "i need to call mom tomorrow". */
function itemIn(line: string, { language, now, zone }: Said): { matter: string; time: SpokenTime | null } {
  const { command, what = '' } = hearTaskCommand(line, language) ?? {};
  const isWish = command === 'add' || command === 'mention';
  const words = (isWish && what) || line;
  const time = readTime(words, language, now, zone);
  const matter = matterOf(time?.rest || words, language);
  return { matter: language === 'ja' && words !== line ? plainVerb(matter) : matter, time };
}

/** One card for all. */
export function manyAdded(tasks: Task[], { language }: Said): Answer {
  const undo: WayBack = { added: tasks.map(({ id }) => id) };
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
    text: say(TASK_TEXTS[language].addedMany, { count: tasks.length }),
    action: { type: 'MULTIPLE_TASKS_CREATED', payload: { results, ...counts } },
    metadata: {
      batchTasksResults: results,
      batchTotalProcessed: tasks.length,
      batchSuccessCount: tasks.length,
      batchFailureCount: 0,
      undo,
    },
    tools: [{ ...SAVE, name: 'createOrUpdateMultipleTasks' }],
  };
}

/** "Milk, eggs and bread", or a line each, are several tasks. */
export function partsOf(matter: string): string[] {
  const quoted = [...matter.matchAll(/["“„«「『]([^"“”„«»「」『』]{2,})["”“»」』]/g)].map(([, words = '']) =>
    words.trim(),
  );
  if (quoted.length > 1) return quoted;
  const lines = linesOf(matter);
  const parts =
    lines.length > 1
      ? lines
      : matter.split(
          /\s*[,、，]\s*(?:(?:and|und|et|y|e|và) |然后|然後|再|それから|あと|そして)?|\s+(?:and|und|et|y|e|và)\s+/,
        );
  const isList =
    lines.length > 1 || (/[,、，]/.test(matter) && parts.every((part) => part.split(' ').length <= 3));
  const named = parts.filter(Boolean);
  return isList && named.length > 1 ? named : [matter];
}

/** Without what marks them as a list, and the doubt: "gym??". */
const linesOf = (text: string): string[] =>
  text
    .split('\n')
    .map((line) => line.replace(/^(?:[-*•\s]|\d+[.)])+/, '').replace(/[\s?!.,;？！。、，]+$/, ''));

/** "Taxes, call grandma, wash clothes": nothing but things to do, as are some short lines. */
export const isPlainList = (text: string, pieces: Piece[], language: ChatLanguage): boolean =>
  isList(text, language) || isNamedList(text, pieces);

/** Longer ones are texts. */
const MOST = 100;

/** A thing to do in each line; of two, one has to say so. */
export function isList(text: string, language: ChatLanguage): boolean {
  const lines = linesOf(text).filter(Boolean);
  if (lines.length < 2 || lines.length > MOST) return false;
  const commands = lines.map((line) => hearTaskCommand(line, language)?.command);
  const isWish = (at: number) => commands[at] === 'add' || commands[at] === 'mention';
  const isItem = (line: string, at: number) =>
    isWish(at) || (!commands[at] && line.length <= 60 && !/[.!?。！？] /.test(line) && !isTelling(line));
  return lines.every(isItem) && (lines.length > 2 || lines.some((_line, at) => isWish(at)));
}

const isNamedList = (text: string, pieces: Piece[]): boolean =>
  pieces.some(({ wish }) => wish === 'mention') &&
  pieces.every(({ wish }) => !wish || wish === 'mention') &&
  partsOf(text).length > 1 &&
  /\p{Script=Latin}/u.test(text) &&
  !isTelling(text) &&
  topicOf(text) === null;

/** "Dentist friday at 3" is meant to be noted; what somebody tells of themselves isn't. */
export const isAppointment = (text: string, { rest, names, repeat }: SpokenTime): boolean =>
  (names !== 'day' || !!repeat) && rest.length > 1 && rest.length <= 60 && !isTelling(text);

export const isTelling = (text: string): boolean =>
  /[?？]|(?<!\p{L})(?:i|i'm|i’m|you|we|me|he|she|was|were|ich|du|wir|bin|war|mir|je|suis|tu|yo|estoy|soy|io|sto|sono|mình|tôi|bạn|good|guten?)(?!\p{L})|我|你|私|僕|俺|です|ました|了$/iu.test(
    text,
  );
