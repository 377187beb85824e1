/*
 * Drives two devices through random health deeds, disturbances and app kills until enough deeds
 * are logged, then heals everything and judges the result. The keeper learns from disk writes
 * which deeds were stored, and checks a device before each new deed. A deed missing at that point
 * ends the run at once, without healing or a final verdict. Otherwise the service is compared with
 * the keeper's deeds, and each device with the service.
 */
import { isDeepStrictEqual } from 'node:util';
import { type CycleDayEntry, sanitizeCycleSettings } from '../../../src/domain/health/cycle';
import type { HealthSummary } from '../../../src/domain/health/healthSummary';
import type { Device } from '../device';
import { disturb, heal } from '../run';
import type { Service } from '../service';
import { withTwoDevices } from '../twoDevices';
import type { VirtualTime } from '../virtualTime';
import { DAY, type HealthApp, HealthKeeper, REFUSED, tell } from './keeper';

const DEEDS = 300;

/**
 * Somebody logs their cycle, their water and their medicine on two devices while everything goes wrong that can. In the end
 * all of it is there once, on both.
 */
export const runHealthChaos = (
  seed: number,
  deeds = DEEDS,
): Promise<{ complaints: string[]; diary: string[] }> =>
  withTwoDevices({ seed, entry: new URL('./app.ts', import.meta.url) }, async (world) => {
    const { devices, time, random, service, diary, note } = world;
    // The two times are the slots in which the keeper logs doses, 08:00 on the phone and 20:00 on
    // the other device.
    const plan = { name: 'Iron', times: ['08:00', '20:00'] };
    await service.ask('POST', '/api/health/medication-plans', plan, service.account);
    const keeper = new HealthKeeper(random, note);
    // Hooked up before the apps open, so that no write of the queue goes unnoticed.
    for (const { disk } of devices) disk.onWritten = keeper.noteStored;
    world.open();
    await time.pass(5000);

    while (keeper.deeds.length < deeds) {
      await time.pass(random.chance(0.85) ? random.below(900) : random.below(60_000));
      const device = random.pick(devices) as Device;
      const app = device.app as unknown as HealthApp | null;
      if (random.chance(0.2)) await disturb(device, service, time, random);
      else if (app?.isSignedIn() && device.isSettled) {
        const unseen = keeper.glanceAt(device.name, app);
        if (unseen.length > 0) return { complaints: unseen, diary };
        // What is asked for now is answered after the change.
        if (random.chance(0.4)) void app.refresh.open();
        keeper.act(device.name, app);
        if (random.chance(0.1)) device.killApp(random.below(4), 500);
      }
    }
    await heal(devices, service, time);
    const complaints = await judge(devices, service, keeper, time);
    // A refused change is a complaint in itself, even if service and devices agree in the end.
    return { complaints: [...complaints, ...diary.filter((line) => line.includes(REFUSED))], diary };
  });

async function judge(
  devices: Device[],
  service: Service,
  keeper: HealthKeeper,
  time: VirtualTime,
): Promise<string[]> {
  for (const device of devices) {
    void (device.app as unknown as HealthApp).refresh.open();
    await time.pass(60_000);
  }
  const record = await service.read<{ days: ({ date: string } & CycleDayEntry)[] }>('/api/health/cycle');
  // The service sends a list of days with the date inside each, while tell reads days keyed by
  // date: an entry dated 2025-04-12 moves under that key and loses its date field.
  const cycle = sanitizeCycleSettings({
    ...record,
    days: Object.fromEntries(record.days.map(({ date, ...entry }) => [date, entry])),
  });
  const day = await service.read<HealthSummary>(`/api/health/summary?date=${DAY}`);
  const differing = devices.flatMap(({ name, app }) => {
    const own = app as unknown as HealthApp;
    // Sorting makes the order of entries irrelevant, but an entry that is there twice on one side
    // only still makes the two differ.
    const isSame = isDeepStrictEqual(tell(own.cycle(), own.day()).sort(), tell(cycle, day).sort());
    return isSame ? [] : `${name} does not show what the service has`;
  });
  // Without a filter the deeds of both devices are checked, unlike the glances during the run,
  // which look at one device's own.
  return [...keeper.missing(tell(cycle, day)), ...differing];
}
