import { pageActions } from '../../../server/areas/goals/pageActions';
import type { Page } from '../../../src/domain/goals/page';
import type { Device } from '../device';
import { disturb, heal } from '../run';
import { withTwoDevices } from '../twoDevices';
import { type PageApp, PageWriter } from './writer';

const MINUTE = 60_000;
const POINTS = 250;

/**
 * Two devices write on the same pages, and the assistant does too, while everything goes wrong that can. In the end each
 * point stands on its page, or its user was told and still has it.
 */
export const runPageChaos = (seed: number, points = POINTS) =>
  withTwoDevices({ seed, entry: new URL('./app.ts', import.meta.url) }, async (world) => {
    const { devices, time, random, service, diary, note, open } = world;
    const writer = new PageWriter(random, note);
    const { id: userId } = service.account;
    const pages = () => pageActions(service.running.service);
    const ids = ['Garden', 'Journey'].map(
      (title) => pages().create(userId, { title, purpose: 'IDEA', content: '' }).id,
    );
    for (const { disk } of devices) disk.onWritten = writer.noteStored;
    open();
    await time.pass(5000);
    for (const device of devices) openAll(device, ids);
    await time.pass(10_000);

    while (writer.points.length < points) {
      await time.pass(random.chance(0.85) ? random.below(900) : random.below(MINUTE));
      const device = random.pick(devices) as Device;
      const app = device.app as PageApp | null;
      if (random.chance(0.2)) await disturb(device, service, time, random);
      else if (random.chance(0.1) && service.isUp) {
        const page = pages().find(userId, random.pick(ids) ?? 0) as Page;
        note(`The assistant writes on page ${page.id}, version ${page.version}`);
        pages().change(userId, page, { content: `${page.content}.` });
      } else if (app?.isSignedIn() && device.isSettled) {
        const lost = writer.missingOn(device.name, app);
        if (lost.length > 0) return { complaints: lost, diary };
        if (random.chance(0.3)) void (random.chance(0.5) ? app.pull() : app.openPage(random.pick(ids) ?? 0));
        writer.act(device.name, app);
        if (random.chance(0.1)) device.killApp(random.below(4), 500);
      }
    }
    await heal(devices, service, time);
    for (const device of devices) openAll(device, ids);
    await time.pass(MINUTE);
    const complaints = devices.flatMap((device) => {
      const app = device.app as PageApp;
      const waiting = app.waiting() > 0 ? [`${device.name} still has ${app.waiting()} changes to send`] : [];
      return [...waiting, ...writer.missingOn(device.name, app)];
    });
    return { complaints, diary };
  });

function openAll({ app }: Device, ids: number[]): void {
  for (const id of ids) void (app as PageApp | null)?.openPage(id);
}
