import { cutText } from '../../../../../src/domain/chat/cutText';
import type { TaskDesk } from '../../../tasks/taskDesk';
import { pick, say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import { whenText } from '../../answers/timeTexts';
import type { Answer, Said } from '../../assistantTypes';
import { asTitle } from '../../understanding/matterOf';
import type { SpokenTime } from '../../understanding/readTime';
import { topicOf } from '../../understanding/topicOf';
import type { Piece } from '../../understanding/wishesOf';
import { SAVE, taskAnswer, tellDevices } from './taskAnswer';
import type { WayBack } from './undo';

export function addTasks(matters: string[], time: SpokenTime | null, said: Said, desk: TaskDesk): Answer {
  const { userId, language, zone, before, push } = said;
  const texts = TASK_TEXTS[language];
  const dates = time && { dueAt: time.at, timezone: zone, rruleString: time.repeat?.rule };
  const tasks = matters.map((matter) => {
    const title = cutText(asTitle(matter), 200);
    const task = desk.writer.create(userId, { title, ...dates });
    tellDevices(push, 'created', task.id);
    return desk.readOne(task);
  });
  const undo: WayBack = { added: tasks.map(({ id }) => Number(id)) };
  const [first] = tasks;
  if (first && tasks.length === 1) {
    const again = time?.repeat ? ` (${time.repeat.words})` : '';
    const values = { title: first.title, when: time ? whenText(time.at, said) + again : '' };
    const text = say(pick(time ? texts.addedFor : texts.added, before.length >> 1), values);
    return taskAnswer('TASK_CREATED', text, first, undo);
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
  if (quoted.length > 1) return quoted.slice(0, 20);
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
  return isList && named.length > 1 ? named.slice(0, 20) : [matter];
}

/** Without what marks them as a list, and the doubt: "gym??". */
const linesOf = (text: string): string[] =>
  text
    .split('\n')
    .map((line) => line.replace(/^(?:[-*•\s]|\d+[.)])+/, '').replace(/[\s?!.,;？！。、，]+$/, ''));

/** "Taxes, call grandma, wash clothes": nothing but things to do, as are some short lines. */
export const isPlainList = (text: string, pieces: Piece[]): boolean =>
  isList(text) || isNamedList(text, pieces);

export function isList(text: string): boolean {
  const lines = linesOf(text).filter(Boolean);
  return (
    lines.length > 2 &&
    lines.every((line) => line.length <= 60 && !/[.!?。！？] /.test(line) && !isTelling(line))
  );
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
