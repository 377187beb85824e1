import type { Device } from '../device';
import { alerts } from './alerts';
import { animation } from './animation';
import { appInfo } from './appInfo';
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

/**
 * All that the phone gives to the app, each native module under its own name. `null` stands for a module and `undefined`
 * for a part that Android lacks and the app's libraries look for; whatever isn't here at all is an error.
 */
export const nativeModules = (device: Device) => ({
  ...reactNative(device),
  ...alerts(device),
  ...animation(device),
  ...appInfo(device),
  ...storage(device),
  ...network(device),
  ...notifications(device),
  ...photos(device),
  ...gestures(device),
  ...sensors(device),
  ...sound(device),
  ...google(device),
  ...keyboard(device),
});

export type NativeModules = ReturnType<typeof nativeModules>;
