import type { Device } from '../device';
import { withPlayedWorld } from '../playedWorld';
import { disturb, heal } from '../run';
import { Correspondence, type MessageApp } from './correspondence';

const MINUTE = 60_000;
const LETTERS = 300;

/**
 * Two people write to each other, one of them on two devices, while everything goes wrong that can. In the end each
 * message is there once, everywhere, and those of one device in the order in which they were written.
 */
export const runMessageChaos = (
  seed: number,
  letters = LETTERS,
): Promise<{ complaints: string[]; diary: string[] }> =>
  withPlayedWorld({ seed, entry: new URL('./app.ts', import.meta.url) }, async (world) => {
    const { time, random, service, diary, note } = world;
    const other = await service.running.seed();
    const { token } = service.account;
    const { body } = await service.ask(
      'POST',
      '/api/conversations/dm',
      { targetUserId: other.id },
      { token },
    );
    const talk = new Correspondence(body.data.conversation.id, note);
    const { id: userId } = other;
    const devices = [
      world.device('phone'),
      world.device('browser', { name: 'laptop' }),
      world.device('phone', { name: 'friend', userId }),
    ];
    for (const device of devices) {
      device.disk.onWritten = talk.noteStored;
      device.signIn((device.name === 'friend' ? other : service.account).cookie);
      device.startApp();
    }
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
  });
