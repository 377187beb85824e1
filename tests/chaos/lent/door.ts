import type { SeededAccount } from '../../../server/core/scenes';
import type { Device } from '../device';
import type { PlayedWorld } from '../playedWorld';
import type { LentApp, Who } from './deeds';

const MINUTE = 60_000;
const MOST_TRIES = 12;

/** Signs people in and out. The app may end meanwhile; then they try again. */
export class Door {
  /** Nothing ends any more. */
  isCalm = false;

  constructor(
    private readonly world: PlayedWorld,
    private readonly devices: Device[],
    private readonly accounts: Record<Who, SeededAccount>,
  ) {}

  async letIn(who: Who, device: Device): Promise<void> {
    const { random, service, time } = this.world;
    const account = this.accounts[who];
    for (let tries = 0; tries < MOST_TRIES; tries++) {
      const app = await this.ready(device);
      if (app.userId() === account.id) return;
      if (app.userId()) await this.letOut(device);
      service.account = account;
      const signIn = async () => {
        if (!(await app.sendEmailCode(account.email))) throw new Error('no code is sent');
        await app.signInWithEmailCode(account.email, await service.running.mailedCode(account.email));
      };
      const signingIn = signIn().then(
        () => 'done',
        (error) => `no, ${error}`,
      );
      if (!this.isCalm && random.chance(0.3)) {
        await time.pass(random.below(600));
        device.killApp(random.below(25), 4000);
      }
      const outcome = await this.wait(signingIn);
      device.parts.log(`${who} signs in: ${outcome ?? 'no answer'}`);
      await time.pass(3000);
      // Without room nobody is let in.
      if (outcome !== 'done') device.disk.isFull = false;
    }
    throw new Error(`${who} can't sign in`);
  }

  async letOut(device: Device): Promise<void> {
    const { random, time } = this.world;
    for (let tries = 0; tries < MOST_TRIES; tries++) {
      const app = await this.ready(device);
      if (!app.userId()) return;
      const signingOut = app.signOutOfDevice();
      if (!this.isCalm && random.chance(0.3)) device.killApp(random.below(25), 100 + random.below(2000));
      device.parts.log(`signs out: ${(await this.wait(signingOut)) ? 'done' : 'no'}`);
      await time.pass(random.pick([0, 10, 3000]) as number);
    }
    throw new Error('Nobody can sign out');
  }

  /** What comes of it, if anything does: an app that has ended never answers. */
  async wait<T>(work: T | Promise<T>): Promise<T | undefined> {
    let isDone = false;
    let outcome: T | undefined;
    const done = (result?: T) => {
      isDone = true;
      outcome = result;
    };
    Promise.resolve(work).then(done, () => done());
    for (let passed = 0; !isDone && passed < MINUTE; passed += 200) await this.world.time.pass(200);
    return outcome;
  }

  /** Nobody is as fast as an app that starts, or as a tab that loads anew because somebody else came or went. */
  private async ready(device: Device): Promise<LentApp> {
    const { time } = this.world;
    if (this.devices.length > 1) await time.pass(5000);
    while (this.devices.some(({ app }) => !(app as LentApp | null)?.isReady())) await time.pass(1000);
    return device.app as LentApp;
  }
}
