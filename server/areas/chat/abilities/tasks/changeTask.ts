import { fromWall, toWall } from '../../../../core/wallClock';
import type { TaskDesk } from '../../../tasks/taskDesk';
import type { StoredTask } from '../../../tasks/taskStore';
import { pick, quickReplies, say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import { whenText } from '../../answers/timeTexts';
import type { Answer, Said } from '../../assistantTypes';
import type { SpokenTime } from '../../understanding/readTime';
import type { Question } from './questions';
import { SAVE, SEARCH, taskAnswer, tellDevices } from './taskAnswer';

const DAY_MS = 86_400_000;

export type ChangeCommand = 'finish' | 'move' | 'remove';

/** Ticks, moves or deletes the task that is meant, or asks which one it is. */
export function changeTask(
  command: ChangeCommand,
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
    const ids = meant.map(({ id }) => id);
    const question: Question = { command: 'choose', change: command, ids, at: time?.at ?? null };
    return { text: texts.which + quickReplies(labels), metadata: { question }, tools: [SEARCH] };
  }
  const { title } = task;
  if (command === 'remove') {
    desk.writer.remove(task);
    tellDevices(push, 'deleted', task.id);
    return { text: say(texts.removed, { title }), tools: [{ ...SAVE, name: 'deleteTask' }] };
  }
  if (command === 'move' && !time) {
    const question: Question = { command: 'schedule', id: task.id };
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
