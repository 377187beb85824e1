/*
 * Compares the end state of the service, the devices and the diary of what users did, and returns
 * the differences as complaints. The service is the measure for what devices show, while the diary
 * is the measure for what the service has stored. judge checks all of it, including series and the
 * order of steps; compareOpen looks at the open tasks of one device. Sending and fetching have to
 * be over before judge is called, as a change still under way shows up as a complaint.
 */
import { isFinished, type Task } from '../../src/domain/tasks/task';
import type { Device } from './device';
import type { Deed, Diary } from './diary';
import type { Service } from './service';
import { thingOf } from './user';

export interface Complaint {
  text: string;
  thing?: number;
}

/** What is not as it should be once everything was sent and fetched. */
export async function judge(service: Service, devices: Device[], diary: Diary): Promise<Complaint[]> {
  const tasks = await readTasks(service);
  const { tasks: templates } = await service.read<{ tasks: Task[] }>(
    '/api/tasks/templates/recurrence?archived=false',
  );
  return [
    ...devices.flatMap((device) => compare(device, tasks, templates)),
    ...templates.flatMap((template) => checkSeries(template, tasks)),
    ...compareOrders(diary, (key) => tasks.find(({ clientId }) => clientId === key)?.subtasks),
    ...compareWithDiary(diary, [...tasks, ...tasks.flatMap(({ subtasks }) => subtasks ?? [])]),
  ];
}

/** Whether a device shows the open tasks as the service has them, whatever was pulled. */
export async function compareOpen(service: Service, { name, app }: Device): Promise<Complaint[]> {
  if (!app) return [{ text: `${name} does not run` }];
  const { open, steps } = app.heldTasks();
  const tasks = (await readTasks(service)).filter(({ status }) => !isFinished(status));
  return [
    ...compareLists(`${name} after a start`, open, tasks),
    ...tasks.flatMap(({ id, title, subtasks = [] }) =>
      compareLists(`${name} after a start, steps of #${thingOf({ title })}`, steps[id] ?? [], subtasks),
    ),
  ];
}

async function readTasks(service: Service): Promise<Task[]> {
  const tasks: Task[] = [];
  for (let page = 1; ; page++) {
    const answer = await service.read<{ tasks: Task[]; pagination: { totalPages: number } }>(
      `/api/tasks?limit=500&page=${page}`,
    );
    tasks.push(...answer.tasks);
    if (page >= answer.pagination.totalPages) return tasks;
  }
}

function compare({ name, app }: Device, tasks: Task[], templates: Task[]): Complaint[] {
  if (!app) return [{ text: `${name} does not run` }];
  const held = app.heldTasks();
  const complaints = [
    ...compareLists(name, [...held.open, ...held.done], tasks),
    ...compareLists(`${name}, repeating`, held.templates, templates),
  ];
  for (const parent of tasks) {
    const steps = held.steps[parent.id] ?? [];
    const expected = parent.subtasks ?? [];
    complaints.push(...compareLists(`${name}, steps of #${thingOf(parent)}`, steps, expected));
    // compareLists goes by id and ignores the order of the steps, so that is checked here.
    const [shown, right] = [steps, expected].map((list) => list.map(({ id }) => id).join());
    if (shown !== right) {
      complaints.push({ text: `${name} has steps ${shown}, not ${right}`, thing: thingOf(parent) });
    }
  }
  if (app.waiting() > 0) complaints.push({ text: `${name} still has ${app.waiting()} changes to send` });
  return complaints;
}

/** It depends on the day, and on what is looked at elsewhere. */
const NOT_COMPARED = new Set(['timeCategory', 'subtasks']);

function compareLists(where: string, held: Task[], expected: Task[]): Complaint[] {
  const complaints: Complaint[] = [];
  const complain = (task: Task, text: string) =>
    complaints.push({ text: `${where}: #${thingOf(task)} (${task.id}) ${text}`, thing: thingOf(task) });
  // Holds what has not been found yet. Each held task is taken out once met, so a second copy
  // finds nothing, and what remains at the end is missing.
  const rest = new Map(expected.map((task) => [task.id, task]));
  for (const task of held) {
    const right = rest.get(task.id);
    if (!right) complain(task, 'is not on the service, or shown twice');
    else if (task._isOptimistic) complain(task, 'counts as unconfirmed');
    else {
      // Goes by the service's fields; extra ones that the device holds pass. A field that is
      // absent on the device counts as null.
      for (const [field, value] of Object.entries(right)) {
        const shown = (task as unknown as Record<string, unknown>)[field];
        if (NOT_COMPARED.has(field) || JSON.stringify(shown ?? null) === JSON.stringify(value)) continue;
        complain(task, `has ${field} ${JSON.stringify(shown)}, not ${JSON.stringify(value)}`);
      }
    }
    rest.delete(task.id);
  }
  for (const task of rest.values()) complain(task, 'is missing');
  return complaints;
}

