/*
 * Runs a focus scenario on two devices that share one service, and reads back which focus sessions
 * that service holds. The first device is handed to the scenario as the phone and the second as
 * the browser, so their order decides which is which. The scenario starts only after five seconds
 * of the world's own time.
 */
import type { SyncFocusSession } from '../../../src/domain/sync/syncWire';
import type { Device } from '../device';
import type { Service } from '../service';
import { type TwoDevices, withTwoDevices } from '../twoDevices';

export type FocusApp = typeof import('./app');

export interface FocusWorld extends Omit<TwoDevices, 'devices' | 'open'> {
  phone: Device;
  browser: Device;
}

const ENTRY = new URL('./app.ts', import.meta.url);

/** Both devices have the app open, and have read what there is. */
export const withOpenApps = <T>(seed: number, live: (world: FocusWorld) => Promise<T>): Promise<T> =>
  withTwoDevices(
    { seed, entry: ENTRY, settings: { syncPageSize: 500 } },
    async ({ devices, open, ...world }) => {
      open();
      await world.time.pass(5000);
      return live({ ...world, phone: devices[0], browser: devices[1] });
    },
  );

export const appOf = (device: Device) => device.app as unknown as FocusApp;

export async function servedSessions(service: Service): Promise<SyncFocusSession[]> {
  // With the epoch as the starting point, no session is too old to be among the changes.
  const since = new Date(0).toISOString();
  const { changes } = await service.read<{ changes: { focus: { updated: SyncFocusSession[] } } }>(
    `/api/sync/changes?since=${since}&types=focus`,
  );
  return changes.focus.updated;
}
