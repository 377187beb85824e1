import type { Task } from '../../src/domain/tasks/task';
import type { Device } from './device';
import type { Deed, Diary } from './diary';
import { type Complaint, compareOrders, isAs } from './verdict';

/**
 * What is not on a device as its user left it there, as far as nobody touched it on another device. Neither a start
 * nor an answer that was under way may undo it, not even for a moment.
 */
export function glanceAt({ name, app, isSettled }: Device, diary: Diary): Complaint[] {
  if (!app || !isSettled) return [];
  const { deeds } = diary;
  const { open, done, steps } = app.heldTasks();
  const shown = [...open, ...done];
  const held = new Map<string, Task>();
  for (const task of [...shown, ...shown.flatMap(({ id }) => steps[id] ?? [])]) {
    for (const key of [task.clientId, String(task.id)]) if (key) held.set(key, task);
  }

  const touchedElsewhere = new Set<number>();
  const last = new Map<string, Deed>();
  for (const deed of deeds) {
    if (deed.device !== name || !deed.counts) touchedElsewhere.add(deed.thing);
    if (deed.kind !== 'order') last.set(deed.key, deed);
  }
  const complaints = compareOrders(diary, (key) => steps[held.get(key)?.id ?? 0], name);
  for (const [key, { thing, kind, fields }] of last) {
    const parent = diary.parentOf(thing);
    if (touchedElsewhere.has(thing) || (parent && touchedElsewhere.has(parent))) continue;
    if (diary.isOfSeries(thing)) continue;
    const task = held.get(key);
    const isGone = kind === 'delete' || deeds.some((deed) => deed.thing === parent && deed.kind === 'delete');
    const isRight = isGone ? !task : !!task && isAs(task, fields);
    if (isRight) continue;
    const text = `${name}: #${thing} (${key}) should be ${isGone ? 'gone' : JSON.stringify(fields)}`;
    complaints.push({ text: `${text}, but is ${JSON.stringify(task)}`, thing });
  }
  return complaints;
}
