import { fileURLToPath } from 'node:url';
import type { SyncFocusSession } from '../../../src/domain/sync/syncWire';
import { type App, buildApp, type World } from '../buildApp';
import { Device } from '../device';
import { Network } from '../network';
import { Random } from '../random';
import { Service } from '../service';
import { dateAt, VirtualTime } from '../virtualTime';

export type FocusApp = typeof import('./app');

export interface FocusWorld {
  phone: Device;
  browser: Device;
  time: VirtualTime;
  random: Random;
  service: Service;
  /** What happened, line by line. */
  diary: string[];
}

const MINUTE = 60_000;

let apps: Promise<Record<'phone' | 'browser', (world: World) => App>> | null = null;

async function builtApps() {
  const entry = fileURLToPath(new URL('./app.ts', import.meta.url));
  return { phone: await buildApp('phone', entry), browser: await buildApp('browser', entry) };
}

/** Gives two devices of one account, each with a clock of its own, and a really started service. */
export async function withTwoDevices<T>(seed: number, live: (world: FocusWorld) => Promise<T>): Promise<T> {
  apps ??= builtApps();
  const start = await apps;
  const random = new Random(seed);
  const time = new VirtualTime(Date.UTC(2026, 0, 1) + random.below(365 * 24 * 60) * MINUTE);
  const { Date: realDate } = globalThis;
  globalThis.Date = dateAt(() => time.now);
  const diary: string[] = [];
  const service = await Service.start({ syncPageSize: 500 });
  try {
    const [phone, browser] = (['phone', 'browser'] as const).map((name) => {
      const log = (text: string) =>
        diary.push(`${new Date(time.now).toISOString().slice(5, 23)} ${name}: ${text}`);
      const network = new Network(service, random, log);
      const parts = { name, platform: name, start: start[name], time, random, network, service, log };
      const device = new Device(parts);
      device.signIn(service.account.cookie);
      device.startApp();
      return device;
    }) as [Device, Device];
    await time.pass(5000);
    return await live({ phone, browser, time, random, service, diary });
  } finally {
    await service.end();
    globalThis.Date = realDate;
  }
}

export const appOf = (device: Device) => device.app as unknown as FocusApp;

export async function servedSessions(service: Service): Promise<SyncFocusSession[]> {
  const since = new Date(0).toISOString();
  const { changes } = await service.read<{ changes: { focus: { updated: SyncFocusSession[] } } }>(
    `/api/sync/changes?since=${since}&types=focus`,
  );
  return changes.focus.updated;
}
