import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { permission } from './device';
import { openPhones } from './openPhones';
import type { Phone } from './phone';

const app = openPhones();
const SAID = 'Remind me to water the plants tomorrow at nine';

async function openVoice(phone: Phone): Promise<void> {
  phone.open('corvanta://chat');
  await phone.press('Voice input');
}

const until = (phone: Phone, listeners: number) =>
  phone.until(`${listeners} open microphones`, () => phone.listeners.size === listeners);

/** Presses the button, and waits until the phone listens and somebody has said enough. */
async function speak(phone: Phone): Promise<() => Promise<void>> {
  const lift = await phone.putFingerOn('Hold to Speak');
  await until(phone, 1);
  await setTimeout(1100);
  return lift;
}

/** Speech is then sent while it is spoken. */
async function chooseStreaming(phone: Phone): Promise<void> {
  phone.open('corvanta://chat');
  await phone.see('AI Chat');
  await phone.rest();
  // What it stores on leaving must not come after the change below.
  phone.leave();
  await phone.rest();
  phone.end();
  const records = phone.stores.get('corvanta.records');
  const settings = String(records?.get('settings-store'));
  assert.match(settings, /"batch"/);
  records?.set('settings-store', settings.replace('"batch"', '"streaming"'));
}

test('what is said while the button is held stands in the message', async () => {
  const phone = await app.phone('empty');
  await openVoice(phone);
  const lift = await speak(phone);
  await lift();
  await phone.see(SAID);
  assert.equal(phone.listeners.size, 0);
  await phone.press('Send');
  await phone.see(/water the plants/i);
});

test('when a call comes in, the microphone closes and nothing said is lost', async () => {
  const phone = await app.phone('empty');
  await openVoice(phone);
  await speak(phone);
  phone.leave();
  await until(phone, 0);
  phone.open();
  await phone.see(SAID);
});

test('a session that ends in the middle of a sentence closes the microphone', async () => {
  const email = 'speaks@corvanta.example';
  const phone = await app.phone('empty', email);
  await openVoice(phone);
  await speak(phone);
  await app.endSession(phone);
  await until(phone, 0);
});

test('a refused microphone is explained, and the settings are a press away', async () => {
  const phone = await app.phone('empty');
  const { ExpoAudio: audio } = phone.native;
  audio.getRecordingPermissionsAsync = async () => permission(false);
  audio.requestRecordingPermissionsAsync = async () => permission(false);
  await openVoice(phone);
  await phone.press('Hold to Speak');
  await phone.see('You need to allow microphone access to use voice features');
  await phone.until('the toast to be gone', () => !phone.texts.some((text) => /^You need/.test(text)));
  await phone.press('Permission Denied');
  await phone.press('Open Settings');
  assert.equal(phone.asked('IntentAndroid', 'openSettings').length, 1);
  phone.leave();
  audio.getRecordingPermissionsAsync = async () => permission(true);
  phone.open();
  await phone.see('Hold to Speak');
});

test('speech that is understood while it is spoken is whole, also when the connection breaks off', async () => {
  const phone = await app.phone('empty');
  await chooseStreaming(phone);
  const before = phone.liveMessages;
  await openVoice(phone);
  // One opens the line, the next lets the user in.
  await phone.until('the live connection', () => phone.liveMessages >= before + 2);
  const lift = await speak(phone);
  await phone.see(/^Remind me/);
  await lift();
  await phone.see(SAID);

  const liftAgain = await speak(phone);
  await app.server.ask('POST', '/test/sockets/cut');
  await liftAgain();
  await phone.see(`${SAID} ${SAID}`);
  assert.equal(phone.listeners.size, 0);
});

test('a note on a session can be spoken: the button is pressed before and after', async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://focus');
  await phone.press('Start Focus');
  await phone.press('Start Focusing!');
  await phone.actByReader('Pause', 'longpress');
  await phone.press('I Completed');
  const lift = await phone.putFingerOn('Voice input');
  // The screen rests only when the voice is silent.
  void lift();
  await until(phone, 1);
  await setTimeout(1100);
  await phone.press('Voice input');
  await phone.see(SAID);
  assert.equal(phone.listeners.size, 0);
});
