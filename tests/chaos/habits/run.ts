import { fileURLToPath } from 'node:url';
import { type App, buildApp, type World } from '../buildApp';
import { Device } from '../device';
import { Network } from '../network';
import { Random } from '../random';
import { disturb, heal } from '../run';
import { Service } from '../service';
import { dateAt, VirtualTime } from '../virtualTime';
import { HabitKeeper } from './keeper';
import { judgeHabits } from './verdict';

export type HabitApp = typeof import('./app');

const MINUTE = 60_000;
const TAPS = 300;
const ZONES = ['Asia/Tokyo', 'Europe/Berlin', 'Pacific/Honolulu', 'Pacific/Auckland'];

export interface HabitOutcome {
  complaints: string[];
  /** What happened, line by line. */
  diary: string[];
}

let apps: Promise<Record<'phone' | 'browser', (world: World) => App>> | null = null;

async function builtApps() {
  const entry = fileURLToPath(new URL('./app.ts', import.meta.url));
  return { phone: await buildApp('phone', entry), browser: await buildApp('browser', entry) };
}

/**
 * Somebody keeps their habits on two devices, travels, and taps mostly while one of their days ends and the next one
 * begins; everything goes wrong that can, and in the end each tap has to count once, on its day.
 */
export async function runHabitChaos(seed: number, taps = TAPS): Promise<HabitOutcome> {
  apps ??= builtApps();
  const start = await apps;
  const random = new Random(seed);
  const time = new VirtualTime(Date.UTC(2026, 0, 1) + random.below(365 * 24 * 60) * MINUTE);
  const { Date: realDate } = globalThis;
  globalThis.Date = dateAt(() => time.now);
  const service = await Service.start({ syncPageSize: 500 });
  const diary: string[] = [];
  const note = (text: string) => diary.push(`${new Date(time.now).toISOString().slice(5, 23)} ${text}`);
  const keeper = new HabitKeeper(random, note);
  let settings = { timezone: 'Europe/Berlin', dayStartMinute: 0 };
  try {
    const devices = (['phone', 'browser'] as const).map((name) => {
      const log = (text: string) => note(`${name}: ${text}`);
      const network = new Network(service, random, log);
      const parts = { name, platform: name, start: start[name], time, random, network, service, log };
      const device = new Device(parts);
      device.disk.onWritten = keeper.noteStored;
      device.signIn(service.account.cookie);
      device.startApp();
      return device;
    });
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
  } finally {
    await service.end();
    globalThis.Date = realDate;
  }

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
}

function minuteOfDay(now: number, timeZone: string): number {
  const [hours = 0, minutes = 0] = new Date(now)
    .toLocaleTimeString('en-GB', { timeZone })
    .split(':')
    .map(Number);
  return hours * 60 + minutes;
}
