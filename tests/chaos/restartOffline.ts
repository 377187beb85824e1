import type { Device } from './device';
import type { Complaint } from './verdict';
import type { VirtualTime } from './virtualTime';

/**
 * Something is done without a network, and the app starts again before its next pull is due. The change has to leave
 * soon after the network's return, though nothing else happens.
 */
export async function restartOffline(
  device: Device,
  act: () => boolean,
  time: VirtualTime,
): Promise<Complaint[]> {
  void device.app?.pull();
  await time.pass(5000);
  device.connect('none');
  while (!act()) await time.pass(100);
  await time.pass(1000);
  device.killApp(0, 0);
  await time.pass(100);
  device.stayAlive();
  await time.pass(10_000);
  device.connect('good');
  await time.pass(10_000);
  const waiting = device.app?.waiting();
  return waiting === 0 ? [] : [{ text: `${device.name} leaves ${waiting} changes unsent after a restart` }];
}
