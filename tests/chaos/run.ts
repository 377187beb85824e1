import type { Device } from './device';
import { Diary } from './diary';
import { glanceAt } from './glance';
import type { Random } from './random';
import { restartOffline } from './restartOffline';
import type { Service } from './service';
import { withTwoDevices } from './twoDevices';
import { User } from './user';
import { type Complaint, compareOpen, judge } from './verdict';
import type { VirtualTime } from './virtualTime';

const MINUTE = 60_000;
const OPERATIONS = 500;

export interface Outcome {
  seed: number;
  complaints: Complaint[];
  diary: Diary;
}

/** Two devices of one account live through everything that can go wrong; then all is well again, and has to fit. */
export function runChaos(seed: number, operations = OPERATIONS): Promise<Outcome> {
  const diary = new Diary();
  const log = (text: string) => diary.log(text);
  const entry = new URL('./app.ts', import.meta.url);
  return withTwoDevices({ seed, entry, log }, async ({ devices, time, random, service, open }) => {
    for (const device of devices) diary.watch(device);
    open();
    await time.pass(5000);

    const user = new User(random, diary);
    for (let done = 0; done < operations; ) {
      await time.pass(random.chance(0.85) ? random.below(800) : random.below(MINUTE));
      const device = random.pick(devices) as Device;
      const undone = glanceAt(device, diary);
      if (undone.length > 0) return { seed, complaints: undone, diary };
      if (random.chance(0.2)) await disturb(device, service, time, random);
      else if (user.act(device)) {
        done++;
        if (random.chance(0.05)) device.killApp(random.below(4), 500);
      }
    }
    await heal(devices, service, time);
    const unsent: Complaint[] = [];
    for (const device of devices)
      unsent.push(...(await restartOffline(device, () => user.act(device), time)));
    if (unsent.length > 0) return { seed, complaints: unsent, diary };
    await fetchAll(devices, time);
    const complaints = await judge(service, devices, diary);
    const [here, elsewhere] = devices as [Device, Device];
    await startAfterNews(here, () => user.act(elsewhere), time);
    return { seed, complaints: [...complaints, ...(await compareOpen(service, here))], diary };
  });
}

export async function disturb(
  device: Device,
  service: Service,
  time: VirtualTime,
  random: Random,
): Promise<void> {
  const { app, parts } = device;
  const { deadLines } = parts.network;
  switch (random.weighted({ kill: 12, link: 8, lines: 3, service: 1, background: 2, pull: 6, refresh: 4 })) {
    case 'kill':
      return device.killApp(random.below(12), random.below(5000));
    case 'link':
      return device.connect(random.pick(['good', 'bad', 'none'] as const) ?? 'good');
    case 'lines':
      deadLines.clear();
      for (const line of LINES) if (random.chance(0.4)) deadLines.add(line);
      return;
    case 'service':
      parts.log('the service restarts');
      await service.goDown();
      time.after(random.below(MINUTE), () => service.comeBack());
      return;
    case 'background':
      return device.switchApp();
    case 'pull':
      void app?.pull();
      return;
    case 'refresh':
      void app?.refresh[random.pick(['open', 'done', 'templates', 'steps'] as const) ?? 'open']();
  }
}

const LINES = ['api', 'api-a', 'api-b', 'api-cn', 'proxy-cn'].map(
  (name) => `https://${name}.corvanta.example`,
);

/** Everything works again, and the apps get the time to send. */
export async function heal(devices: Device[], service: Service, time: VirtualTime): Promise<void> {
  await time.pass(MINUTE);
  await service.comeBack();
  for (const device of devices) {
    device.parts.network.deadLines.clear();
    device.connect('good');
    device.stayAlive();
  }
  await time.pass(5 * MINUTE);
}

async function fetchAll(devices: Device[], time: VirtualTime): Promise<void> {
  for (const { app } of devices) {
    void app?.pull();
    void app?.refresh.templates();
    await time.pass(MINUTE);
  }
}

/** An app starts again before its next pull is due, has missed the news meanwhile, and only asks for the open tasks. */
async function startAfterNews(device: Device, act: () => unknown, time: VirtualTime): Promise<void> {
  void device.app?.pull();
  await time.pass(5000);
  device.killApp(0, 0);
  for (let turn = 0; turn < 30; turn++) {
    await time.pass(20);
    act();
  }
  await time.pass(3000);
  device.stayAlive();
  await time.pass(5000);
  void device.app?.refresh.open();
  await time.pass(5000);
}
