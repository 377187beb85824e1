import type { Device } from '../device';
import { alerts } from './alerts';
import { animation } from './animation';
import { appInfo } from './appInfo';
import { calendar } from './calendar';
import { camera } from './camera';
import { clipboard } from './clipboard';
import { gestures } from './gestures';
import { google } from './google';
import { keyboard } from './keyboard';
import { network } from './network';
import { notifications } from './notifications';
import { photos } from './photos';
import { reactNative } from './reactNative';
import { sensors } from './sensors';
import { sound } from './sound';
import { storage } from './storage';
import { widgets } from './widgets';

/**
 * All that the phone gives to the app, each native module under its own name. Whatever isn't here at all is an error,
 * so a library with a native module needs that module here, and its views in `views.ts`:
 *
 * - Write what the module gives in the file of its subject, or in a new one. Plain functions and values do; an object
 *   that lives on, such as a player, is a class that extends `SharedObject`. `null` stands for a module and `undefined`
 *   for a part that Android lacks and the app's libraries look for.
 * - A test changes an answer by putting another in its place:
 *   `phone.native.ExponentImagePicker.requestCameraPermissionsAsync = async () => permission(false)`.
 * - `phone.asked('ExpoNotificationScheduler', 'scheduleNotificationAsync')` tells what the app wanted of it, call by
 *   call.
 * - `phone.app?.report('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', …)` lets the phone tell the app
 *   something; a shared object does it by its own `emit`.
 */
export const nativeModules = (device: Device) => ({
  ...reactNative(device),
  ...alerts(device),
  ...animation(device),
  ...appInfo(device),
  ...camera(),
  ...calendar(device),
  ...clipboard(),
  ...storage(device),
  ...network(device),
  ...notifications(device),
  ...photos(device),
  ...gestures(device),
  ...sensors(device),
  ...sound(device),
  ...google(device),
  ...keyboard(device),
  ...widgets(device),
});

export type NativeModules = ReturnType<typeof nativeModules>;
