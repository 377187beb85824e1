import assert from 'node:assert/strict';
import { test } from 'node:test';
import { KEYBOARD_HEIGHT } from './openKeyboard';
import { openPhones } from './openPhones';

const app = openPhones();

const OWN = 'Remind me to call the dentist';

test('back closes whatever lies over a message, and leaves its screen open', async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://design-sheet');
  for (const [entry, sign] of [
    ['Edit', 'Edit message'],
    ['Select text', 'Select text'],
    ['Delete', 'Delete Message'],
  ] as const) {
    await phone.hold(OWN);
    await phone.press(entry);
    await phone.see(sign);
    phone.back();
    await phone.until(`"${sign}" to go`, () => !phone.texts.includes(sign));
    assert.equal(phone.address, '/design-sheet');
  }
});

test('the sheet in which a message is changed rises with the keyboard', async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://design-sheet');
  await phone.hold(OWN);
  // Its room reaches to the foot of the window.
  phone.native.KeyboardController.viewPositionInWindow = async () => ({
    x: 0,
    y: 811,
    width: 411,
    height: 80,
  });
  await phone.press('Edit');
  await phone.type('Message', 'Remind me to call the doctor');
  await phone.until('room for the keyboard', () => phone.animated('paddingBottom') === KEYBOARD_HEIGHT);
  await phone.press('Send');
  await phone.see('Remind me to call the doctor');
});

test('a picture can be zoomed, and other apps get a copy of it', async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://design-sheet');
  await phone.press('You: Image');
  await phone.see('4 / 4');
  await phone.press('Share image');
  const [[copy, options] = []] = phone.asked('ExpoSharing', 'shareAsync');
  assert.match(String(copy), /^file:\/\/\/cache\/chat-image-shares\/chat-image-\d+\.png$/);
  assert.deepEqual(options, { mimeType: 'image/png' });

  phone.native.FileSystem.downloadFileAsync = async () => {
    throw new Error('UnableToDownload: 404');
  };
  await phone.press('Share image');
  await phone.see("Couldn't share this image");
  assert.equal(phone.asked('ExpoSharing', 'shareAsync').length, 1);

  await phone.moveGestures({ scale: 2 });
  await phone.until('a tap to close the pictures', () => !phone.texts.includes('4 / 4'));
});
