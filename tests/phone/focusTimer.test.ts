import assert from 'node:assert/strict';
import { test } from 'node:test';
import { pause } from '../../src/platform/clock';
import { openPhones } from './openPhones';
import type { Phone } from './phone';

const app = openPhones();

/** Touches the middle of the clock, which pauses the timer or lets it go on. */
const tapClock = (phone: Phone, label: string) =>
  phone.touch(label, { restsFor: 80, way: [{ x: 135, y: 135 }] });

const silence = (phone: Phone) => phone.until('silence', () => phone.sounds.size === 0);
const rain = (phone: Phone) =>
  phone.until('rain', () => [...phone.sounds].some(({ name }) => name.includes('softrain')));

async function startSession(phone: Phone): Promise<void> {
  phone.open('corvanta://focus');
  await phone.press('Start Focus');
  await phone.press('Start Focusing!');
  await rain(phone);
}

test('the sound of a session goes on in a pocket, where it says what is being worked on', async () => {
  const phone = await app.phone('everyday');
  await startSession(phone);
  assert.deepEqual([...phone.awakeFor], ['timer-running']);
  phone.leave();
  await rain(phone);
  assert.equal(phone.lockScreenItem, 'Focus');
  phone.open();
  await phone.until('a picture that turns with the phone', () => phone.turns);
  await tapClock(phone, 'Pause');
  await silence(phone);
  assert.equal(phone.lockScreenItem, 'Focus');
  assert.deepEqual([...phone.awakeFor], []);
  await tapClock(phone, 'Resume');
  await rain(phone);
  phone.open('corvanta://account-info');
  await phone.until('a screen that stays upright', () => phone.address === '/account-info' && !phone.turns);
});

test('who signs in next neither sees nor hears the session that is going on', async () => {
  const phone = await app.phone('everyday', 'works@corvanta.example');
  await startSession(phone);
  phone.open('corvanta://account-info');
  await phone.press('Log Out');
  await phone.see('Email');
  await silence(phone);
  assert.deepEqual([phone.lockScreenItem, ...phone.awakeFor], [null]);

  const email = 'next@corvanta.example';
  await phone.type('Email', email);
  await phone.press('Continue');
  await phone.see('Check your email');
  await phone.type('6-digit code', await app.server.mailedCode(email));
  await phone.until('the first tab', () => phone.address === '/chat');
  phone.open('corvanta://focus');
  await phone.until('the timer', () => phone.address === '/focus');
  await silence(phone);
  await phone.press('Start Focus');
  await phone.see('Start Focusing!');
});

test('from the clock of a session in the chat, back leads to the chat', async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://chat');
  await phone.see(/your AI assistant/);
  await phone.type('@task', 'scene:focus');
  await phone.press('Send');
  await phone.press('25:00');
  await phone.until('the timer', () => phone.address === '/focus');
  phone.back();
  await phone.until('the chat', () => phone.address === '/chat');
});

test('a session outlives the app that Android has ended, and its note goes to the chat', async () => {
  const phone = await app.phone('everyday');
  phone.open('corvanta://focus');
  await phone.press('Start Focus');
  await phone.see('Start Focusing!');
  phone.back();
  await phone.until('the way back', () => !phone.layer);
  assert.equal(phone.address, '/focus');

  await startSession(phone);
  await phone.until('the tab bar to go', () => !phone.texts.includes('Profile'));
  phone.back();
  await phone.see('Profile');
  assert.equal(phone.address, '/focus');
  phone.leave();
  phone.end();
  phone.open('corvanta://focus');
  await phone.actByReader('Pause', 'longpress');
  await phone.press('I Completed');
  await phone.type('Note', 'Two pages');
  await phone.press('Share Achievement');
  await phone.until('the chat', () => phone.address === '/chat');
  await phone.see(/Two pages/);
});

test('the sound outlives the deep focus, and ends with the session that another device ends', async () => {
  const email = 'two@corvanta.example';
  const phone = await app.phone('everyday', email);
  phone.open();
  await phone.see("What's next?");
  phone.open('corvanta://deep-focus');
  await phone.press('Start Focus');
  await rain(phone);
  phone.back();
  await phone.until('the start', () => phone.address === '/home');
  await phone.rest();
  await rain(phone);
  const account = await app.server.seed('empty', email);
  const { body } = await app.server.ask('GET', '/api/focus/context', undefined, account);
  const { startedAt } = body.data.session;
  const end = { startedAt, finishedAt: new Date().toISOString(), elapsedSec: 60 };
  await app.server.ask('POST', '/api/focus/finish', end, account);
  await silence(phone);
  assert.equal(phone.lockScreenItem, null);
});

test('what was done in the deep focus is told to the quick thoughts', async () => {
  const phone = await app.phone('everyday');
  phone.open('corvanta://deep-focus');
  await phone.press('Start Focus');
  // So soon after the start it would be the second tap of a double tap.
  await pause(400);
  await phone.press('I Completed');
  await phone.type('Note', 'Three pages');
  await phone.press('Share Achievement');
  await phone.until('the quick thoughts', () => phone.address === '/quick-thought');
  await phone.see(/Three pages/);
});
