import type { CabinetCategory, CabinetItem } from '../../../src/domain/household/cabinetItem';
import type { Device } from '../device';
import { disturb, heal } from '../run';
import { withTwoDevices } from '../twoDevices';
import { type CabinetApp, CabinetKeeper, mayBeLeft, type Supply } from './keeper';

const MINUTE = 60_000;

/**
 * Two devices fill the same cabinet and take from it while everything goes wrong that can, and both make drawers of the
 * same names. In the end each supply is there once, in the drawer of its name, with as many units as were left.
 */
export const runCabinetChaos = (seed: number, deeds = 300) =>
  withTwoDevices({ seed, entry: new URL('./app.ts', import.meta.url) }, async (world) => {
    const { devices, time, random, service, diary, note, open } = world;
    const keeper = new CabinetKeeper(random, note);
    for (const { disk } of devices) disk.onWritten = keeper.noteStored;
    open();
    await time.pass(5000);
    for (let deed = 0; deed < deeds; ) {
      await time.pass(random.chance(0.85) ? random.below(900) : random.below(MINUTE));
      const device = random.pick(devices) as Device;
      const app = device.app as CabinetApp | null;
      if (random.chance(0.2)) await disturb(device, service, time, random);
      else if (app?.isSignedIn() && device.isSettled) {
        if (random.chance(0.3)) void (random.chance(0.5) ? app.pull() : app.refresh.open());
        keeper.act(device.name, app);
        deed++;
        if (random.chance(0.1)) device.killApp(random.below(4), 500);
      }
    }
    await heal(devices, service, time);
    for (const { app } of devices) {
      void (app as CabinetApp).refresh.open();
      await time.pass(MINUTE);
    }
    const items = await service.read<CabinetItem[]>('/api/cabinet/items');
    const drawers = await service.read<CabinetCategory[]>('/api/cabinet/categories');
    const names = drawers.map(({ name }) => name);
    const complaints = [
      ...(new Set(names).size < names.length ? [`There are the drawers ${names}`] : []),
      ...keeper.supplies.flatMap((supply) => judge(supply, items, drawers)),
      ...devices.flatMap(({ name, app }) => compare(name, app as CabinetApp, items, drawers)),
    ];
    return { complaints, diary };
  });

function judge(supply: Supply, items: CabinetItem[], drawers: CabinetCategory[]): string[] {
  const { name, drawer, counts } = supply;
  const found = items.filter((item) => item.name === name);
  const [item] = found;
  if (!item) return counts ? [`${name} is lost`] : [];
  const own = drawers.find(({ id }) => id === item.categoryId)?.name ?? null;
  const left = mayBeLeft(supply);
  return [
    ...(found.length > 1 ? [`${name} is there ${found.length} times`] : []),
    ...(own !== drawer ? [`${name} lies in ${own}, not in ${drawer}`] : []),
    ...(left.has(item.quantity)
      ? []
      : [`Of ${name} ${item.quantity} are left, not ${[...left].join(' or ')}`]),
  ];
}

function compare(name: string, app: CabinetApp, items: CabinetItem[], drawers: CabinetCategory[]): string[] {
  const tell = (held: CabinetItem[], drawerOf: (id: number | null) => string | null) =>
    held
      .map((item) => `${item.id} ${item.name} ${item.quantity} ${drawerOf(item.categoryId)}`)
      .sort()
      .join('\n');
  const right = tell(items, (id) => drawers.find((drawer) => drawer.id === id)?.name ?? null);
  const shown = tell(app.items(), app.drawerOf);
  return [
    ...(app.waiting() > 0 ? [`${name} still has ${app.waiting()} changes to send`] : []),
    ...(shown === right ? [] : [`${name} shows\n${shown}\nnot\n${right}`]),
  ];
}
