import assert from 'node:assert/strict';
import { test } from 'node:test';
import { granted, permission } from './device';
import { openPhones } from './openPhones';

const app = openPhones();

test('who refuses the camera is told so, and one that fails in the background is told of at the return', async () => {
  const phone = await app.phone('empty');
  const { ExponentImagePicker: camera } = phone.native;
  phone.open('corvanta://account-info');
  camera.getCameraPermissionsAsync = camera.requestCameraPermissionsAsync = async () => permission(false);
  await phone.press('Tap to change avatar');
  await phone.press('Take Photo');
  await phone.see('Camera permission is required to take photos.');
  phone.back();
  assert.equal(phone.address, '/account-info', 'back only dismisses the alert');

  camera.getCameraPermissionsAsync = granted;
  camera.launchCameraAsync = async () => {
    phone.leave();
    throw new Error('The camera is in use');
  };
  await phone.press('Tap to change avatar');
  await phone.press('Take Photo');
  await phone.until('the camera', () => !phone.isActive);
  phone.open();
  await phone.see('Error');
  await phone.press('OK');
});

test('an alert that is open when the session ends elsewhere gives way to the reason', async () => {
  const phone = await app.phone('everyday');
  phone.open('corvanta://chat');
  await phone.press('Other Conversations');
  await phone.hold('Ideas for Grandma’s birthday');
  assert.equal(phone.alert?.title, 'Ideas for Grandma’s birthday');
  await app.endSession(phone);
  await phone.see('Login expired, please log in again');
  await phone.press('OK');
  await phone.until('the sign-in', () => phone.address === '/login');
  assert.equal(phone.alert, null);
});
