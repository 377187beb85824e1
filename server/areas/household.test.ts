import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { FridgeUpdateEvent } from '../../src/domain/socket/protocol';
import { setClock } from '../core/setClock';
import { type TestServer, testServer } from '../testServer';

let server: TestServer;

before(async () => {
  server = await testServer();
});
after(() => server.close());

async function somebody() {
  const { refused: ask, ...device } = await server.device();
  const make = async (path: string, body: object) => (await ask('POST', path, body)).data;
  return { ...device, ask, make };
}

test('food is eaten unit by unit, all devices hear of it, and the year counts it in its user’s zone', async (context) => {
  const { connect, ask, make } = await somebody();
  await ask('PUT', 'auth/profile', { timezone: 'Asia/Tokyo' });
  const heard: FridgeUpdateEvent['payload'][] = [];
  const socket = await connect();
  context.after(() => socket.close());
  socket.on('fridge:update', ({ payload }: FridgeUpdateEvent) => heard.push(payload));

  // Half past midnight on New Year's Day in Tokyo.
  setClock(Date.parse('2026-12-31T15:30:00Z'));
  const milk = await make('fridge/items', { name: 'Milk', quantity: 3, expiryDate: '2026-12-29T15:00:00Z' });
  const [first, last] = [
    await make(`fridge/items/${milk.id}/consume`, { quantity: 1 }),
    await make(`fridge/items/${milk.id}/consume`, { quantity: 5 }),
  ];
  assert.deepEqual([first.quantity, first.isConsumed, last.quantity, last.isConsumed], [2, false, 0, true]);
  assert.equal((await ask('POST', `fridge/items/${milk.id}/consume`, {})).status, 404);
  assert.equal((await ask('DELETE', `fridge/items/${milk.id}`)).status, 200);
  const { fridge } = (await ask('GET', 'sync/changes?types=fridge&since=2026-01-01T00:00:00.000Z')).data
    .changes;
  assert.deepEqual(fridge, { updated: [], deletedIds: [milk.id] });
  assert.deepEqual(
    heard.map(({ event, item, quantity }) => [event, item?.name, quantity]),
    [
      ['created', 'Milk', undefined],
      ['consumed', 'Milk', 2],
      ['consumed', 'Milk', 0],
    ],
  );

  setClock(Date.parse('2027-01-31T15:00:00Z'));
  const eggs = await make('fridge/items', { name: 'Eggs', quantity: 6 });
  await make(`fridge/items/${eggs.id}/consume`, { quantity: 4 });
  assert.deepEqual((await ask('GET', 'fridge/stats')).data, {
    year: 2027,
    totalConsumptions: 3,
    monthlyTotal: 1,
    monthlyItems: 1,
    topItems: [
      { name: 'Eggs', quantity: 4 },
      { name: 'Milk', quantity: 3 },
    ],
  });
});

test('a category’s name is free or refused, and what lay in one that goes stays, on all devices', async () => {
  const { ask, make } = await somebody();
  const bath = { name: 'Bath', type: 'personal_care', clientId: 'a' };
  const { id } = await make('cabinet/categories', bath);
  // The answer was lost, and the same creation comes again.
  assert.equal((await make('cabinet/categories', bath)).id, id);
  assert.equal((await ask('POST', 'cabinet/categories', { name: ' bath' })).status, 400);
  assert.equal((await ask('PUT', `cabinet/categories/${id}`, { name: 'Bath' })).status, 200);

  const soap = await make('cabinet/items', { name: 'Soap', categoryId: id, notes: 'Mild' });
  assert.deepEqual([soap.category.type, soap.quantity, soap.status], ['personal_care', 1, 'active']);
  assert.equal((await ask('GET', 'cabinet/categories')).data[0].itemCount, 1);
  const sink = await make('cabinet/categories', { name: 'Sink' });
  assert.equal((await ask('PUT', `cabinet/categories/${sink.id}`, { name: 'bath' })).status, 400);
  await ask('DELETE', `cabinet/categories/${id}`);
  const since = new Date(Date.parse(soap.serverUpdatedAt) + 1).toISOString();
  const { cabinet } = (await ask('GET', `sync/changes?types=cabinet&since=${since}`)).data.changes;
  const [told] = cabinet.updated;
  assert.deepEqual([told.id, told.categoryId, told.category, told.notes], [soap.id, null, null, 'Mild']);
  assert.equal((await ask('PUT', `cabinet/items/${soap.id}`, { notes: null })).data.notes, null);
});

test('what two devices take is gone both, once each, unless somebody has counted since', async () => {
  const { ask, make } = await somebody();
  const { id } = await make('cabinet/items', { name: 'Soap', quantity: 5, clientUpdatedAt: at(0) });
  const left = async (change: object) => (await ask('PUT', `cabinet/items/${id}`, change)).data.quantity;
  const first = { quantity: 4, taken: { of: 5, id: 'a' }, clientUpdatedAt: at(2) };
  // Its answer was lost, and it comes again; the other device's was made before.
  assert.deepEqual([await left(first), await left(first)], [4, 4]);
  assert.equal(await left({ quantity: 4, taken: { of: 5, id: 'b' }, clientUpdatedAt: at(1) }), 3);
  assert.equal(await left({ quantity: 9, clientUpdatedAt: at(5) }), 9);
  assert.equal(await left({ quantity: 3, taken: { of: 4, id: 'c' }, clientUpdatedAt: at(3) }), 9);

  // Of the last two, three devices take one each, and none knows of the others.
  const towels = await make('cabinet/items', { name: 'Towels', quantity: 2, clientUpdatedAt: at(0) });
  const stock: [number, string][] = [];
  for (const device of ['d', 'e', 'f']) {
    const change = { quantity: 1, taken: { of: 2, id: device }, clientUpdatedAt: at(1) };
    const { quantity, status } = (await ask('PUT', `cabinet/items/${towels.id}`, change)).data;
    stock.push([quantity, status]);
  }
  assert.deepEqual(stock, [
    [1, 'active'],
    [0, 'empty'],
    [0, 'empty'],
  ]);
});

test('what was counted offline counts when it arrives last, without the units that were taken since', async () => {
  const { ask, make } = await somebody();
  const { id } = await make('cabinet/items', { name: 'Soap', quantity: 9, clientUpdatedAt: at(0) });
  const left = async (change: object) => (await ask('PUT', `cabinet/items/${id}`, change)).data.quantity;
  assert.equal(await left({ quantity: 7, taken: { of: 9, id: 'a' }, clientUpdatedAt: at(2) }), 7);
  const count = { quantity: 5, clientUpdatedAt: at(1) };
  // Its answer was lost, and it comes again.
  assert.deepEqual([await left(count), await left(count)], [3, 3]);
  assert.equal(await left({ quantity: 4, taken: { of: 5, id: 'b' }, clientUpdatedAt: at(3) }), 2);
});

const at = (minute: number) => `2026-12-20T10:0${minute}:00.000Z`;
