import { fileURLToPath } from 'node:url';
import { type App, buildApp, type World } from '../buildApp';
import { Device } from '../device';
import { Network } from '../network';
import { Random } from '../random';
import { disturb, heal } from '../run';
import { Service } from '../service';
import { dateAt, VirtualTime } from '../virtualTime';
import { Talk } from './talk';
import { judgeChats } from './verdict';

export type ChatApp = typeof import('./app');

const MINUTE = 60_000;
const SENDS = 300;

export interface ChatOutcome {
  complaints: string[];
  /** What happened, line by line. */
  diary: string[];
}

let apps: Promise<Record<'phone' | 'browser', (world: World) => App>> | null = null;

async function builtApps() {
  const entry = fileURLToPath(new URL('./app.ts', import.meta.url));
  return { phone: await buildApp('phone', entry), browser: await buildApp('browser', entry) };
}

/** Two devices of one account talk with the assistant while everything goes wrong that can; in the end all has to fit. */
export async function runChatChaos(seed: number, sends = SENDS): Promise<ChatOutcome> {
  apps ??= builtApps();
  const start = await apps;
  const random = new Random(seed);
  const time = new VirtualTime(Date.UTC(2026, 0, 1) + random.below(365 * 24 * 60) * MINUTE);
  const { Date: realDate } = globalThis;
  globalThis.Date = dateAt(() => time.now);
  const service = await Service.start({ syncPageSize: 500 });
  const diary: string[] = [];
  const talk = new Talk(random);
  try {
    const devices = (['phone', 'browser'] as const).map((name) => {
      const log = (text: string) =>
        diary.push(`${new Date(time.now).toISOString().slice(5, 23)} ${name}: ${text}`);
      const network = new Network(service, random, log);
      const parts = { name, platform: name, start: start[name], time, random, network, service, log };
      const device = new Device(parts);
      const noteStored = talk.noteStored();
      device.disk.onWritten = (key, value) => {
        if (device.app) talk.followChats(device.app as ChatApp);
        noteStored(key, value);
      };
      device.signIn(service.account.cookie);
      device.startApp();
      return device;
    });
    await time.pass(5000);

    while (talk.words.size < sends) {
      await time.pass(random.chance(0.8) ? random.below(900) : random.below(20_000));
      for (const { app } of devices) if (app) talk.followChats(app as ChatApp);
      const device = random.pick(devices) as Device;
      if (random.chance(0.01))
        service.endInNextReply(() => time.after(random.below(MINUTE), () => service.comeBack()));
      if (random.chance(0.15)) await disturb(device, service, time, random);
      else if (device.app && device.isSettled) talk.act(device);
    }
    await heal(devices, service, time);
    return { complaints: await judgeChats(devices, service, talk, time), diary };
  } finally {
    await service.end();
    globalThis.Date = realDate;
  }
}
