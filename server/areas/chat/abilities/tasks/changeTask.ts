import { cutText } from '../../../../../src/domain/chat/cutText';
import type { TaskPriority } from '../../../../../src/domain/tasks/task';
import { fromWall, toWall } from '../../../../core/wallClock';
import type { TaskDesk } from '../../../tasks/taskDesk';
import type { TaskChanges } from '../../../tasks/taskInput';
import type { StoredTask } from '../../../tasks/taskStore';
import { pick, quickReplies, say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import { whenText } from '../../answers/timeTexts';
import type { Answer, Said } from '../../assistantTypes';
import { asTitle } from '../../understanding/matterOf';
import type { SpokenTime } from '../../understanding/readTime';
import type { Question } from './questions';
import { SAVE, SEARCH, taskAnswer, tellDevices } from './taskAnswer';
import type { WayBack } from './undo';

const DAY_MS = 86_400_000;

export type Change =
  | { command: 'finish' | 'remove' }
  | { command: 'move'; time: SpokenTime | null }
  | { command: 'rename'; title: string }
  | { command: 'rank'; priority: TaskPriority };

/** Changes or deletes the task that is meant, or asks which one it is. */
export function changeTask(change: Change, meant: StoredTask[], said: Said, desk: TaskDesk): Answer {
  const texts = TASK_TEXTS[said.language];
  const [task] = meant;
  if (!task || meant.length > 1) {
    const labels = meant.slice(0, 5).map((task) => ({ label: labelOf(task, said) }));
    const question: Question = { command: 'choose', change, ids: meant.map(({ id }) => id) };
    return { text: texts.which + quickReplies(labels), metadata: { question }, tools: [SEARCH] };
  }
  if (change.command === 'remove') return remove(task, said, desk);
  if (change.command === 'move' && !change.time) {
    const question: Question = { command: 'schedule', id: task.id };
    return { text: say(texts.askWhen, { title: task.title }), metadata: { question } };
  }

  const changed = desk.writer.update(task, changesOf(change, task, said));
  tellDevices(said.push, 'updated', task.id);
  const { status, title, priority, dueAt, startAt, timezone } = task;
  const undo: WayBack = { id: task.id, was: { status, title, priority, dueAt, startAt, timezone } };
  return taskAnswer('TASK_UPDATED', textOf(change, task, changed, said), desk.readOne(changed), undo);
}

function changesOf(change: Change, task: StoredTask, said: Said): TaskChanges {
  switch (change.command) {
    case 'rename':
      return { title: cutText(asTitle(change.title), 200) };
    case 'rank':
      return { priority: change.priority };
    case 'move': {
      // Whoever plans a finished task anew wants to do it again.
      const status = task.status === 'COMPLETED' ? 'PENDING' : task.status;
      const dueAt = change.time && movedTo(change.time, task, said);
      return { dueAt, startAt: null, timezone: said.zone, status };
    }
    default:
      return { status: 'COMPLETED' };
  }
}

function textOf(change: Change, { title }: StoredTask, changed: StoredTask, said: Said): string {
  const texts = TASK_TEXTS[said.language];
  switch (change.command) {
    case 'rename':
      return say(texts.renamed, { title: changed.title });
    case 'rank':
      return say(texts.ranked[change.priority], { title });
    case 'move':
      return say(texts.moved, { title, when: whenText(changed.dueAt ?? 0, said) });
    default:
      return say(pick(texts.finished, said.before.length >> 1), { title });
  }
}

function remove(task: StoredTask, { push, language }: Said, desk: TaskDesk): Answer {
  const { title, description, priority, dueAt, startAt, timezone, status, parentId } = task;
  const steps = desk.store.subtasksOf(task.id).map(({ title, status }) => ({ title, status }));
  const lost = { title, description, priority, dueAt, startAt, timezone, status, parentId };
  const undo: WayBack = { lost, steps };
  desk.writer.remove(task);
  tellDevices(push, 'deleted', task.id);
  const text = say(TASK_TEXTS[language].removed, { title });
  return { text, metadata: { undo }, tools: [{ ...SAVE, name: 'deleteTask' }] };
}

/** A new day alone keeps the task's time, and a new time alone its day. */
function movedTo({ at, names }: SpokenTime, { dueAt }: StoredTask, { zone, now }: Said): number {
  if (names === 'both' || dueAt === null) return at;
  const [day, clock] = names === 'day' ? [at, dueAt] : [dueAt, at];
  const moved = fromWall(dayOf(toWall(day, zone)) + (toWall(clock, zone) % DAY_MS), zone);
  return moved > now ? moved : at;
}

const dayOf = (wall: number) => wall - (wall % DAY_MS);

/** A task among others, as the buttons name it. */
export const labelOf = (task: StoredTask, said: Said) =>
  say(task.dueAt ? '{title} · {when}' : '{title}', {
    title: task.title,
    when: task.dueAt ? whenText(task.dueAt, said) : '',
  });
