import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type TestServer, testServer } from '../testServer';
import { chatDevice } from './chat/chatDevice';
import { warmUp } from './chat/warmUp';

let server: TestServer;

before(async () => {
  server = await testServer({ chatPace: 0 });
  // What is learnt once is no part of an answer.
  await warmUp();
});
after(() => server.close());

/** Of the processor, however busy the computer is. Honest work takes a tenth of it, a trap many times as much. */
const MOST_MS = 2500;

test('nobody waits for a message that has a thousand parts', async () => {
  const phone = await chatDevice(server);
  const { socket, stream } = await phone.connect();
  for (const message of [`明天${', '.repeat(1000)}`, `add ${'a, '.repeat(1000)}`])
    await nobodyWaits(message.slice(0, 20), () => stream(message));
  socket.close();
});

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