/** A repeating task goes on until its rule ends, and has no occurrence twice. */
function checkSeries(template: Task, tasks: Task[]): Complaint[] {
  const thing = thingOf(template);
  const open = tasks.filter(
    ({ recurrenceMasterId, status }) => recurrenceMasterId === template.id && status === 'PENDING',
  );
  // Users take the dates of several away, which then are alike.
  const dates = open.flatMap(({ startAt, dueAt }) => (startAt || dueAt ? `${startAt} ${dueAt}` : []));
  // A rule with COUNT, such as FREQ=DAILY;COUNT=3, may run out and leave nothing open; one without
  // it has to have an open occurrence.
  const ends = template.rruleString?.includes('COUNT');
  if (open.length === 0 && !ends) return [{ text: `#${thing} does not go on`, thing }];
  if (new Set(dates).size < dates.length) return [{ text: `#${thing} has an occurrence twice`, thing }];
  return [];
}

/** Every task that was added is there once, no deleted one is back, and each is as its newest change left it. */
function compareWithDiary(diary: Diary, stored: Task[]): Complaint[] {
  const { deeds } = diary;
  const complaints: Complaint[] = [];
  const deletions = deeds.filter(({ kind }) => kind === 'delete');

  for (const add of deeds.filter(({ kind }) => kind === 'add')) {
    const { thing, key, parent } = add;
    const complain = (text: string) => complaints.push({ text: `#${thing} (${key}) ${text}`, thing });
    // By number, a second copy under another key is found too; by key, just the task that was
    // added.
    const ofThing = stored.filter((task) => thingOf(task) === thing);
    const ofKey = ofThing.filter(({ clientId }) => clientId === key);
    const itsDeletions = deletions.filter((deed) => deed.key === key || deed.thing === parent);
    // A deletion that does not count leaves both ends open: the task may be there without being
    // back, and gone without being lost.
    const isDeleted = itsDeletions.some(({ counts }) => counts);
    const repeats = diary.isOfSeries(thing);

    // Occurrences of a series share the number, so there just the deleted key itself must be gone;
    // steps in a series are left out.
    if (isDeleted && (repeats ? ofKey : ofThing).length > 0 && !(repeats && parent)) complain('is back');
    if (!repeats && ofThing.length > 1) complain(`is there ${ofThing.length} times`);
    if (add.counts && itsDeletions.length === 0 && ofKey.length !== 1 && !repeats) complain('is lost');
    const [task] = ofKey;
    if (!task || repeats) continue;

    const changes = deeds.filter((deed) => deed.key === key && ['add', 'edit'].includes(deed.kind));
    const newest = Math.max(...changes.filter(({ counts }) => counts).map(({ at }) => at));
    // Changes that do not count but are as new or newer are let in as well. With counting ones at
    // 100 and 200 and another at 250, the task may be as either of the last two left it. If none
    // counts, newest is -Infinity and every change is a candidate.
    const last = changes.filter(({ at }) => at >= newest);
    if (!last.some(({ fields }) => isAs(task, fields))) {
      complain(`should be ${JSON.stringify(last.at(-1)?.fields)}, but is ${JSON.stringify(task)}`);
    }
  }
  return complaints;
}

/** Steps stand as they were put in order last, unless two devices did that; others may stand between them. With `device` only what was done there counts. */
export function compareOrders(
  diary: Diary,
  stepsOf: (key: string) => Task[] | undefined,
  device?: string,
): Complaint[] {
  const { deeds } = diary;
  const last = new Map<string, Deed | null>();
  for (const deed of deeds) {
    if (deed.kind !== 'order') continue;
    const before = last.get(deed.key);
    // Undefined means no order so far, null that the outcome is open. After phone, phone the
    // second order stands; after phone, browser it is null and stays so, whoever comes next.
    const isAlone = deed.counts && before !== null && (!before || before.device === deed.device);
    last.set(deed.key, isAlone ? deed : null);
  }
  const deleted = deeds.filter(({ kind }) => kind === 'delete').map(({ key }) => key);
  return [...last.values()].flatMap((deed) => {
    if (!deed || (device && deed.device !== device) || diary.isOfSeries(deed.thing)) return [];
    const { key, thing } = deed;
    // What was deleted on one device may be put in order on the other until that one hears of it.
    if (deleted.includes(key)) return [];
    const order = (deed.order ?? []).filter((id) => !deleted.includes(id));
    const steps = (stepsOf(key) ?? []).map(({ clientId }) => clientId ?? '');
    const shown = steps.filter((id) => order.includes(id));
    // Both lists are cut to the steps they share: order a, b, c against b, x, a leaves b, a beside
    // a, b, which is a complaint.
    const right = order.filter((id) => steps.includes(id));
    if (shown.join() === right.join()) return [];
    return [{ text: `#${thing} (${key}) has its steps as ${shown}, not ${right}`, thing }];
  });
}

/**
 * Strict equality, so a field cleared to null has to be null, not absent. Without fields it holds
 * for any task.
 */
export const isAs = (task: Task, fields: object): boolean =>
  Object.entries(fields).every(([field, value]) => task[field as keyof Task] === value);
