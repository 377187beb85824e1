import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { Random } from '../chaos/random';
import { usersScreens } from '../support/routes';
import { openBrowserGround } from './browserGround';
import { Chooser } from './chooseStep';
import { Monkey } from './monkey';
import { MonkeyLog } from './monkeyLog';
import { openPhoneGround } from './phoneGround';
import type { Game, Step } from './playground';

const GROUNDS: Record<Game['ground'], typeof openPhoneGround> = {
  phone: openPhoneGround,
  browser: openBrowserGround,
};

const SIGNED_OUT = /login|register|password|onboarding|loading/;

/**
 * A random user of the built app: presses, types, swipes, goes back, loses the network and leaves for a while. The same
 * seed makes the same choices only while the app answers equally fast, so it is the log that repeats a fault; it is kept
 * when there is one.
 */
export async function play(game: Game, steps: number | Step[]) {
  const { ground: name, seed, scene, start } = game;
  const log = new MonkeyLog(join('build', 'monkey', `${name}-${scene}-${seed}-${process.pid}.jsonl`), game);
  const plan = typeof steps === 'number' ? null : steps;
  const ground = await GROUNDS[name](game, log.fault);
  try {
    const monkey = new Monkey(ground, log);
    const chooser = new Chooser(new Random(seed), start ? [start] : usersScreens());
    await ground.begin(start);
    let sight = await ground.rest();
    let stepsSignedOut = 0;
    let stepsLost = 0;
    for (let count = 0; count < (plan?.length ?? Number(steps)); count++) {
      // Who finds nothing to press tries the back key.
      const step = plan?.[count] ?? (stepsLost > 0 ? { do: 'back' } : chooser.choose(ground, sight));
      sight = await monkey.take(step, sight, { mayWait: plan !== null });
      if (sight.targets.length === 0) {
        await setTimeout(1000);
        sight = await ground.rest();
      }

      stepsSignedOut = SIGNED_OUT.test(sight.address) ? stepsSignedOut + 1 : 0;
      stepsLost = sight.targets.length === 0 ? stepsLost + 1 : 0;
      if (stepsLost === 5) log.fault('stuck', `nothing can be pressed: ${sight.texts.join(' | ')}`);
      if (stepsLost === 5 || stepsSignedOut > 12) {
        await ground.begin(start);
        sight = await ground.rest();
        stepsSignedOut = 0;
        stepsLost = 0;
      }
    }
  } finally {
    await ground.close();
  }
  if (log.faults.length === 0) log.remove();
  return { faults: log.faults, log: log.file };
}
