import { setTimeout } from 'node:timers/promises';
import { isBadText } from './faults';
import type { MonkeyLog } from './monkeyLog';
import type { Playground, Sight, Step, Target } from './playground';

/** The app may take so long to answer, also on a busy machine. */
const PATIENCE_MS = 10_000;
/** A press shows something within this time. */
const ANSWER_MS = 2000;

/** Does one step after the other, and notices what is wrong then. */
export class Monkey {
  constructor(
    private readonly ground: Playground,
    private readonly log: MonkeyLog,
  ) {}

  /** Answers what the screen shows then. What a step is about may take a while to come, if it is one of an old log. */
  async take(step: Step, before: Sight, { mayWait }: { mayWait: boolean }): Promise<Sight> {
    const { ground, log } = this;
    let target = findTarget(step, before);
    for (let tries = 0; mayWait && step.on !== undefined && !target && tries < 40; tries++) {
      await setTimeout(50);
      target = findTarget(step, await ground.look());
    }
    const deed = (step.on === undefined ? ground : target)?.deeds[step.do];
    if (!deed) return ground.look();

    log.step(step, before.address);
    await deed(step);
    if (step.inHaste) return ground.look();
    const stood = await ground.rest();
    log.address = stood.address;
    const after = await this.untilReady(step, stood);
    this.read(after);
    await ground.inspect?.(step, after);
    return this.mustChange(step, before, after, target) ? this.insist(step, before, after) : after;
  }

  private async untilReady(step: Step, sight: Sight): Promise<Sight> {
    let now = sight;
    for (const end = Date.now() + PATIENCE_MS; now.isWaiting && this.ground.isOnline; ) {
      if (Date.now() > end) {
        this.log.fault('busy', `still waits after ${step.do} ${step.on ?? ''}`);
        break;
      }
      await setTimeout(100);
      now = await this.ground.look();
    }
    return now;
  }

  private read({ texts }: Sight): void {
    for (const text of texts) if (isBadText(text)) this.log.fault('text', text);
    const { failedScreen } = this.ground;
    if (texts.includes(failedScreen)) this.log.fault('boundary', texts.join(' | ').slice(0, 300));
  }

  private mustChange(step: Step, before: Sight, after: Sight, target?: Target): boolean {
    if (step.do === 'back') return before.hasLayer || this.ground.backAlwaysLeads;
    return step.do === 'press' && !!target?.promises && !after.isRefusing && this.ground.isOnline;
  }

  /** A user who sees nothing happen tries once more before they call it broken. */
  private async insist(step: Step, before: Sight, after: Sight): Promise<Sight> {
    const { ground, log } = this;
    const settle = async (sight: Sight): Promise<Sight> => {
      let now = sight;
      for (const end = Date.now() + ANSWER_MS; now.picture === before.picture && Date.now() < end; ) {
        await setTimeout(100);
        now = await ground.look();
      }
      return now;
    };
    let now = await settle(after);
    if (now.picture !== before.picture) return now;
    await (step.on === undefined ? ground : findTarget(step, now))?.deeds[step.do]?.(step);
    now = await settle(await ground.rest());
    if (now.picture !== before.picture) return now;
    if (step.do === 'press') log.fault('dead', `nothing happens on "${step.on}"`);
    else log.fault('stuck', before.hasLayer ? 'back closes no dialog' : 'back leads nowhere');
    return now;
  }
}

function findTarget({ do: deed, on, nth = 0 }: Step, { targets }: Sight): Target | undefined {
  const same = targets.filter(({ label, deeds }) => label === on && deeds[deed]);
  return same[nth] ?? same[0];
}
