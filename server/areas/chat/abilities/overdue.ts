import { clock } from '../../../../src/platform/clock';
import type { Service } from '../../../core/area';
import { taskActions } from '../../tasks/taskActions';
import type { StoredTask } from '../../tasks/taskStore';
import { userDays } from '../../tasks/userDay';
import { OVERDUE_TEXTS } from '../answers/overdueTexts';
import type { Ability, Answer, Said, ToolUse } from '../assistantTypes';
import { anyOf } from '../understanding/words';
import { firstOf } from './firstOf';
import { applyChange } from './tasks/changeTask';
import { nameAmong } from './tasks/matchTasks';
import { newTimes } from './tasks/newTimes';
import { SEARCH } from './tasks/taskAnswer';
import { isLate, listed, whenOf } from './tasks/tellTasks';
import { taskUndo, type WayBack } from './tasks/undo';

const MOST = 100;

/** Gives what is overdue new times, never too much on one day. */
export function overdueAbility(service: Service): Ability {
  const actions = taskActions(service);
  const undoTask = taskUndo(service);
  const dayOf = userDays(service.db);

  const move: Ability = (said) => {
    if (!MOVES_OVERDUE.test(said.text.split('\n')[0] ?? '')) return null;
    const day = dayOf(said.userId);
    const open = said.openTasks().filter(({ parentId }) => parentId === null);
    const overdue = open.filter((task) => isLate(task, said, day)).slice(0, MOST);
    if (!overdue.length) return { text: OVERDUE_TEXTS[said.language].none, tools: [SEARCH] };
    const others = open.filter((task) => !overdue.includes(task));
    const changes = newTimes(overdue, others, clock.now(), said.zone).flatMap(({ id, at }) => {
      const task = overdue.find((one) => one.id === id) as StoredTask;
      const time = { at, names: 'both' as const, rest: '' };
      return applyChange({ command: 'move', time }, task, said, actions) ?? [];
    });
    return tell(
      changes.map(({ changed }) => changed),
      changes.map(({ wayBack }) => wayBack),
      said,
    );
  };

  /** "Only the dentist", "all but the dentist": the others are as they were. */
  const onlySome: Ability = (said) => {
    const { areOverdue, undo } = said.before[0]?.metadata ?? {};
    if (!areOverdue) return null;
    const { changed } = undo as Moved;
    const moved = said.openTasks().filter((task) => changed.some(({ id }) => id === task.id));
    const meant = nameAmong(said.text, moved);
    if (!meant?.length || meant.length === moved.length) return null;
    const isMeant = ({ id }: { id: number }) => meant.some((task) => task.id === id);
    undoTask({ changed: changed.filter((one) => !isMeant(one)) }, said);
    return tell(meant, changed.filter(isMeant), said);
  };

  return firstOf(onlySome, move);
}

type Moved = Extract<WayBack, { changed: unknown }>;

function tell(tasks: StoredTask[], changed: Moved['changed'], said: Said): Answer {
  const rows = tasks.map((task): [StoredTask, string] => [task, whenOf(task, said)]);
  return {
    text: listed(OVERDUE_TEXTS[said.language].moved, rows, said.language),
    metadata: {
      undo: { changed } satisfies WayBack,
      toldTaskIds: tasks.map(({ id }) => `${id}`),
      areOverdue: true,
    },
    tools: [MOVE],
  };
}

const MOVE: ToolUse = { name: 'createOrUpdateMultipleTasks', kind: 'write', ms: 600 };

/**
 * The tasks tab says it for them in its first line, or they do in their own words: what is meant, and what is to be done with
 * it. It looks ahead through the whole line, so it need not begin again at each sign.
 */
const MOVES_OVERDUE = new RegExp(`^(?:${anyOf('movesOverdue').source})`, 'iu');
