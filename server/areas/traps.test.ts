import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { z } from 'zod';
import { inputFilledWith, takes } from '../inputFilledWith';
import { type TestServer, testServer } from '../testServer';
import { areas } from '.';
import { chatDevice } from './chat/chatDevice';
import { warmUp } from './chat/warmUp';
import { taskActions } from './tasks/taskActions';

let server: TestServer;

before(async () => {
  server = await testServer({ chatPace: 0 });
  // What is learnt once is no part of an answer.
  await warmUp();
});
after(() => server.close());

/** Of the processor, however busy the computer is: honest work stays far below, a fault takes many times as much. */
const MOST_MS = 2000;

test('no entrance keeps everybody waiting, however much it is sent', async () => {
  const text = `add ${'milk, \n- '.repeat(12_000)}`;
  const user = await server.seed('everyday');
  const endpoints = areas.flatMap((area) => area.endpoints?.(server.service) ?? []);
  for (const { method, path, body } of endpoints) {
    if (!body || method === 'DELETE' || NO_PLACE_FOR_TEXTS.test(path) || asksForFile(body)) continue;
    const filled = inputFilledWith(text, 100_000, body);
    assert.ok(takes(body, filled), `${path} takes nothing of what is made for it`);
    const address = await addressOf(path, user);
    await nobodyWaits(`${method} ${path}`, () => server.ask(method, address, filled, user));
  }
});

test('nobody waits for messages of a thousand parts', async (t) => {
  const phone = await chatDevice(server);
  const { socket, stream } = await phone.connect();
  t.after(() => socket.close());
  const pauses = `明天${'，'.repeat(2000)}`;
  const little = ['a ', 'a\n', 'el ', 'de '].map((word) => `remind me at 9 ${word.repeat(600)}x at 9`);
  for (const message of [
    pauses,
    `add ${'a,'.repeat(1000)}`,
    ...little,
    `remind me at 9 to ${'a '.repeat(990)}`,
  ])
    await nobodyWaits(message.slice(0, 20), () => stream(message));
  const batchMessages = Array.from({ length: 20 }, (_, at) => ({
    content: pauses,
    clientMessageId: `${at}`,
  }));
  await nobodyWaits('many of them at once', () => stream('', { batchMessages }));
});

test('nobody waits for many wishes of somebody with thousands of tasks', async () => {
  const user = await server.seed();
  const phone = await chatDevice(server, user);
  const { writer } = taskActions(server.service);
  server.service.db.transaction(() => {
    for (let at = 0; at < 5000; at++) writer.create(user.id, { title: `Call ${at}` });
  })();
  const batchMessages = Array.from({ length: 20 }, (_, at) => ({
    content: 'add milk and delete dentist and '.repeat(3),
    clientMessageId: `wish ${at}`,
  }));
  await nobodyWaits('many wishes', () => phone.say('', { batchMessages }));
});

test('nobody waits for hundreds of series that go on from their beginning until today', async () => {
  const phone = await chatDevice(server);
  const operations = Array.from({ length: 250 }, (_, at) => ({
    id: `series ${at}`,
    entity: 'task',
    entityId: `series ${at}`,
    type: 'create',
    data: {
      title: 'Yoga',
      rruleString: `FREQ=DAILY;COUNT=${9999 - at}`,
      startAt: '2000-01-01T08:00:00.000Z',
      status: 'COMPLETED',
    },
    clientUpdatedAt: '2026-01-01T00:00:00.000Z',
  }));
  await nobodyWaits('finished series', () => phone.ask('POST', 'sync/push', { operations }));
});

/** What ends the account; and reading aloud, which another process does in its own time. */
const NO_PLACE_FOR_TEXTS = /account|avatar|tts$/;

const asksForFile = (body: z.ZodType): boolean =>
  JSON.stringify(z.toJSONSchema(body, { io: 'input', unrepresentable: 'any' })).includes('"binary"');

/** Fails if the processor worked too long without a look at what else there is to do. */
async function nobodyWaits<T>(what: string, work: () => Promise<T>): Promise<T> {
  let longest = 0;
  let last = process.cpuUsage();
  const look = () => {
    const { user, system } = process.cpuUsage(last);
    longest = Math.max(longest, (user + system) / 1000);
    last = process.cpuUsage();
  };
  const looking = setInterval(look, 1);
  const answer = await work();
  clearInterval(looking);
  look();
  assert.ok(longest < MOST_MS, `Everybody waited ${Math.round(longest)} ms for ${what}`);
  return answer;
}

/** Where a record of the path's kind is, if there is one. */
async function addressOf(path: string, user: { token: string }): Promise<string> {
  let address = '';
  for (const part of path.split('/').slice(1)) {
    if (!part.startsWith(':')) address += `/${part}`;
    else if (/year/i.test(part)) address += '/2026';
    else if (/date|week/i.test(part)) address += '/2026-05-04';
    else {
      const list = JSON.stringify((await server.ask('GET', address, undefined, user)).body);
      address += `/${/"id":"?([^",}]+)/.exec(list)?.[1] ?? 1}`;
    }
  }
  return address;
}
