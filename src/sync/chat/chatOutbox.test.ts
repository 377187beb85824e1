/*
 * Runs the outbox and the send queue on a fake clock and checks what goes out together, in which
 * order, and what is dropped. `send` adds entries to a conversation, whose turns end in
 * `dispatch`, which notes each group's ids in `groups`. Outbox and queue are module state shared
 * by the tests, so each test must leave them empty.
 */
import { AppState } from 'react-native';
import type { OutboxEntry } from '@/domain/chat/outboxEntry';
import { wipeLocalData } from '@/services/auth/wipeLocalData';
import { enqueueOutboxSend, withdrawOutboxSend } from './chatOutbox';
import { enqueueChatSend, migrateChatSendQueueKey } from './chatSendQueue';

let groups: string[][];
const dispatch = async (group: OutboxEntry[]) => {
  groups.push(group.map(({ tempId }) => tempId));
};
const send = (tempId: string, fields: Partial<OutboxEntry> = {}, key = 'c') =>
  enqueueOutboxSend(key, {
    tempId,
    content: tempId,
    options: {},
    batchable: true,
    holdEligible: fields.batchable ?? true,
    enqueuedAt: Date.now(),
    dispatch,
    ...fields,
  });
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  AppState.currentState = 'active';
  groups = [];
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
});
afterEach(async () => {
  // Longer than the longest hold, so what still waits, such as '3200' in the first test, goes out
  // before the next test.
  await pass(10_000);
  jest.useRealTimers();
});

test('messages in quick succession go out together, after a pause or after three seconds', async () => {
  void send('a');
  await pass(500);
  void send('b');
  await pass(999);
  expect(groups).toEqual([]);
  await pass(1);
  expect(groups).toEqual([['a', 'b']]);

  groups = [];
  // The oldest came at 0, so the hold ends at 3000 although no gap reaches the pause; '3200' would
  // go out at 4200, after the loop's 4000.
  for (const id of ['0', '800', '1600', '2400', '3200']) {
    void send(id);
    await pass(800);
  }
  expect(groups).toEqual([['0', '800', '1600', '2400']]);
});

test('a turn takes six messages at most, and what refers to something goes alone', async () => {
  const all = [...'1234567'].map((id) => send(id));
  await pass(1000);
  await Promise.all(all);
  expect(groups).toEqual([['1', '2', '3', '4', '5', '6'], ['7']]);

  groups = [];
  void send('x');
  await pass(100);
  // Nothing is held back any more.
  void send('retry', { batchable: false });
  void send('y');
  // The timer of 'x' ends the hold at 1000: 'retry' can't be held, though 'y' alone would have
  // kept it until 1100.
  await pass(1000);
  expect(groups).toEqual([['x'], ['retry'], ['y']]);
});

test('one turn runs after the other, also when one fails and the conversation gets its service id', async () => {
  const order: string[] = [];
  const job = (name: string, ms: number) => async () => {
    await new Promise((resolve) => setTimeout(resolve, ms));
    order.push(name);
    if (name === 'temp') throw new Error('lost');
  };
  void enqueueChatSend('temp-1', job('temp', 300));
  void enqueueChatSend('1', job('own', 100));
  // Answers the end of 'own' at 100, so 'free' precedes 'temp' at 300; 'next' waits for both, and
  // the error of 'temp' doesn't stop it.
  void migrateChatSendQueueKey('temp-1', '1')?.then(() => order.push('free'));
  const last = enqueueChatSend('1', job('next', 0));
  void enqueueChatSend('2', job('elsewhere', 0));
  await pass(400);
  await last;
  expect(order).toEqual(['elsewhere', 'own', 'free', 'temp', 'next']);
});

test('a message that was taken back, and all of a user who leaves, is not sent', async () => {
  void send('a');
  void send('b');
  withdrawOutboxSend('a');
  await pass(1000);
  expect(groups).toEqual([['b']]);

  const left = send('c');
  const job = jest.fn();
  void enqueueChatSend('c', job);
  void wipeLocalData();
  // The wipe itself settles this, as no time passes here.
  await left;
  void send('next user');
  await pass(1000);
  expect(groups).toEqual([['b'], ['next user']]);
  expect(job).not.toHaveBeenCalled();
});
