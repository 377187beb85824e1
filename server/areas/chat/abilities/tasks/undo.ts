import type { PlanActions } from '../../../goals/planActions';
import { type TaskActions, taskNews } from '../../../tasks/taskActions';
import type { TaskChanges, TaskInput } from '../../../tasks/taskInput';
import type { StoredTask } from '../../../tasks/taskStore';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Answer, Said } from '../../assistantTypes';
import { areaOf, toTakeBack } from '../areaMemory';
import { askWhich } from './changeTask';
import { SAVE, taskAnswer } from './taskAnswer';

/** What would take back an answer's action; it stands on its message. */
export type WayBack =
  /** These were added, perhaps with a plan of their steps. */
  | { added: number[]; planId?: number }
  /** These were changed, and what they were before. */
  | { changed: { id: number; was: TaskChanges }[] }
  /** This was deleted, with its steps. */
  | { lost: TaskInput; steps: TaskInput[] }
  /** Several went by one word. */
  | { each: WayBack[] };

/** Takes back what was done last, and then what was done before that; not everything can be. */
export function undo(said: Said, actions: TaskActions, plans: PlanActions): Answer {
  const { store, writer, readOne } = actions;
  const findAll = (ids: number[]) => ids.flatMap((id) => store.find(said.userId, id) ?? []);
  const last = toTakeBack(said);
  const done = last && areaOf(last.way) === 'tasks' ? { id: last.id, way: last.way as WayBack } : null;
  // Who says it once more, or of what changed nothing, may not know that something was planned before.
  const { undoneMessageId, spokenTaskId } = said.before[0]?.metadata ?? {};
  if (done && 'added' in done.way && (undoneMessageId ?? spokenTaskId) !== undefined)
    return askWhich({ command: 'remove' }, findAll(done.way.added), said);
  const rows = done ? takeBack(done.way) : [];
  const [first, ...others] = rows;
  if (!done || !first) return { text: TASK_TEXTS[said.language].cannotUndo };
  const text = rows.map(([words, { title }]) => say(words, { title })).join('\n');
  const hasCard = others.length === 0 && !('added' in done.way);
  const answer = hasCard ? taskAnswer(text, readOne(first[1])) : { text, tools: [SAVE] };
  return { ...answer, metadata: { ...answer.metadata, undoneMessageId: done.id } };

  /** What is told of each task; nothing when it was changed since then. */
  function takeBack(way: WayBack): [words: string, StoredTask][] {
    if ('each' in way) return way.each.flatMap(takeBack);
    const { userId, language, push, isChangedElsewhere } = said;
    const texts = TASK_TEXTS[language];
    if ('lost' in way) {
      const task = writer.create(userId, way.lost);
      for (const step of way.steps) writer.create(userId, { ...step, parentId: task.id });
      push(...taskNews('created', task.id));
      return [[texts.reopened, task]];
    }
    if ('added' in way) {
      const tasks = findAll(way.added);
      const all = [...tasks, ...store.subtasksOf(...way.added)];
      if (all.some(({ changedAt }) => isChangedElsewhere(changedAt))) return [];
      if (way.planId) plans.remove(userId, way.planId);
      return tasks.map((task) => {
        // Of what comes again, all goes.
        writer.remove(task, 'future');
        push(...taskNews('deleted', task.id));
        return [texts.removed, task];
      });
    }
    return way.changed.flatMap(({ id, was }) => {
      const task = store.find(userId, id);
      if (!task || isChangedElsewhere(task.changedAt)) return [];
      push(...taskNews('updated', id));
      const next = was.status === 'PENDING' && writer.withdrawNext(task);
      if (next) push(...taskNews('deleted', next.id));
      const changed = writer.update(task, was);
      const isOpened = task.status === 'COMPLETED' && changed.status !== 'COMPLETED';
      return [[isOpened ? texts.reopened : texts.restored, changed]];
    });
  }
}
