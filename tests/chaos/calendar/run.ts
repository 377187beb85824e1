import {
  type EventFields,
  FIELDS,
  fieldsOfEvent,
  fieldsOfTask,
  hasOnlyNextDate,
  repeats,
} from '@/domain/calendar/sync/eventFields';
import { isOriginal, printOf, readMarker } from '@/domain/calendar/sync/marker';
import { CALENDAR_EVENT_CLIENT_ID_PREFIX, isDeclined, isOver } from '@/domain/calendar/sync/planDraft';
import type { Task, TaskMutationInput } from '@/domain/tasks/task';
import type { EventRow } from '@/platform/phoneCalendarTypes';
import {
  type CalendarMemory,
  type CalendarSyncWorld,
  runCalendarSync,
} from '@/sync/calendar/runCalendarSync';
import { CalendarAccount, CalendarStore, type HeldEvent, type Truth } from '../../phone/calendarStore';
import { Random } from '../random';
import { TaskService } from './taskService';

const ZONES = ['Europe/Berlin', 'America/New_York', 'Asia/Kolkata', 'Pacific/Auckland'];
const RULES = [
  'FREQ=WEEKLY',
  'FREQ=DAILY;COUNT=5',
  'FREQ=MONTHLY;BYDAY=1MO',
  'FREQ=WEEKLY;INTERVAL=2;BYDAY=TU,MO;UNTIL=20300630',
  'FREQ=MONTHLY;BYDAY=MO,TU,WE,TH,FR;BYSETPOS=-1',
];
const HOUR = 3_600_000;
const DAY = 24 * HOUR;
/** Two days before the clocks go forward in Berlin. */
const START = Date.UTC(2030, 2, 28, 9);

interface Phone {
  name: string;
  zone: string;
  userId: string;
  calendar: CalendarStore;
  calendarId: number;
  memory: CalendarMemory;
  /** The task list as it was last pulled. */
  tasks: Task[];
  isRunning: boolean;
  /** Whether what happens in its calendar changes tasks. */
  reads: boolean;
  isOnline: boolean;
  isAllowed: boolean;
}

