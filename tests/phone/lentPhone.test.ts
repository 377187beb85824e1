import assert from 'node:assert/strict';
import { test } from 'node:test';
import { arrived, tasksOf } from '../support/tasks';
import { openPhones } from './openPhones';
import type { Phone } from './phone';

const app = openPhones();

const ADA = 'lends@corvanta.example';
const BO = 'borrows@corvanta.example';

test('a phone that is lent for an evening keeps the work of both, each out of the other’s reach', async () => {
  const phone = await app.phone('empty', ADA);
  await app.server.seed('empty', BO);
  const { calendar } = phone;
  phone.open('corvanta://calendar-sync');
  await phone.press('System Calendar');
  await phone.see('Sync Complete');
  await phone.press('System Calendar');
  // The app's own calendar goes as a whole, this one stays without the tasks.
  await phone.press('My phone');
  await phone.see('Calendar selected');
  const dueAt = new Date().toISOString();
  const ada = await app.server.seed('empty', ADA);
  await app.server.ask('POST', '/api/tasks', { title: 'Ada’s old plan', dueAt }, ada);
  await phone.until('the task in the calendar', () => calendar.shown().length === 1);
  await leaveWork(phone, 'Ada’s');
  await endSession(phone);
  assert.equal(calendar.shown().length, 1, 'it is still its owner’s calendar');

  const sent: string[] = [];
  phone.onAnswer = ({ sent: body }) => sent.push(body ?? '');
  await signIn(phone, BO);
  await phone.until('an empty calendar', () => calendar.shown().length === 0);
  await assertNothingOf('Ada’s', phone);
  restart(phone);
  await assertNothingOf('Ada’s', phone);
  await leaveWork(phone, 'Bo’s');
  assert.doesNotMatch(sent.join(), /Ada’s/);
  await endSession(phone);

  sent.splice(0);
  await signIn(phone, ADA);
  await arrived(app.server, ADA, 'Ada’s new plan PENDING', 'Ada’s old plan PENDING');
  await assertNothingOf('Bo’s', phone);
  phone.open('corvanta://chat');
  await phone.see('Ada’s draft');
  await phone.until('the tasks in the calendar', () => calendar.shown().length === 2);
  assert.doesNotMatch(sent.join(), /Bo’s/);
  assert.deepEqual(await tasksOf(app.server, BO), []);

  restart(phone);
  await phone.rest();
  await endSession(phone);
  await signIn(phone, BO);
  await arrived(app.server, BO, 'Bo’s new plan PENDING');
  phone.open('corvanta://chat');
  await phone.see('Bo’s draft');
});

/** Something in the composer of the chat, and a task that the service has not heard of when the app ends. */
async function leaveWork(phone: Phone, whose: string): Promise<void> {
  phone.open('corvanta://chat');
  await phone.type('@task', `${whose} draft`);
  const { service } = phone;
  phone.service = null;
  phone.open('corvanta://task-form');
  await phone.type('Task Title *', `${whose} new plan`);
  await phone.press('Save');
  phone.open('corvanta://tasks');
  await phone.see(`${whose} new plan`);
  phone.leave();
  phone.end();
  phone.service = service;
}

function restart(phone: Phone): void {
  phone.leave();
  phone.end();
  phone.open();
}

async function endSession(phone: Phone): Promise<void> {
  await app.endSession(phone);
  phone.open();
  await phone.until('the sign-in', () => phone.address === '/login');
}

async function signIn(phone: Phone, email: string): Promise<void> {
  await phone.type('Email', email);
  await phone.press('Continue');
  await phone.see('Check your email');
  await phone.type('6-digit code', await app.server.mailedCode(email));
  await phone.until('the app', () => phone.address !== '/login');
}

async function assertNothingOf(whose: string, phone: Phone): Promise<void> {
  for (const address of ['/home', '/tasks', '/chat', '/task-form']) {
    phone.open(`corvanta:/${address}`);
    await phone.until(address, () => phone.address === address);
    await phone.rest();
    assert.doesNotMatch(phone.texts.join(), new RegExp(whose), address);
  }
}
