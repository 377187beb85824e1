import type { Device } from '../device';
import { disturb, heal } from '../run';
import { withTwoDevices } from '../twoDevices';
import { type HabitApp, HabitKeeper } from './keeper';
import { judgeHabits } from './verdict';

const MINUTE = 60_000;
const TAPS = 300;
const ZONES = ['Asia/Tokyo', 'Europe/Berlin', 'Pacific/Honolulu', 'Pacific/Auckland'];

export interface HabitOutcome {
  complaints: string[];
  /** What happened, line by line. */
  diary: string[];
}

/**
 * Somebody keeps their habits on two devices, travels, and taps mostly while one of their days ends and the next one
 * begins; everything goes wrong that can, and in the end each tap has to count once, on its day.
 */
export const runHabitChaos = (seed: number, taps = TAPS): Promise<HabitOutcome> =>
  withTwoDevices(
    { seed, entry: new URL('./app.ts', import.meta.url), settings: { syncPageSize: 500 } },
    async (world) => {
      const { devices, time, random, service, diary, note } = world;
      const keeper = new HabitKeeper(random, note);
      for (const { disk } of devices) disk.onWritten = keeper.noteStored;
      let settings = { timezone: 'Europe/Berlin', dayStartMinute: 0 };
      world.open();
      await travel();
      await time.pass(5000);

      while (keeper.taps.length < taps) {
        await time.pass(random.chance(0.85) ? random.below(900) : random.below(MINUTE));
        if (random.chance(0.03)) await travel();
        const device = random.pick(devices) as Device;
        const app = device.app as HabitApp | null;
        if (random.chance(0.15)) await disturb(device, service, time, random);
        else if (app?.isSignedIn() && device.isSettled) {
          app.hearOf(settings);
          const unseen = keeper.glanceAt(device.name, app);
          if (unseen.length > 0) return { complaints: unseen, diary };
          keeper.act(device.name, app);
          if (random.chance(0.05)) device.killApp(random.below(4), 500);
        }
      }
      await heal(devices, service, time);
      return { complaints: await judgeHabits(devices, service, keeper, time), diary };

      /** The user is in another zone, and mostly a new day is about to begin there. */
      async function travel(): Promise<void> {
        if (!service.isUp) return;
        const timezone = random.pick(ZONES) as string;
        const soon = (minuteOfDay(time.now, timezone) + 1 + random.below(3)) % (24 * 60);
        settings = { timezone, dayStartMinute: random.chance(0.8) ? soon : 0 };
        note(`the user's days are now ${JSON.stringify(settings)}`);
        const { token } = service.account;
        await service.ask('PUT', '/api/auth/profile', { timezone }, { token });
        const { dayStartMinute } = settings;
        await service.ask('PUT', '/api/auth/profile/day-start', { dayStartMinute }, { token });
      }
    },
  );

function minuteOfDay(now: number, timeZone: string): number {
  const [hours = 0, minutes = 0] = new Date(now)
    .toLocaleTimeString('en-GB', { timeZone })
    .split(':')
    .map(Number);
  return hours * 60 + minutes;
}
