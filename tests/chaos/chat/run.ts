/*
 * Plays a seeded conversation on two devices and returns what the judgement finds wrong, with the
 * diary. Random deeds and disturbances alternate until enough has been said; then everything is
 * healed, and only after that judged. The talk keeps the expectations, fed by each write to a
 * device's disk.
 */
import type { Device } from '../device';
import { disturb, heal } from '../run';
import { withTwoDevices } from '../twoDevices';
import { type ChatApp, Talk } from './talk';
import { judgeChats } from './verdict';

const MINUTE = 60_000;
const SENDS = 300;

export interface ChatOutcome {
  complaints: string[];
  /** What happened, line by line. */
  diary: string[];
}

/** Two devices of one account talk with the assistant while everything goes wrong that can; in the end all has to fit. */
export const runChatChaos = (seed: number, sends = SENDS): Promise<ChatOutcome> =>
  withTwoDevices(
    { seed, entry: new URL('./app.ts', import.meta.url), settings: { syncPageSize: 500 } },
    async (world) => {
      const { devices, time, random, service, diary } = world;
      const talk = new Talk(random);
      for (const device of devices) {
        const noteStored = talk.noteStored();
        device.disk.onWritten = (key, value) => {
          // Ids are followed before the record is examined, because the talk looks for a word's
          // conversation by its current id.
          if (device.app) talk.followChats(device.app as ChatApp);
          noteStored(key, value);
        };
      }
      world.open();
      await time.pass(5000);

      // Counts things said, not rounds: renames, deletions and disturbances don't bring the end
      // nearer.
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
    },
  );
