import assert from 'node:assert/strict';
import { test } from 'node:test';
import { QUILLBEAM_DESKTOP_PATH } from '../../src/domain/quillbeam/desktopPath';
import { pairingCode } from '../../src/domain/quillbeam/pairingCode';
import { permission } from './device';
import { openPhones } from './openPhones';

const app = openPhones();

test('only a pairing code that the user confirms links the desktop, and only with the camera allowed', async () => {
  const phone = await app.phone('empty');
  const scan = async () => {
    await phone.press('More actions');
    await phone.press('Scan QR Code');
  };
  const { getCameraPermissionsAsync, requestCameraPermissionsAsync } = phone.native.ExpoCamera;
  const refused = async () => permission(false);
  Object.assign(phone.native.ExpoCamera, {
    getCameraPermissionsAsync: refused,
    requestCameraPermissionsAsync: refused,
  });
  phone.open('corvanta://quillbeam');
  await phone.see('Connect Desktop Bot');
  await scan();
  await phone.see('Camera permission is required to scan QR codes');

  Object.assign(phone.native.ExpoCamera, { getCameraPermissionsAsync, requestCameraPermissionsAsync });
  await scan();
  await phone.holdBeforeCamera('https://somewhere.example');
  await phone.see('Invalid QR code');
  await phone.holdBeforeCamera(pairingCode('long-gone'));
  await phone.press('Connect');
  await phone.see('Connection failed');
  await phone.press('Cancel');

  const page: string = (await app.server.ask('GET', QUILLBEAM_DESKTOP_PATH)).body;
  const sessionId = page.match(/[\da-f-]{36}/)?.[0] ?? '';
  await phone.holdBeforeCamera(pairingCode(sessionId));
  const { onAnswer } = phone;
  phone.onAnswer = ({ url }) => {
    if (!url.endsWith('/pairing/confirm')) return;
    phone.onAnswer = onAnswer;
    throw new Error('The answer is lost');
  };
  await phone.press('Connect');
  await phone.until('the lost answer', () => phone.onAnswer === onAnswer);
  await phone.rest();
  await phone.pressTwice('Connect');
  await phone.see('No messages yet');
  await phone.see('Quillbeam Desktop is now connected');
  assert.equal(phone.layer, undefined);

  await scan();
  await phone.see('Scan Quillbeam QR');
  phone.back();
  await phone.until('the chat', () => !phone.layer && phone.address === '/quillbeam');
});

test('without a network a linked desktop stays linked, and a prompt waits in the composer', async () => {
  const phone = await app.phone('everyday');
  const { service } = phone;
  phone.open();
  await phone.see("What's next?");
  phone.leave();
  phone.end();
  phone.service = null;
  phone.open('corvanta://quillbeam');
  await phone.press('Retry');
  assert(!phone.texts.includes('Generate Token'));
  phone.service = service;
  await phone.press('Retry');
  await phone.see('No messages yet');

  phone.service = null;
  await phone.type('@task', 'Sow the beans');
  await phone.press('Send');
  await phone.until('the prompt in both places', () => count(phone.texts, 'Sow the beans') === 2);
  phone.service = service;
  await phone.press('Send');
  await phone.see('Shall I begin with it?');
});

const count = (texts: string[], text: string) => texts.filter((one) => one === text).length;
