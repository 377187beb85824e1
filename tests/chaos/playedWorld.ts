import { fileURLToPath } from 'node:url';
import { type App, buildApp, type Platform, type World } from './buildApp';
import { Device, type Parts } from './device';
import { Network } from './network';
import { Random } from './random';
import { Service } from './service';
import { dateAt, VirtualTime } from './virtualTime';

export interface PlayedWorld {
  time: VirtualTime;
  random: Random;
  service: Service;
  /** What happened, line by line. */
  diary: string[];
  note(text: string): void;
  /** A device on which the app was never opened. */
  device(platform: Platform, more?: Partial<Pick<Parts, 'name' | 'userId' | 'disk'>>): Device;
}

export interface WorldOptions {
  seed: number;
  /** The address of the chaos's own `app.ts`: the parts of the app that it needs. */
  entry: URL;
  settings?: Parameters<typeof Service.start>[0];
  /** Keeps what happens on a device, in place of `diary`. */
  log?(text: string): void;
}

const MINUTE = 60_000;

const builds = new Map<string, Promise<Record<Platform, (world: World) => App>>>();

/** Gives a really started service, and devices that reach it, each with a clock of its own. */
export async function withPlayedWorld<T>(
  { seed, entry, settings, log }: WorldOptions,
  live: (world: PlayedWorld) => Promise<T>,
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
  const device: PlayedWorld['device'] = (platform, { name = platform, ...more } = {}) => {
    const logOf = (text: string) => (log ?? note)(`${name}: ${text}`);
    const network = new Network(service, random, logOf);
    return new Device({
      ...more,
      name,
      platform,
      start: start[platform],
      time,
      random,
      network,
      service,
      log: logOf,
    });
  };
  try {
    return await live({ time, random, service, diary, note, device });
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
