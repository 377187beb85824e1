import { fileURLToPath } from 'node:url';
import { type App, buildApp, type Platform, type World } from './buildApp';
import { Device } from './device';
import { Network } from './network';
import { Random } from './random';
import { Service } from './service';
import { dateAt, VirtualTime } from './virtualTime';

export interface TwoDevices {
  devices: [phone: Device, browser: Device];
  time: VirtualTime;
  random: Random;
  service: Service;
  /** What happened, line by line. */
  diary: string[];
  note(text: string): void;
  /** Opens the app on both, signed in. */
  open(): void;
}

interface Options {
  seed: number;
  /** The address of the chaos's own `app.ts`: the parts of the app that it needs. */
  entry: URL;
  settings?: Parameters<typeof Service.start>[0];
  /** Keeps what happens on a device, in place of `diary`. */
  log?(text: string): void;
}

const MINUTE = 60_000;

const builds = new Map<string, Promise<Record<Platform, (world: World) => App>>>();

/** Gives two devices of one account, each with a clock of its own, and a really started service. */
export async function withTwoDevices<T>(
  { seed, entry, settings, log }: Options,
  live: (world: TwoDevices) => Promise<T>,
): Promise<T> {
  const start = await builtApps(fileURLToPath(entry));
  const random = new Random(seed);
  // Any time of any day of a year.
  const time = new VirtualTime(Date.UTC(2026, 0, 1) + random.below(365 * 24 * 60) * MINUTE);
  const { Date: realDate } = globalThis;
  globalThis.Date = dateAt(() => time.now);
  const service = await Service.start(settings);
  const diary: string[] = [];
  const note = (text: string) => void diary.push(`${new Date(time.now).toISOString().slice(5, 23)} ${text}`);
  const device = (name: Platform) => {
    const logOf = (text: string) => (log ?? note)(`${name}: ${text}`);
    const network = new Network(service, random, logOf);
    return new Device({
      name,
      platform: name,
      start: start[name],
      time,
      random,
      network,
      service,
      log: logOf,
    });
  };
  const devices: TwoDevices['devices'] = [device('phone'), device('browser')];
  const open = () => {
    for (const one of devices) {
      one.signIn(service.account.cookie);
      one.startApp();
    }
  };
  try {
    return await live({ devices, time, random, service, diary, note, open });
  } finally {
    await service.end();
    globalThis.Date = realDate;
  }
}

function builtApps(entry: string) {
  const build = async () => ({
    phone: await buildApp('phone', entry),
    browser: await buildApp('browser', entry),
  });
  const apps = builds.get(entry) ?? build();
  builds.set(entry, apps);
  return apps;
}
