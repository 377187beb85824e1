import { normalizeTaskFromApi, normalizeTaskTimeFields } from './normalizeTask';
import { makeTask } from './taskFixture';
import { dedupeByIdOrClientId, findTask, upsertIntoList } from './taskLists';
import { mergeTaskWithLww } from './taskMerge';

const at = (minute: string) => `2024-05-10T10:${minute}:00.000Z`;

test.each([
  ['equal server stamps', { serverUpdatedAt: at('00') }, { serverUpdatedAt: at('00') }, 'incoming'],
  ['an older answer', { serverUpdatedAt: at('01') }, { serverUpdatedAt: at('00') }, 'local'],
  [
    'a first confirmation, whatever the client stamps',
    { clientUpdatedAt: at('30') },
    { clientUpdatedAt: at('00'), serverUpdatedAt: at('00') },
    'incoming',
  ],
  [
    'an unconfirmed change that is newer',
    { _isOptimistic: true, clientUpdatedAt: at('05') },
    { clientUpdatedAt: at('00'), serverUpdatedAt: at('50') },
    'local',
  ],
  [
    'an unconfirmed change that the service has seen',
    { _isOptimistic: true, clientUpdatedAt: at('05') },
    { clientUpdatedAt: at('05'), serverUpdatedAt: at('05') },
    'incoming',
  ],
  [
    'neither was ever confirmed',
    { clientUpdatedAt: at('05') },
    { clientUpdatedAt: '', updatedAt: at('04') },
    'local',
  ],
])('last writer wins: %s', (_name, local, incoming, winner) => {
  const merged = mergeTaskWithLww(
    makeTask({ title: 'local', ...local }),
    makeTask({ title: 'incoming', ...incoming }),
  );
  expect(merged.title).toBe(winner);
});

test('a newer local change keeps its fields and its mark, and takes what only the service knows', () => {
  const local = makeTask({
    id: -5,
    title: 'newer',
    dueAt: at('30'),
    dueAtLocal: '2024-05-10 12:30:00',
    _isOptimistic: true,
    clientUpdatedAt: at('05'),
  });
  const incoming = makeTask({
    id: 7,
    title: 'older',
    dueAtLocal: '2024-05-10 12:00:00',
    serverUpdatedAt: at('06'),
    clientUpdatedAt: at('00'),
    _count: { subTasks: 2, completedSubTasks: 1 },
  });
  expect(mergeTaskWithLww(local, incoming)).toMatchObject({
    id: 7,
    title: 'newer',
    dueAt: at('30'),
    dueAtLocal: '2024-05-10 12:00:00',
    serverUpdatedAt: at('06'),
    _isOptimistic: true,
    _count: { subTasks: 2 },
  });
  expect(mergeTaskWithLww(local, { ...incoming, clientUpdatedAt: at('05') })._isOptimistic).toBe(false);
});

test("the snapshot of a task made offline does not put its own id back over the service's", () => {
  const known = makeTask({ id: 7, clientId: 'c' });
  const snapshot = makeTask({ id: -5, clientId: 'c', title: 'edited', clientUpdatedAt: at('05') });
  expect(mergeTaskWithLww(known, snapshot)).toMatchObject({ id: 7, title: 'edited' });
});

test('a time that was removed elsewhere takes its wall time along', () => {
  const wallTime = '2024-05-10 10:00:00';
  const local = makeTask({
    dueAt: at('00'),
    dueAtLocal: wallTime,
    completedAt: at('00'),
    completedAtLocal: wallTime,
  });
  const incoming = makeTask({ dueAt: null, completedAt: null, serverUpdatedAt: at('10') });
  const merged = mergeTaskWithLww(local, incoming);
  expect(merged).toMatchObject({ dueAt: null, dueAtLocal: null, completedAt: null, completedAtLocal: null });
  expect(normalizeTaskTimeFields({ ...local, dueAt: null, completedAtLocal: 'x' })).toMatchObject({
    dueAtLocal: null,
    completedAtLocal: 'x',
  });
});

test('a field that the winner lacks keeps its value, one that it clears goes', () => {
  const local = makeTask({ description: 'text', category: 'home' });
  const merged = mergeTaskWithLww(local, {
    ...makeTask({ description: null, serverUpdatedAt: at('10') }),
    category: undefined,
  });
  expect(merged).toMatchObject({ description: null, category: 'home' });
});

test('a list finds its tasks through every change', () => {
  const rest = makeTask({ id: 2, clientId: 'b' });
  let list = [makeTask({ id: -1, clientId: 'a' }), rest];
  expect(findTask(list, -1)?.clientId).toBe('a');

  list = upsertIntoList(list, makeTask({ id: 9, clientId: 'a', serverUpdatedAt: at('10') }));
  expect(list.map(({ id }) => id)).toEqual([9, 2]);
  expect([findTask(list, 9)?.clientId, findTask(list, -1)]).toEqual(['a', undefined]);

  list = upsertIntoList(list, makeTask({ id: 3 }));
  expect(list.map(({ id }) => id)).toEqual([3, 9, 2]);

  // Two entries that turn out to be one task go together.
  expect(dedupeByIdOrClientId(list, { id: 3, clientId: 'b' }).map(({ id }) => id)).toEqual([9]);
  const twins = [makeTask({ id: 4, title: 'first' }), makeTask({ id: 4, title: 'second' }), rest];
  expect(findTask(twins, 4)?.title).toBe('first');
  expect(dedupeByIdOrClientId(twins, makeTask({ id: 4 }))).toEqual([rest]);
});

test.each([
  [
    'unknown words',
    { status: 'DONE', priority: 'CRITICAL' },
    { status: 'PENDING', priority: 'MEDIUM', reminderConfigs: null },
  ],
  [
    'a rule makes a template',
    { rruleString: 'FREQ=DAILY' },
    { isRecurrenceTemplate: true, isRecurringInstance: false, recurrenceMeta: { rruleString: 'FREQ=DAILY' } },
  ],
  [
    'an instance that carries its rule',
    { rruleString: 'FREQ=DAILY', recurrenceMasterId: 12, isRecurrenceTemplate: false },
    { isRecurrenceTemplate: false, isRecurringInstance: true, recurrenceMeta: { timezone: null } },
  ],
  [
    'a template with a master',
    { recurrenceMasterId: 12, isRecurrenceTemplate: true },
    { isRecurringInstance: false },
  ],
  [
    'damaged reminders',
    {
      reminders: [
        { unit: 'minutes', value: 10, relative_to: 'start_at', extra: 1 },
        { unit: 'hours', value: '2', relative_to: 'due_at' },
        null,
      ],
    },
    { reminderConfigs: [{ unit: 'minutes', value: 10, relative_to: 'start_at' }] },
  ],
  ['only a zone', { timezone: 'UTC' }, { scheduleWindow: { startAt: null, dueAt: null, timezone: 'UTC' } }],
])('a record of the service is made whole: %s', (_name, raw, expected) => {
  expect(normalizeTaskFromApi({ ...makeTask(), ...raw })).toMatchObject(expected);
});
