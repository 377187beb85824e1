import { appointmentOf, eventOf, linkOf, NOW, taskOf, ZONE } from '@/domain/calendar/sync/eventFixture';
import type { Task } from '@/domain/tasks/task';
import type { EventChange, EventRow, PhoneCalendarInfo } from '@/platform/phoneCalendarTypes';
import { type CalendarMemory, type CalendarSyncWorld, runCalendarSync } from './runCalendarSync';

const [GYM, YOGA] = [taskOf(1), taskOf(2)];

function makeWorld(tasks: Task[], rows: EventRow[] = [], links: CalendarMemory['links'] = []) {
  let memory: CalendarMemory = { userId: 'ada', links, newestId: 99 };
  const calendar = { id: 1, isSynced: true, isLocal: false } as PhoneCalendarInfo;
  const write = jest.fn(async (change: EventChange) => {
    if ('columns' in change && !('id' in change)) {
      const id = 100 + rows.length;
      const made = {
        id,
        syncId: null,
        seriesId: null,
        status: null,
        answer: null,
        isDirty: 1,
        bornId: id,
      } as const;
      rows.push({ ...change.columns, ...made, marker: change.marker });
    }
    if ('delete' in change)
      rows.splice(
        rows.findIndex(({ id }) => id === change.id),
        1,
      );
  });
  const service = {
    all: async () => tasks,
    find: jest.fn(async ({ id }: Pick<Task, 'id'>) => tasks.find((task) => task.id === id) ?? null),
    create: jest.fn(),
    change: jest.fn(),
    delete: jest.fn(),
  };
  const world = {
    ...{ userId: 'ada', device: 'here', calendarId: 1, isOver: () => false, tasks: service },
    now: () => ({ now: NOW, zone: ZONE, reads: true, wants: () => true }),
    phone: {
      write,
      calendars: async () => [calendar],
      events: async () => [...rows],
      event: async (id: number) => rows.find((row) => row.id === id) ?? null,
      marked: async () => rows.filter(({ marker }) => marker !== null),
    },
    memory: {
      read: () => memory,
      async save(changes: Partial<CalendarMemory>) {
        memory = { ...memory, ...changes };
      },
    },
  } satisfies CalendarSyncWorld;
  return { ...world, calendar };
}

test('while its account isn’t synced, a calendar is left alone', async () => {
  const world = makeWorld([GYM]);
  world.calendar.isSynced = false;
  expect(await runCalendarSync(world)).toEqual({ is: 'notSynced' });
  expect(world.phone.write).not.toHaveBeenCalled();
});

test('an event goes only once its link says so: the app may end in between', async () => {
  const rows = [eventOf(GYM), appointmentOf(GYM, { id: 30, syncId: 'own' })];
  const world = makeWorld([GYM], rows, [linkOf(GYM)]);
  const known: CalendarMemory['links'][] = [];
  world.phone.write.mockImplementation(async () => {
    known.push(world.memory.read().links);
  });
  await runCalendarSync(world);
  expect(known[0]).toContainEqual(linkOf(GYM, { isLeaving: true }));
});

test('what the user takes out of the calendar between two runs is deleted', async () => {
  const rows = [eventOf(GYM), eventOf(YOGA)];
  const world = makeWorld([GYM, YOGA], rows, [linkOf(GYM), linkOf(YOGA)]);
  await world.memory.save({ newestId: 0 });
  await runCalendarSync(world);
  rows.shift();
  await runCalendarSync(world);
  expect(world.tasks.delete.mock.calls[0]).toEqual([GYM]);
});

test('… but not a task that was finished and opened again: another phone may have taken its event out', async () => {
  const [tasks, rows] = [
    [GYM, YOGA],
    [eventOf(GYM), eventOf(YOGA)],
  ];
  const world = makeWorld(tasks, rows);
  await runCalendarSync(world);
  tasks[0] = { ...GYM, updatedAt: '2030-05-01T08:00:00.000Z' };
  await runCalendarSync(world);
  rows.shift();
  await runCalendarSync(world);
  expect(world.tasks.delete).not.toHaveBeenCalled();
  expect(rows.map(({ title }) => title)).toEqual([YOGA.title, GYM.title]);
});

