import { clock } from '../../../../src/platform/clock';
import type { Service } from '../../../core/area';
import { fromWall } from '../../../core/wallClock';
import { focusActions, type Start } from '../../focus/focusActions';
import { pageActions } from '../../goals/pageActions';
import { planActions } from '../../goals/planActions';
import { habitActions, habitNews } from '../../habits/habitActions';
import type { NewHabitInput } from '../../habits/habitInput';
import { cabinetActions } from '../../household/cabinetActions';
import { announce, fridgeActions } from '../../household/fridgeActions';
import { taskActions } from '../../tasks/taskActions';
import type { Ability, Answer, Said, ToolUse } from '../assistantTypes';
import { fillIn } from './fillIn';
import looks from './looks.json';

/** One reply as `looks.json` describes it; its values may stand for others, see `fillIn`. */
interface Look {
  /** The records that it tells of. */
  write?: Record<string, unknown>;
  tools?: [name: string, kind: ToolUse['kind'], ms: number, status?: 'error'][];
  text: string;
  /** What the action carries; without it nothing was done. */
  payload?: Record<string, unknown>;
  meta: Record<string, unknown>;
}

/**
 * A reply for each card that the app can show. A second line of the message may hold JSON that is laid over the
 * metadata: `{"taskStatus":"COMPLETED"}`; null takes a field away.
 */
export function lookScenes(service: Service): Record<string, Ability> {
  const actions = taskActions(service);
  const focus = focusActions(service);
  const habits = habitActions(service);
  const plans = planActions(service);
  const pages = pageActions(service);
  const fridge = fridgeActions(service);
  const { items: supplies } = cabinetActions(service);
  let lastId = 9000;

  function startFocus(
    { userId, push }: Said,
    { mode, plannedDurationSec }: Pick<Start, 'mode' | 'plannedDurationSec'>,
  ) {
    focus.drop(userId);
    focus.start(userId, { mode, plannedDurationSec, startedAt: new Date(clock.now()).toISOString() });
    const context = focus.context(userId);
    const { serverNow: ts, session } = context;
    push('focus:update', { ts, payload: { event: 'started', session } });
    push('focus:context', context);
    return session;
  }

  function createHabit({ userId, push }: Said, input: NewHabitInput) {
    const habit = habits.readOne(habits.create(userId, input));
    push(...habitNews('created', habit));
    return habit;
  }

  function checkIn({ userId, push }: Said, habitId: number, note: string) {
    const { entryId, logDate, habit } = habits.checkIn(habits.find(userId, habitId), { note });
    push(...habitNews('logged', habits.readOne(habit)));
    return { id: entryId, logDate, note };
  }

  /**
   * Tasks, habits, focus sessions, plans, pages, food and supplies are real ones; records of areas that the service
   * doesn't have yet are made up.
   */
  function write(kind: string, record: unknown, said: Said, rows: Record<string, unknown>): unknown {
    const { userId, push } = said;
    const parentId = (rows.parent as { id: number } | undefined)?.id;
    if (Array.isArray(record)) return record.map((item) => write(kind, item, said, rows));
    if (kind === 'focusSession') return startFocus(said, record as Start);
    if (kind === 'habit') return createHabit(said, record as NewHabitInput);
    if (kind === 'habitLog') {
      return checkIn(said, (rows.habit as { id: number }).id, (record as { note: string }).note);
    }
    if (kind === 'plan') {
      const plan = { content: '', taskIds: [], ...(record as { title: string }) };
      return { id: plans.create(userId, { ...plan, conversationId: said.conversationId }) };
    }
    if (kind === 'page') {
      const page = pages.create(userId, { content: '', ...(record as { title: string; purpose: string }) });
      return { ...page, number: page.id };
    }
    const named = typeof record === 'string' ? { name: record } : (record as object);
    if (kind.startsWith('fridgeItem')) {
      const item = fridge.told(fridge.create(userId, fridge.input.parse({ quantity: 1, ...named })));
      announce(push, 'created', item, 'assistant');
      return item;
    }
    if (kind.startsWith('cabinetItem')) return supplies.create(userId, supplies.input.parse(named));
    const isTask = ['task', 'tasks', 'parent', 'subtasks'].includes(kind);
    if (!isTask) {
      const number = ++lastId;
      return { id: number, number, ...named };
    }
    const { title, dueAtLocal, priority } =
      typeof record === 'string' ? { title: record } : (record as TaskLook);
    const task = actions.writer.create(userId, {
      title,
      priority,
      ...(dueAtLocal && { dueAt: localInstant(dueAtLocal, said), timezone: said.zone }),
      ...(kind === 'subtasks' && { parentId }),
    });
    push('task:update', { payload: { event: 'created', taskId: task.id } });
    return actions.readOne(task);
  }

  function show(look: Look, said: Said): Answer {
    const [, overlay = ''] = said.text.split('\n');
    const place = { ...said, assets: `${service.url}/test/assets` };
    const rows: Record<string, unknown> = { lastUser: { id: said.messageId } };
    for (const [kind, record] of Object.entries(look.write ?? {})) {
      rows[kind] = write(kind, fillIn(record, rows, place), said, rows);
    }
    const meta = fillIn(look.meta, rows, place) as Record<string, unknown>;
    const changes = overlay.startsWith('{') ? (fillIn(JSON.parse(overlay), rows, place) as object) : null;
    const shown = Object.entries({ ...meta, ...changes }).filter(([, value]) => value !== null);
    const metadata = Object.fromEntries(shown);
    // The payload would be laid over what the second line has changed.
    const payload = changes
      ? {}
      : (fillIn(look.payload, { ...rows, meta }, place) as Record<string, unknown>);
    return {
      text: fillIn(look.text, rows, place) as string,
      metadata,
      ...(look.payload && { action: { type: String(metadata.actionType), payload } }),
      tools: look.tools?.map(([name, kind, ms, status]) => ({
        name,
        kind,
        ms,
        hasFailed: status === 'error',
      })),
    };
  }

  return Object.fromEntries(
    Object.entries(looks as unknown as Record<string, Look>).map(([name, look]) => [
      name,
      (said: Said) => show(look, said),
    ]),
  );
}

interface TaskLook {
  title: string;
  dueAtLocal?: string;
  priority?: 'LOW' | 'MEDIUM' | 'HIGH' | 'URGENT';
}

const localInstant = (text: string, { zone }: Said) =>
  fromWall(Date.parse(`${text.replace(' ', 'T')}Z`), zone);
