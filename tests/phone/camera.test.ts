import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openPhones } from './openPhones';

const app = openPhones();

test('a photo that was taken while Android had ended the app becomes the avatar after all', async () => {
  const phone = await app.phone('empty');
  const { ExponentImagePicker: camera } = phone.native;
  const photo = await camera.launchCameraAsync();
  camera.launchCameraAsync = () => new Promise(() => {});
  phone.open('corvanta://account-info');
  await phone.press('Tap to change avatar');
  await phone.press('Take Photo');
  await phone.until('the camera', () => phone.asked('ExponentImagePicker', 'launchCameraAsync').length > 0);
  phone.leave();
  phone.end();

  camera.getPendingResultAsync = async () => photo;
  phone.open();
  await phone.see('Crop Image');
  await phone.press('Confirm');
  await phone.see('Your new avatar has been saved');

  phone.end();
  phone.open();
  await phone.see("What's next?");
  await phone.rest();
  assert.equal(phone.asked('ExponentImagePicker', 'getPendingResultAsync').length, 1);
});
