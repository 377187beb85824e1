import type { PlanActions } from '../../../goals/planActions';
import type { TaskActions } from '../../../tasks/taskActions';
import type { TaskChanges, TaskInput } from '../../../tasks/taskInput';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Answer, Said } from '../../assistantTypes';
import { toTakeBack } from '../areaMemory';
import { SAVE, taskAnswer, tellDevices } from './taskAnswer';

/** What would take back an answer's action; it stands on its message. */
export type WayBack =
  /** These were added, perhaps with a plan of their steps. */
  | { added: number[]; planId?: number }
  /** These were changed, and what they were before. */
  | { changed: { id: number; was: TaskChanges }[] }
  /** This was deleted, with its steps. */
  | { lost: TaskInput; steps: TaskInput[] };

/** Takes back what was done last, and then what was done before that; not everything can be. */
export function undo(said: Said, actions: TaskActions, plans: PlanActions): Answer {
  const done = toTakeBack<WayBack>('tasks', said);
  const answer = done && takeBack(done.way, said, actions, plans);
  if (answer) return { ...answer, metadata: { ...answer.metadata, undoneMessageId: done.id } };
  return { text: TASK_TEXTS[said.language].cannotUndo };
}

function takeBack(
  way: WayBack,
  { userId, language, push, doneAt = Number.POSITIVE_INFINITY }: Said,
  actions: TaskActions,
  plans: PlanActions,
): Answer | null {
  const texts = TASK_TEXTS[language];
  if ('added' in way) {
    if (way.planId) plans.remove(userId, way.planId);
    const tasks = way.added.flatMap((id) => actions.store.find(userId, id) ?? []);
    const steps = actions.store.subtasksOf(...way.added);
    if ([...tasks, ...steps].some(({ changedAt }) => changedAt > doneAt)) return null;
    for (const task of tasks) {
      // Of what comes again, all goes.
      actions.writer.remove(task, 'future');
      tellDevices(push, 'deleted', task.id);
    }
    const text = tasks.map(({ title }) => say(texts.removed, { title })).join('\n');
    return text ? { text, tools: [{ ...SAVE, name: 'deleteTask' }] } : null;
  }

  if ('lost' in way) {
    const task = actions.writer.create(userId, way.lost);
    for (const step of way.steps) actions.writer.create(userId, { ...step, parentId: task.id });
    tellDevices(push, 'created', task.id);
    return taskAnswer('TASK_CREATED', say(texts.reopened, { title: task.title }), actions.readOne(task));
  }

  const restored = way.changed.flatMap(({ id, was }) => {
    const task = actions.store.find(userId, id);
    if (!task || task.changedAt > doneAt) return [];
    tellDevices(push, 'updated', id);
    const changed = actions.writer.update(task, was);
    const isOpened = task.status === 'COMPLETED' && changed.status !== 'COMPLETED';
    return { changed, text: say(isOpened ? texts.reopened : texts.restored, { title: changed.title }) };
  });
  const [first, ...others] = restored;
  if (!first) return null;
  if (others.length === 0) return taskAnswer('TASK_UPDATED', first.text, actions.readOne(first.changed));
  return { text: restored.map(({ text }) => text).join('\n'), tools: [SAVE] };
}
