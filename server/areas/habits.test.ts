import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Habit } from '../../src/domain/habits/habit';
import { setClock } from '../core/setClock';
import { type TestServer, testServer } from '../testServer';

let server: TestServer;

before(async () => {
  server = await testServer();
});
after(() => server.close());

/** A user whose days begin at four in the morning in Tokyo, at half past eleven in the evening of 10 May. */
async function somebody() {
  const { refused: ask, ...device } = await server.device();
  await ask('PUT', 'auth/profile', { timezone: 'Asia/Tokyo' });
  await ask('PUT', 'auth/profile/day-start', { dayStartMinute: 240 });
  setClock(Date.parse('2026-05-10T14:30:00Z'));
  const make = async (title: string, more = {}): Promise<Habit> =>
    (await ask('POST', 'habits', { title, ...more })).data;
  return { ...device, ask, make };
}

const at = (time: string) => setClock(Date.parse(time));

test('a check-in counts for the day on which it was made, however late and however often it comes', async () => {
  const { ask, make } = await somebody();
  const { id } = await make('Stretch');
  const tap = { opId: 'a', date: '2026-05-10', at: '2026-05-10T14:29:00.000Z', note: 'On the floor' };
  const first = (await ask('POST', `habits/${id}/log`)).data;
  assert.deepEqual([first.logDate, first.habit.todayCount], ['2026-05-10', 1]);

  // 03:59 still belongs to the evening before; a minute later another day has begun.
  at('2026-05-10T18:59:00Z');
  assert.equal((await ask('GET', `habits/${id}`)).data.todayCount, 1);
  at('2026-05-10T19:00:00Z');
  assert.equal((await ask('GET', `habits/${id}`)).data.todayCount, 0);

  const answers = [];
  for (let sent = 0; sent < 2; sent++)
    answers.push((await ask('POST', `habits/${id}/log`, tap)).data?.entryId);
  assert.ok(answers[0] && answers[0] === answers[1]);
  assert.deepEqual((await ask('GET', `habits/${id}/stats`)).data, { '2026-05-10': 2 });
  const { entries } = (await ask('GET', `habits/${id}/log/entries`)).data;
  assert.deepEqual(
    entries.map(({ note, createdAt }: { note: string; createdAt: string }) => [note, createdAt.slice(0, 16)]),
    [
      [null, '2026-05-10T14:30'],
      ['On the floor', '2026-05-10T14:29'],
    ],
  );

  // What was tapped in a zone that is ahead keeps its day; a day that somebody chooses has to have come.
  await ask('POST', `habits/${id}/log`, { ...tap, opId: 'b', date: '2026-05-12' });
  assert.equal((await ask('POST', `habits/${id}/log`, { date: '2026-05-12' })).status, 400);
  assert.equal((await ask('POST', `habits/${id}/log`, { date: '2026-05-01' })).status, 200);
  const takeBack = { opId: 'c', date: '2026-05-10', at: tap.at };
  for (let sent = 0; sent < 2; sent++) {
    assert.equal((await ask('POST', `habits/${id}/log/decrement`, takeBack)).status, 200);
  }
  assert.equal((await ask('POST', `habits/${id}/log/decrement`)).status, 200);
  assert.deepEqual((await ask('GET', 'habits/stats/all')).data, {
    [id]: { '2026-05-01': 1, '2026-05-10': 1, '2026-05-12': 1 },
  });

  // A device whose clock is a year ahead.
  const ahead = { opId: 'd', date: '2027-05-11', at: '2027-05-10T19:00:00.000Z' };
  assert.equal((await ask('POST', `habits/${id}/log`, ahead)).data.logDate, '2026-05-11');
  const history = (await ask('GET', `habits/${id}/log/entries`)).data.entries;
  assert.equal(history[0].createdAt.slice(0, 16), '2026-05-10T19:00');
  const pages = [];
  for (let cursor: string | null = ''; cursor !== null; ) {
    const page = await ask('GET', `habits/${id}/log/entries?limit=2${cursor && `&cursor=${cursor}`}`);
    pages.push(page.data.entries);
    cursor = page.data.nextCursor;
  }
  assert.deepEqual(pages, [history.slice(0, 2), history.slice(2, 4)]);
});

test('a weekly habit counts the days since Monday', async () => {
  const { ask, make } = await somebody();
  const { id } = await make('Swim', { frequency: 'weekly', targetDays: 3 });
  for (const day of ['03', '04', '04', '10']) {
    await ask('POST', `habits/${id}/log`, { date: `2026-05-${day}` });
  }
  assert.equal((await ask('GET', `habits/${id}`)).data.weeklyCount, 2);
  assert.equal((await ask('DELETE', `habits/${id}/log`)).data.habit.weeklyCount, 1);
});