test('an invitation that is declined and accepted again gets a task of another name', async () => {
  const [tasks, rows] = [[] as Task[], [appointmentOf(GYM)]];
  const world = makeWorld(tasks, rows);
  world.tasks.create.mockImplementation(async ({ clientId }) => {
    tasks.push({ ...GYM, id: world.tasks.create.mock.calls.length, clientId });
    return tasks[0];
  });
  world.tasks.delete.mockImplementation(async () => tasks.pop());
  for (const answer of [1, 2, 1]) {
    rows[0] = appointmentOf(GYM, { answer });
    await runCalendarSync(world);
  }
  expect(tasks).toMatchObject([{ id: 2, clientId: 'device-calendar:sync11~1' }]);
});

test('a declined invitation leaves its task to the copy that the user put into another calendar', async () => {
  const [declined, copy] = [{ answer: 2 }, { id: 30, syncId: 'copy', calendarId: 2 }].map((row) =>
    appointmentOf(GYM, row),
  );
  const world = makeWorld([GYM], [], [linkOf(GYM, { kind: 'imported' })]);
  const phone = {
    ...world.phone,
    calendars: async () => [world.calendar, { ...world.calendar, id: 2 }],
    events: async (id: number) => [declined, copy].flatMap((row) => (row?.calendarId === id ? row : [])),
  };
  await runCalendarSync({ ...world, phone });
  expect(world.tasks.delete).not.toHaveBeenCalled();
  expect(world.memory.read().links).toMatchObject([{ taskId: 1, eventId: 30 }]);
});

test('another phone’s event stays when its task is done here and open again at the service', async () => {
  const world = makeWorld([taskOf(1, { status: 'COMPLETED' })], [eventOf(GYM, {}, { device: 'there' })]);
  world.tasks.find.mockResolvedValue(GYM);
  await runCalendarSync(world);
  expect(world.phone.write).not.toHaveBeenCalled();
});

test('a series that is made from an appointment is remembered as a whole, not by its first date', async () => {
  const world = makeWorld([], [appointmentOf(taskOf(1, { rruleString: 'FREQ=WEEKLY' }))]);
  world.tasks.create.mockResolvedValue(taskOf(8, { recurrenceMasterId: 7 }));
  await runCalendarSync(world);
  expect(world.memory.read().links).toMatchObject([{ kind: 'imported', taskId: 7 }]);
});

test('once the user has left, nothing more is written', async () => {
  const world = makeWorld([GYM, YOGA]);
  await runCalendarSync({ ...world, isOver: () => world.phone.write.mock.calls.length > 0 });
  expect(world.phone.write).toHaveBeenCalledTimes(1);
});

test('what can’t be written is told, and keeps nothing else out of the calendar', async () => {
  const world = makeWorld([GYM, YOGA]);
  const refusal = new Error('Refused');
  world.phone.write.mockRejectedValueOnce(refusal);
  expect(await runCalendarSync(world)).toEqual({ is: 'finished', errors: [refusal] });
  expect((await world.phone.events()).map(({ title }) => title)).toEqual([YOGA.title]);
});

test('a service that can’t be reached is asked once, and events are written meanwhile', async () => {
  const renamed = [GYM, YOGA].map((task) => eventOf(task, { title: `Big ${task.title}` }));
  const world = makeWorld([GYM, YOGA, taskOf(3)], renamed, [linkOf(GYM), linkOf(YOGA)]);
  world.tasks.find.mockRejectedValue(new Error('Network Error'));
  expect(await runCalendarSync(world)).toMatchObject({ is: 'finished', errors: [{}, {}] });
  expect(world.tasks.find).toHaveBeenCalledTimes(1);
  expect(await world.phone.events()).toHaveLength(3);
});

test('a task that the service holds otherwise waits, and keeps no other out of the calendar', async () => {
  const world = makeWorld([GYM, YOGA], [eventOf(GYM, { title: 'Sports' })], [linkOf(GYM)]);
  world.tasks.find.mockResolvedValue({ ...GYM, updatedAt: '2030-05-01T08:00:00.000Z' });
  await runCalendarSync(world);
  expect(world.tasks.change).not.toHaveBeenCalled();
  expect((await world.phone.events()).map(({ title }) => title)).toEqual(['Sports', YOGA.title]);
});
