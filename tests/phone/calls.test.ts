import assert from 'node:assert/strict';
import { test } from 'node:test';
import { toneVoice } from '../../server/areas/voice/tones';
import { permission } from './device';
import { openPhones } from './openPhones';
import type { Phone } from './phone';

const app = openPhones();

async function call(email?: string): Promise<Phone> {
  const phone = await app.phone('empty', email);
  phone.voice = new Int16Array();
  phone.open('corvanta://chat');
  await phone.press('Voice call');
  return phone;
}

const microphones = (phone: Phone, count: number) =>
  phone.until(`${count} open microphones`, () => phone.listeners.size === count);

test('a spoken wish becomes a task, also after the line was cut in the middle of a sentence', async () => {
  const phone = await call();
  await phone.meet('Listening...');
  phone.voice = toneVoice('This sentence is lost because the line is cut');
  await phone.see(/^This sentence/);
  await app.server.ask('POST', '/test/sockets/cut');
  await phone.meet('Connecting...');
  phone.voice = new Int16Array();
  await phone.meet('Listening...');
  phone.voice = toneVoice('Buy milk tomorrow at nine.');
  await phone.see('Buy milk tomorrow at nine.');
  await phone.meet('Tap to interrupt');
  await phone.meet('Listening...');
  await phone.press('Hang up');
  await microphones(phone, 0);
  await phone.see(/^Call \d\d:\d\d/);
  await phone.press(phone.texts.find((text) => text.startsWith('Call ')) ?? '');
  await phone.see('Buy milk');
  await phone.see('Tomorrow 09:00');
});

test('nothing listens any more after the back key, in the background, under another screen and without a session', async () => {
  const email = 'calls@corvanta.example';
  const phone = await call(email);
  await microphones(phone, 1);
  phone.leave();
  await microphones(phone, 0);
  phone.open();
  await microphones(phone, 1);
  phone.back();
  await microphones(phone, 0);

  await phone.press('Voice call');
  await microphones(phone, 1);
  phone.open('corvanta://settings');
  await microphones(phone, 0);
  phone.back();

  await phone.press('Voice call');
  await microphones(phone, 1);
  await app.endSession(phone);
  await microphones(phone, 0);
});

test('a refused microphone is asked for once, and the call can still be ended', async () => {
  const phone = await app.phone('empty');
  const { ExpoAudio: audio } = phone.native;
  let asked = 0;
  audio.getRecordingPermissionsAsync = async () => permission(false);
  audio.requestRecordingPermissionsAsync = async () => {
    asked++;
    return permission(false);
  };
  phone.open('corvanta://chat');
  await phone.press('Voice call');
  await phone.see('Permission Denied');
  await new Promise((resolve) => setTimeout(resolve, 1500));
  assert.equal(asked, 1);
  await phone.press('Hang up');
  await phone.until('the call to be gone', () => !phone.layer);
});

test('a photo is answered aloud, and another voice can be tried and kept', async () => {
  const phone = await call();
  await phone.meet('Listening...');
  await phone.press('Photo');
  phone.back();
  await phone.until('the menu alone to close', () => !phone.texts.includes('Choose a photo'));
  await phone.press('Photo');
  await phone.press('Choose a photo');
  await phone.meet('Tap to interrupt');
  await phone.meet('Listening...');
  await phone.press('Choose a voice');
  await microphones(phone, 1);
  const before = phone.soundsBegun;
  await phone.press('Clara');
  await phone.until('the sample to be heard', () => phone.soundsBegun > before);
  await phone.press('OK');
  await phone.meet('Listening...');
  assert.equal(phone.sounds.size, 0);
  const isKept = () =>
    /"ttsVoice":"en_female_clara"/.test(`${phone.stores.get('corvanta.records')?.get('settings-store')}`);
  await phone.until('the voice to be kept', isKept);
});