/** Two phones on one Google calendar; `complaints` is empty when the app kept its promise. */
export async function runCalendarChaos(seed: number, steps = 60) {
  const random = new Random(seed);
  const diary: string[] = [];
  const complaints: string[] = [];
  const tell = (text: string) => diary.push(text);
  const complain = (text: string) => {
    tell(`!!! ${text}`);
    complaints.push(text);
  };
  let now = START;
  let lastTitle = 0;
  let isCalm = false;
  const service = new TaskService(() => new Date(++now).toISOString());
  const newTitle = () => `${random.pick(['Dentist', 'Plants', 'Report'])} ${++lastTitle}`;
  /** When somebody typed a title. */
  const typedAt = new Map<string, number>();
  const typedInApp = new Map<string, number>();
  /** What the user took out of a calendar: tasks by their ids, appointments by their names. */
  const takenOut = new Set<string>();
  /** Of events that were moved to another calendar. */
  const formerNames = new Map<Truth, string[]>();
  /** Appointments of which a task was made for Ada. */
  const madeFrom = new Set<Truth>();

  const account = new CalendarAccount();
  const phones = ['a', 'b'].map((name): Phone => {
    const calendar = new CalendarStore(account, random.next);
    calendar.onWrite = (held, change) => judgeWrite(calendar, held, 'id' in change);
    return {
      name,
      zone: random.pick(ZONES) as string,
      userId: 'ada',
      calendar,
      calendarId: name === 'a' || random.chance(0.7) ? 1 : 2,
      memory: { userId: null, links: [], newestId: 0 },
      tasks: [],
      isRunning: false,
      reads: random.chance(0.8),
      isOnline: true,
      isAllowed: true,
    };
  });

  for (let step = 0; step < steps; step++) await live();
  await comeToRest();
  return { diary, complaints };

  async function live(): Promise<void> {
    now += random.below(6) * HOUR;
    const phone = random.pick(phones) as Phone;
    const doing = random.weighted({ calendar: 6, app: 6, run: 8, account: 6, world: 1.5 });
    if (doing === 'calendar') workInCalendar(phone);
    else if (doing === 'app') workInApp(phone);
    else if (doing === 'run') await run(phone);
    else if (doing === 'account') phone.calendar.synchronise(random.pick([0.4, 1]) as number);
    else changeWorld(phone);
  }

  async function run(phone: Phone): Promise<boolean> {
    if (phone.isRunning) return false;
    phone.isRunning = true;
    tell(`${phone.name}: run`);
    try {
      const outcome = await runCalendarSync(worldOf(phone));
      if (isCalm && outcome.is === 'finished') for (const error of outcome.errors) complain(`${error}`);
      return outcome.is === 'finished';
    } catch (error) {
      tell(`${phone.name}: ${(error as Error).message}`);
      return false;
    } finally {
      phone.isRunning = false;
    }
  }

  function worldOf(phone: Phone): CalendarSyncWorld {
    const { calendar, userId, name, calendarId } = phone;
    let hasEnded = false;
    /** Between any two calls the app may end, and others go on. */
    const call = async <Value>(
      needs: 'isAllowed' | 'isOnline' | null,
      work: () => Value | Promise<Value>,
    ): Promise<Value> => {
      if (!isCalm && !hasEnded) {
        hasEnded = random.chance(0.03);
        if (random.chance(0.05)) await live();
      }
      if (hasEnded) throw new Error('The app has ended');
      if (needs && !phone[needs]) throw new Error(`Not ${needs}`);
      return work();
    };
    return {
      userId,
      device: name,
      calendarId,
      isOver: () => phone.userId !== userId || phone.calendarId !== calendarId,
      now: () => ({ now, zone: phone.zone, reads: phone.reads, wants: () => true }),
      phone: {
        calendars: () => call('isAllowed', () => calendar.calendars()),
        events: (id) => call('isAllowed', () => calendar.events(id)),
        event: (id) => call('isAllowed', () => calendar.event(id)),
        marked: () => call('isAllowed', () => calendar.marked()),
        write: (change) =>
          call('isAllowed', () => {
            tell(`${name}: writes ${JSON.stringify(change)}`);
            return calendar.write(change);
          }),
      },
      tasks: {
        all: () =>
          call(null, () => {
            if (isCalm || (phone.isOnline && random.chance(0.7))) phone.tasks = service.of(userId);
            return phone.tasks.filter((task) => task.userId === userId);
          }),
        find: ({ id }) => call('isOnline', () => service.tasks.get(id) ?? null),
        create: (request) =>
          call('isOnline', () => {
            tell(`${name}: makes a task ${JSON.stringify(request)}`);
            const count = service.tasks.size;
            const task = service.create(request, userId);
            if (service.tasks.size > count) judgeImport(calendar, userId, request.clientId);
            return task;
          }),
        change: (task, changes) =>
          call('isOnline', () => {
            tell(`${name}: changes task ${task.id} ${JSON.stringify(changes)}`);
            const current = service.tasks.get(task.id);
            if (!current) return;
            if (task.isRecurrenceTemplate && changes.rruleString === null)
              service.endSeries(current, changes);
            else service.change(task.id, changes, task.updatedAt);
            const { title = '' } = service.tasks.get(task.id) ?? {};
            if (title !== current.title && (typedAt.get(title) ?? 0) < (typedInApp.get(current.title) ?? 0)) {
              complain(`An older title took the place of "${current.title}"`);
            }
          }),
        delete: (task) =>
          call('isOnline', () => {
            if (!service.tasks.has(task.id)) return;
            tell(`${name}: deletes task ${task.id} "${task.title}"`);
            const clientIds = service.of(userId).flatMap((other) => {
              return other.id === task.id || other.recurrenceMasterId === task.id
                ? (other.clientId ?? [])
                : [];
            });
            const names = [`${task.id}`, ...clientIds.map(nameIn)];
            const fields = task.timezone && fieldsOfTask(task, task.timezone, now);
            const isMoved = calendar.shown().some(({ row, truth }) => {
              const isIts = formerNames.get(truth)?.some((each) => names.includes(each));
              return isIts && fields && isTwin(fields, row, task.timezone ?? '');
            });
            if (isMoved || !names.some((each) => takenOut.has(each)))
              complain(`Task ${task.id} "${task.title}" was lost`);
            service.delete(task.id);
          }),
      },
      memory: {
        read: () => phone.memory,
        save: (changes) =>
          call(null, () => {
            phone.memory = JSON.parse(JSON.stringify({ ...phone.memory, ...changes }));
          }),
      },
    };
  }

  function judgeWrite(calendar: CalendarStore, { row, truth }: HeldEvent, isChange: boolean): void {
    if (isChange) {
      if (truth.isUsers) complain(`The app changed the user's own "${row.title}"`);
      return;
    }
    const { zone = 'UTC' } = readMarker(row.marker) ?? {};
    for (const other of calendar.shown(row.calendarId)) {
      // A copy of an event that had no seal yet may be the event.
      if (readMarker(other.row.marker)?.seal === '') continue;
      const isKnown = other.truth.isUsers && other.changedAt <= (calendar.readAt.get(row.calendarId) ?? 0);
      if (isKnown && isTwin(fieldsOfEvent(row), other.row, zone)) {
        complain(`The app wrote "${row.title}" beside the user's own one`);
      }
    }
  }

  function judgeImport(calendar: CalendarStore, userId: string, clientId: string): void {
    const source = calendar.shown().find(({ row }) => nameIn(clientId) === (row.syncId ?? `#${row.id}`));
    if (!source) return;
    const { row, truth } = source;
    if (!truth.isUsers) complain(`A task was made from the app's "${row.title}"`);
    const isKnown = source.changedAt <= (calendar.readAt.get(row.calendarId) ?? 0);
    if (isDeclined(row) && isKnown) complain(`A task was made from the declined "${row.title}"`);
    if (userId !== 'ada') return;
    if (madeFrom.has(truth)) complain(`Two tasks were made from "${row.title}"`);
    madeFrom.add(truth);
  }

  function type(title: string): string {
    typedAt.set(title, ++now);
    return title;
  }

  function someSchedule(): Pick<Task, 'startAt' | 'dueAt'> {
    const start = Math.floor(now / HOUR) * HOUR + (random.below(20) - 4) * DAY + random.below(24) * HOUR;
    const [from, to] = [start, start + (1 + random.below(3)) * HOUR].map((at) => new Date(at).toISOString());
    return random.pick([
      { startAt: null, dueAt: to as string },
      { startAt: from as string, dueAt: null },
      { startAt: from as string, dueAt: to as string },
    ]) as Pick<Task, 'startAt' | 'dueAt'>;
  }

  function workInApp(phone: Phone): void {
    const task = random.pick(service.shownTo(phone.userId));
    const doing = random.weighted({
      add: 4,
      rename: 2,
      move: 2,
      note: 1,
      finish: 1,
      reopen: 1,
      undate: 0.5,
      drop: 1,
    });
    if (!task || doing === 'add') {
      const timezone = random.chance(0.7) ? phone.zone : null;
      const rruleString = random.chance(0.2) ? random.pick(RULES) : null;
      const title = type(newTitle());
      const added = service.create({ title, ...someSchedule(), timezone, rruleString }, phone.userId);
      const told = ['id', 'title', 'startAt', 'dueAt', 'timezone', 'rruleString', 'recurrenceMasterId'];
      tell(`${phone.name}: new task ${JSON.stringify(added, told)}`);
    } else {
      tell(`${phone.name}: ${doing} task ${task.id} "${task.title}"`);
      const change = (changes: TaskMutationInput) => service.change(task.id, changes);
      if (doing === 'rename') {
        const title = type(newTitle());
        typedInApp.set(title, now);
        change({ title });
      }
      if (doing === 'move') change(someSchedule());
      if (doing === 'note') change({ description: newTitle() });
      if (doing === 'finish') change({ status: 'COMPLETED' });
      if (doing === 'reopen' && !task.rruleString) change({ status: 'PENDING' });
      if (doing === 'undate') change({ startAt: null, dueAt: null });
      if (doing === 'drop') service.delete(task.id);
    }
    phone.tasks = service.of(phone.userId);
  }

  function workInCalendar({ name, calendar, zone, userId }: Phone): void {
    const held = random.pick(calendar.shown().filter(({ row }) => row.seriesId === null));
    const doing = random.weighted({
      add: 4,
      rename: 2,
      move: 2,
      note: 1,
      drop: 1,
      copy: 1,
      repeat: 0.3,
      once: 0.3,
      moveOne: 1,
      cancelOne: 1,
      split: 1,
      transfer: 1,
      decline: 1,
    });
    if (!held || doing === 'add') {
      // Some say what a task says.
      const twin = random.chance(0.3) && random.pick(service.shownTo(userId));
      const fields = twin && fieldsOfTask(twin, twin.timezone ?? zone, now);
      const row = fields ? rowOf(fields, zone) : newRow(zone);
      calendar.put({ ...row, calendarId: 1 + random.below(2) });
      tell(`${name}: own ${JSON.stringify(row)}`);
      return;
    }
    const { row } = held;
    tell(`${name}: ${doing} ${held.truth.isUsers ? 'own' : 'event'} ${row.id} "${row.title}"`);
    const by = row.isAllDay ? DAY * (1 + random.below(4)) : HOUR * (1 + random.below(40));
    const moved = { start: row.start + by, end: row.end === null ? null : row.end + by };
    const copy = { ...row, syncId: null, ...(random.chance(0.5) && { marker: null, bornId: null }) };
    if (doing === 'rename') calendar.change(held, { title: type(newTitle()) });
    if (doing === 'move') calendar.change(held, moved);
    if (doing === 'note') calendar.change(held, { notes: `${newTitle()}<br>&amp; a card` });
    if (doing === 'decline' && held.truth.isUsers) {
      takenOut.add(row.syncId ?? `#${row.id}`);
      // A task that went with the invitation may come again with it.
      madeFrom.delete(held.truth);
      calendar.change(held, { answer: isDeclined(row) ? 1 : 2 });
    }
    if (doing === 'drop' || doing === 'transfer') {
      const called = held.truth.isUsers ? (row.syncId ?? `#${row.id}`) : `${held.truth.taskId}`;
      takenOut.add(called);
      calendar.remove(held);
      if (doing === 'drop') return;
      // Calendar apps write it anew there.
      const { truth } = calendar.put({ ...copy, calendarId: 3 - row.calendarId });
      formerNames.set(truth, [called, ...(formerNames.get(held.truth) ?? [])]);
      return;
    }
    if (doing === 'copy') calendar.put({ ...copy, ...(random.chance(0.7) && moved) });
    if (doing === 'repeat' && !row.rule) {
      calendar.change(held, { rule: 'FREQ=WEEKLY', duration: row.isAllDay ? 'P1D' : 'P3600S', end: null });
    }
    if (!row.rule) return;
    const end = row.start + (row.isAllDay ? DAY : HOUR);
    const single = { ...row, syncId: null, seriesId: row.id, rule: null, duration: null, end };
    if (doing === 'once') calendar.change(held, { rule: null, duration: null, end });
    if (doing === 'moveOne') calendar.put({ ...single, start: row.start + by, end: end + by });
    if (doing === 'cancelOne') calendar.put({ ...single, status: 2 });
    if (doing === 'split') {
      const next = row.start + 14 * DAY;
      const last = new Date(next - 1000).toISOString().replace(/[-:]|\.\d+/g, '');
      const until = row.isAllDay ? last.slice(0, 8) : last;
      calendar.change(held, { rule: `${row.rule.replace(/;(COUNT|UNTIL)=\w+/, '')};UNTIL=${until}` });
      calendar.put({ ...copy, start: next });
    }
  }

  function newRow(zone: string): Omit<EventRow, 'id'> {
    const { startAt, dueAt } = someSchedule();
    const rule = random.chance(0.3) ? (random.pick(RULES) as string) : '';
    const day = (at: string, days: number) =>
      new Date(Date.parse(at) + days * DAY).toISOString().slice(0, 10);
    const when = startAt
      ? `${startAt}/${dueAt ?? new Date(Date.parse(startAt) + HOUR).toISOString()}`
      : `${day(dueAt as string, 0)}/${day(dueAt as string, 1 + random.below(3))}`;
    const notes = random.chance(0.5) ? 'Bring <b>the X-ray</b>' : '';
    return rowOf({ title: type(newTitle()), notes, when, rule }, zone);
  }

  function changeWorld(phone: Phone): void {
    const doing = random.weighted({
      target: 2,
      empty: 1,
      pause: 1,
      zone: 1,
      user: 1,
      isOnline: 2,
      isAllowed: 1,
      install: 0.5,
    });
    tell(`${phone.name}: ${doing}`);
    const { calendar } = phone;
    if (doing === 'target') {
      phone.calendarId = 3 - phone.calendarId;
      phone.memory = { ...phone.memory, newestId: 0 };
    }
    if (doing === 'empty') calendar.empty();
    if (doing === 'zone') phone.zone = random.pick(ZONES) as string;
    if (doing === 'user') phone.userId = phone.userId === 'ada' ? 'bob' : 'ada';
    if (doing === 'isOnline' || doing === 'isAllowed') phone[doing] = !phone[doing];
    if (doing === 'install') {
      phone.memory = { userId: null, links: [], newestId: 0 };
    }
    if (doing !== 'pause') return;
    const isSynced = !calendar.shownCalendars[0]?.isSynced;
    calendar.shownCalendars = calendar.shownCalendars.map((each) =>
      each.id === 1 ? { ...each, isSynced } : each,
    );
    if (!isSynced) calendar.empty();
  }

  async function comeToRest(): Promise<void> {
    isCalm = true;
    tell('--- rest');
    for (const phone of phones) {
      Object.assign(phone, { isOnline: true, isAllowed: true });
      phone.calendar.shownCalendars = phone.calendar.shownCalendars.map((each) => ({
        ...each,
        isSynced: true,
      }));
    }
    let last = '';
    for (let round = 0; ; round++) {
      const isDone: boolean[] = [];
      for (const phone of phones) {
        phone.calendar.synchronise(1);
        isDone.push(await run(phone));
        phone.calendar.synchronise(1);
      }
      const all = JSON.stringify([
        [...service.tasks],
        [...account.events],
        phones.map(({ memory }) => memory),
      ]);
      if (all === last && isDone.every(Boolean)) break;
      last = all;
      if (round > 12) return complain('It never comes to rest');
    }
    for (const phone of phones) judge(phone);
  }

  /** Each dated open task has one event that says the same, or an appointment that does. */
  function judge({ name, calendar, calendarId, userId, zone, reads }: Phone): void {
    const rows = calendar.shown(calendarId);
    for (const { row, truth } of calendar.shown()) {
      const marker = readMarker(row.marker);
      if (truth.isUsers || !marker || row.seriesId !== null || !isOriginal(row, marker, name)) continue;
      if (marker.device !== name) continue;
      const isOfTask = service.tasks.has(marker.taskId);
      if (marker.userId === userId && row.calendarId === calendarId && isOfTask) continue;
      complain(`${name}: "${row.title}" was left behind`);
    }
    const imported = new Set(
      service.of(userId).flatMap(({ id, clientId, recurrenceMasterId }) => {
        return clientId?.startsWith(CALENDAR_EVENT_CLIENT_ID_PREFIX) ? [recurrenceMasterId ?? id] : [];
      }),
    );
    for (const task of service.shownTo(userId)) {
      if (imported.has(task.id)) continue;
      // What came back after its calendar was set up anew, before it had its seal, can't be told from a copy.
      const isLost = ({ row }: HeldEvent) => {
        const marker = readMarker(row.marker);
        return marker?.seal === '' && !isOriginal(row, marker, name);
      };
      const all = rows.filter(
        ({ truth, row }) => !truth.isUsers && truth.taskId === task.id && row.seriesId === null,
      );
      const events = all.filter((held) => !isLost(held));
      const marked = events[0] && readMarker(events[0].row.marker);
      const itsZone = task.timezone || marked?.zone || zone;
      const fields = fieldsOfTask(task, itsZone, now);
      const isOpen = fields && !isOver(task);
      const what = `${name}: task ${task.id} "${task.title}"`;
      // Where nothing is read back, a series that was split ends in the calendar alone.
      const shown = events[0] && fieldsOfEvent(events[0].row);
      const isSplit = (row: EventRow) =>
        !!shown?.rule && shown.title === fields?.title && !isTwin(shown, row, itsZone);
      const twins = calendar
        .shown()
        .filter((held) => (held.truth.isUsers || isLost(held)) && !isSplit(held.row))
        .filter(({ row }) => fields && isTwin(fields, row, itsZone));
      const twin = twins.find(({ row }) => row.calendarId === calendarId);
      // One in another calendar may stand for the task, and so may a copy of an event that had no seal yet.
      const isOpenToBoth = twins.some((other) => other !== twin || readMarker(other.row.marker)?.seal === '');
      if (isOpen && (isOpenToBoth || all.length > events.length) && events.length < 2) continue;
      // Where nothing is read back, what the user did to an event stays until its task changes.
      const theirs = events[0] && fieldsOfEvent(events[0].row);
      if (!reads && takenOut.has(`${task.id}`) && events.length === 0) continue;
      if (fields && theirs && marked) {
        const prints = printOf(theirs);
        for (const field of FIELDS) {
          const isRead = reads && !(hasOnlyNextDate(task) && (field === 'when' || field === 'rule'));
          if (!isRead && prints[field] !== marked.agreed[field]) theirs[field] = fields[field];
        }
      }
      if (!isOpen || twin) {
        if (events.length > 0) complain(`${what} has an event too many`);
      } else if (events.length !== 1) complain(`${what} has ${events.length} events`);
      else if (JSON.stringify(theirs) !== JSON.stringify(fields)) {
        complain(`${what} says ${JSON.stringify(fields)}, its event ${JSON.stringify(theirs)}`);
      }
    }
  }
}

/** What the appointment is called from which a task was made. */
const nameIn = (clientId: string) => clientId.split(':').at(-1)?.replace(/~.*/, '') ?? '';

/** As a calendar app writes it. */
function rowOf({ title, notes, when, rule }: EventFields, zone: string): Omit<EventRow, 'id'> {
  const [from = '', to = ''] = when.split('/');
  const [start, end] = [Date.parse(from), Date.parse(to)];
  const isAllDay = from.length === 10;
  return {
    calendarId: 1,
    title,
    notes,
    start,
    end: rule ? null : end,
    duration: rule ? `P${isAllDay ? `${(end - start) / DAY}D` : `${(end - start) / 1000}S`}` : null,
    isAllDay: isAllDay ? 1 : 0,
    timezone: isAllDay ? 'UTC' : zone,
    rule: rule || null,
    syncId: null,
    seriesId: null,
    status: null,
    answer: null,
    marker: null,
    bornId: null,
    isDirty: 1,
  };
}

const isTwin = (fields: EventFields, row: EventRow, zone: string) =>
  row.seriesId === null && row.status !== 2 && !isDeclined(row) && repeats(fields, fieldsOfEvent(row), zone);
