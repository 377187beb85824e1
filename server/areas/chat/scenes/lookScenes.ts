import type { Service } from '../../../core/area';
import { DAY_MS, HOUR_MS, toWall } from '../../../core/wallClock';
import { taskActions, taskNews } from '../../tasks/taskActions';
import { newTask } from '../../tasks/taskInput';
import type { Ability, Answer, Said, ToolUse } from '../assistantTypes';
import looks from './looks.json';

/** One reply as `looks.json` describes it; its values may stand for others, see `fillIn`. */
interface Look {
  /** What it tells of. */
  records?: Record<string, object>;
  tools?: ToolUse[];
  text: string;
  /** What the action carries; without it nothing was done. */
  payload?: object;
  meta: object;
}

/**
 * A reply for each card that the app can show. A second line of the message may hold JSON that is laid over the
 * metadata: `{"taskStatus":"COMPLETED"}`; null takes a field away.
 */
export function lookScenes(service: Service): Record<string, Ability> {
  const tasks = taskActions(service);

  /** Tasks are real ones, which their cards open; what has an id already is made up. */
  function write(record: unknown, said: Said): unknown {
    if (Array.isArray(record)) return record.map((item) => write(item, said));
    if ((record as { id?: number }).id) return record;
    const task = tasks.writer.create(said.userId, newTask.parse(record));
    said.push(...taskNews('created', task.id));
    return tasks.readOne(task);
  }

  function show(look: Look, said: Said): Answer {
    const rows: Record<string, unknown> = { lastUser: { id: said.messageId }, timezone: said.zone };
    for (const [name, record] of Object.entries(look.records ?? {})) {
      rows[name] = write(fillIn(record, rows, said), said);
    }
    const meta = fillIn(look.meta, rows, said);
    const [, changes] = said.text.split('\n');
    const shown = Object.entries({ ...meta, ...(changes && JSON.parse(changes)) });
    // The payload would be laid over what the second line has changed.
    const payload = changes ? {} : fillIn(look.payload ?? {}, { ...rows, meta }, said);
    return {
      text: look.text.replace('$service', service.url),
      metadata: Object.fromEntries(shown.filter(([, value]) => value !== null)),
      ...(look.payload && { action: { type: String(meta.actionType), payload } }),
      tools: look.tools,
    };
  }

  const all = Object.entries(looks as unknown as Record<string, Look>);
  return Object.fromEntries(all.map(([name, look]) => [name, (said) => show(look, said)]));
}

/**
 * Puts values for what begins with "$": `$task.id` is a field of a row, `$today+1 16:00:00` and `$monday` are times on
 * the user's clocks, `$now+60h` is an instant.
 */
const fillIn = (value: object, rows: Record<string, unknown>, said: Said) =>
  JSON.parse(JSON.stringify(value), (_key, text) =>
    typeof text === 'string' && text.startsWith('$') ? valueFor(text, rows, said) : text,
  );

function valueFor(text: string, rows: Record<string, unknown>, { zone, now }: Said): unknown {
  const wall = toWall(now, zone);
  const day = (days: number) => new Date(wall + days * DAY_MS).toISOString().slice(0, 10);
  if (text === '$monday') return day(-((new Date(wall).getUTCDay() + 6) % 7));
  const date = /^\$today([+-]\d+)?(.*)$/.exec(text);
  if (date) return day(Number(date[1] ?? 0)) + (date[2] ?? '');
  const instant = /^\$now\+(\d+)h$/.exec(text);
  if (instant) return new Date(now + Number(instant[1]) * HOUR_MS).toISOString();
  const path = text.slice(1).split('.');
  const found = path.reduce<unknown>((row, key) => (row as Record<string, unknown> | undefined)?.[key], rows);
  return path.at(-1) === 'id' ? String(found) : found;
}
