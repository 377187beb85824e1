import { fileURLToPath } from 'node:url';
import { type App, buildApp, type World } from '../buildApp';
import { Device } from '../device';
import { Network } from '../network';
import { Random } from '../random';
import { disturb, heal } from '../run';
import { Service } from '../service';
import { dateAt, VirtualTime } from '../virtualTime';
import { Correspondence, type MessageApp } from './correspondence';

const MINUTE = 60_000;
const LETTERS = 300;

let apps: Promise<Record<'phone' | 'browser', (world: World) => App>> | null = null;

async function builtApps() {
  const entry = fileURLToPath(new URL('./app.ts', import.meta.url));
  return { phone: await buildApp('phone', entry), browser: await buildApp('browser', entry) };
}

/**
 * Two people write to each other, one of them on two devices, while everything goes wrong that can. In the end each
 * message is there once, everywhere, and those of one device in the order in which they were written.
 */
export async function runMessageChaos(
  seed: number,
  letters = LETTERS,
): Promise<{ complaints: string[]; diary: string[] }> {
  apps ??= builtApps();
  const start = await apps;
  const random = new Random(seed);
  const time = new VirtualTime(Date.UTC(2026, 0, 1) + random.below(365 * 24 * 60) * MINUTE);
  const { Date: realDate } = globalThis;
  globalThis.Date = dateAt(() => time.now);
  const service = await Service.start();
  const diary: string[] = [];
  const note = (text: string) => diary.push(`${new Date(time.now).toISOString().slice(5, 23)} ${text}`);
  try {
    const other = await service.running.seed();
    const { token } = service.account;
    const { body } = await service.ask(
      'POST',
      '/api/conversations/dm',
      { targetUserId: other.id },
      { token },
    );
    const talk = new Correspondence(body.data.conversation.id, note);
    const devices = [
      { name: 'phone', platform: 'phone', account: service.account },
      { name: 'laptop', platform: 'browser', account: service.account },
      { name: 'friend', platform: 'phone', account: other },
    ].map(({ name, platform, account }) => {
      const log = (text: string) => note(`${name}: ${text}`);
      const kind = platform as 'phone' | 'browser';
      const network = new Network(service, random, log);
      const parts = { name, platform: kind, start: start[kind], time, random, network, service, log };
      const device = new Device({ ...parts, userId: account.id });
      device.disk.onWritten = talk.noteStored;
      device.signIn(account.cookie);
      device.startApp();
      return device;
    });
    await time.pass(5000);

    while (talk.letters.length < letters) {
      await time.pass(random.chance(0.85) ? random.below(900) : random.below(MINUTE));
      const device = random.pick(devices) as Device;
      const app = device.app as MessageApp | null;
      if (random.chance(0.2)) await disturb(device, service, time, random);
      else if (app?.isSignedIn() && device.isSettled) {
        const unseen = talk.glanceAt(device.name, app);
        if (unseen.length > 0) return { complaints: unseen, diary };
        for (let burst = random.pick([1, 1, 3]) ?? 1; burst > 0; burst--) talk.write(device.name, app);
        if (random.chance(0.1)) void app.reload();
        if (random.chance(0.1)) device.killApp(random.below(4), 500);
      }
    }
    await heal(devices, service, time);
    return { complaints: await talk.judge(devices, service, time), diary };
  } finally {
    await service.end();
    globalThis.Date = realDate;
  }
}