test('devices are told of new, changed, archived, restored and deleted habits', async (t) => {
  const { ask, make, connect } = await somebody();
  const socket = await connect('x');
  t.after(() => socket.close());
  const heard: string[] = [];
  socket.on('habit:update', ({ payload }) =>
    heard.push(`${payload.event} ${payload.todayCount ?? ''}`.trim()),
  );
  const since = (await ask('GET', `sync/changes?since=${new Date(0).toISOString()}`)).data.serverTime;
  const pulled = async () => {
    const { updated, deletedIds } = (await ask('GET', `sync/changes?since=${since}&types=habits`)).data
      .changes.habits;
    return { updated: updated.map(({ title }: Habit) => title), deletedIds };
  };

  const { id } = await make('Read', { targetCountPerDay: 2 });
  await ask('PUT', `habits/${id}`, { title: 'Read a page', targetCountPerDay: null });
  await ask('POST', `habits/${id}/log`);
  assert.deepEqual(await pulled(), { updated: ['Read a page'], deletedIds: [] });
  await ask('POST', `habits/${id}/archive`);
  assert.deepEqual(await pulled(), { updated: [], deletedIds: [id] });
  assert.deepEqual((await ask('GET', 'habits')).data, []);
  assert.deepEqual((await ask('GET', 'habits/stats/all')).data, {});
  assert.equal((await ask('GET', 'habits/archived')).data[0].todayCount, 1);
  await ask('POST', `habits/${id}/unarchive`);
  assert.deepEqual(await pulled(), { updated: ['Read a page'], deletedIds: [] });
  await ask('DELETE', `habits/${id}`);
  assert.deepEqual(await pulled(), { updated: [], deletedIds: [id] });
  const gone = await ask('GET', `habits/${id}`);
  assert.deepEqual([gone.status, gone.error.includes('not found')], [404, true]);
  while (heard.length < 6) await new Promise((resolve) => setTimeout(resolve, 20));
  assert.deepEqual(heard, ['created', 'updated', 'logged 1', 'deleted', 'created', 'deleted']);
});

test('a habit that was made offline is made once, and answers to its first id too', async () => {
  const { ask } = await somebody();
  const creation = {
    id: 'op-1',
    type: 'create',
    entity: 'habit',
    entityId: '-1778423400000',
    data: { title: 'Floss' },
    clientUpdatedAt: '2026-05-10T14:30:00.000Z',
  };
  const push = async (operation: object) =>
    (await ask('POST', 'sync/push', { operations: [operation] })).data.results;
  const { serverId } = (await push(creation))['op-1'];
  // The first try may have got through by another way, and its answer been lost.
  assert.equal((await push({ ...creation, id: 'op-2' }))['op-2'].serverId, serverId);
  assert.equal((await ask('POST', 'habits', { title: 'Floss', localId: -1778423400000 })).data.id, serverId);
  await ask('POST', 'habits/-1778423400000/log');
  assert.equal((await ask('GET', `habits/${serverId}`)).data.todayCount, 1);
  await push({ ...creation, id: 'op-3', type: 'delete' });
  await push({ ...creation, id: 'op-4' });
  assert.deepEqual((await ask('GET', 'habits')).data, []);
});

test('what was corrected offline holds, also of a habit that was made offline, and other devices’ changes too', async () => {
  const { ask } = await somebody();
  const push = (id: string, type: string, time: string, data: object) =>
    ask('POST', 'sync/push', {
      operations: [
        { id, type, entity: 'habit', entityId: '-7', data, clientUpdatedAt: `2026-05-10T${time}:00.000Z` },
      ],
    });
  await push('a', 'create', '09:00', { title: 'Flos' });
  await ask('PUT', 'habits/-7', { color: '#112233', clientUpdatedAt: '2026-05-10T12:00:00.000Z' });
  await push('b', 'update', '09:05', { title: 'Floss', color: '#445566' });
  const { title, color, createdAt } = (await ask('GET', 'habits/-7')).data;
  assert.deepEqual([title, color, createdAt], ['Floss', '#112233', '2026-05-10T09:00:00.000Z']);
});

test('the order and the edit that were made last count, whichever arrive last', async () => {
  const { ask, make } = await somebody();
  const [a, b, c] = [await make('a'), await make('b'), await make('c')] as [Habit, Habit, Habit];
  const titles = async () => (await ask('GET', 'habits')).data.map(({ title }: Habit) => title).join('');
  assert.equal(await titles(), 'cba');
  const order = (ids: number[], time: string) =>
    ask('PUT', 'habits/reorder', { habitIds: ids, clientUpdatedAt: `2026-05-10T${time}:00.000Z` });
  await order([b.id, -5, 999, a.id], '15:00');
  await order([c.id, a.id, b.id], '14:50');
  assert.equal(await titles(), 'bac');
  const edit = (title: string, time: string) =>
    ask('PUT', `habits/${a.id}`, { title, clientUpdatedAt: `2026-05-10T${time}:00.000Z` });
  await edit('A', '15:10');
  await edit('late', '15:05');
  assert.equal(await titles(), 'bAc');
});

test('nobody changes the habits and check-ins of others', async () => {
  const [ann, bob] = [await somebody(), await somebody()];
  const { id } = await ann.make('Read');
  const { entryId } = (await ann.ask('POST', `habits/${id}/log`, { note: 'Mine' })).data;
  const writes: [method: string, path: string, body?: object][] = [
    ['PATCH', `habits/log/entries/${entryId}`, { note: 'Hacked' }],
    ['PUT', `habits/${id}`, { title: 'Hacked' }],
    ['POST', `habits/${id}/log`],
    ['POST', `habits/${id}/log/decrement`],
    ['DELETE', `habits/${id}/log`],
    ['POST', `habits/${id}/archive`],
    ['DELETE', `habits/${id}`],
  ];
  for (const [method, path, body] of writes) {
    assert.equal((await bob.ask(method, path, body)).status, 404, `${method} ${path}`);
  }
  const [{ title, todayCount }] = (await ann.ask('GET', 'habits')).data;
  const { entries } = (await ann.ask('GET', `habits/${id}/log/entries`)).data;
  assert.deepEqual([title, todayCount, entries[0].note], ['Read', 1, 'Mine']);
});

test('a habit can be focused on and written about', async () => {
  const { ask, make } = await somebody();
  const { id, title, icon, color } = await make('Practise scales', { icon: 'piano' });
  const { data } = await ask('PUT', 'focus/current-habit', { habitId: id });
  assert.deepEqual(data.currentHabit, { id, title, icon, color });
  const note = await ask('POST', 'comments', { habitId: id, subject: title, content: 'Slowly' });
  assert.deepEqual(note.data.habit, { id, title, icon, color });
});
