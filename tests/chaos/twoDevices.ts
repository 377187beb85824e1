/*
 * Turns a played world into one with two devices of the same account, phone first and browser
 * second, and offers open in place of its device factory.
 */
import type { Device } from './device';
import { type PlayedWorld, type WorldOptions, withPlayedWorld } from './playedWorld';

export interface TwoDevices extends Omit<PlayedWorld, 'device'> {
  devices: [phone: Device, browser: Device];
  /** Opens the app on both, signed in. */
  open(): void;
}

/** Gives two devices of one account. */
export const withTwoDevices = <T>(
  options: WorldOptions,
  live: (world: TwoDevices) => Promise<T>,
): Promise<T> =>
  withPlayedWorld(options, ({ device, ...world }) => {
    const devices: TwoDevices['devices'] = [device('phone'), device('browser')];
    const open = () => {
      for (const one of devices) {
        // Signing in comes first, so that the app starts with the account's cookie in place.
        one.signIn(world.service.account.cookie);
        one.startApp();
      }
    };
    return live({ ...world, devices, open });
  });
