import type { Random } from '../chaos/random';
import type { Deed, Playground, Sight, Step, Target } from './playground';
import { typedText } from './typedTexts';

/** How often each thing is done. */
const WEIGHTS: Record<Deed, number> = {
  press: 100,
  pressTwice: 3,
  hold: 6,
  type: 15,
  submit: 4,
  swipe: 14,
  act: 4,
  back: 12,
  leave: 3,
  end: 1,
  network: 3,
  weak: 3,
  turn: 1,
  dark: 1,
  link: 8,
};

/** Chooses what to do next: by chance, but what was done least comes first. */
export class Chooser {
  private readonly done = new Map<string, number>();
  private lastLabels = new Set<string>();

  /** `addresses` are where links lead; to a single one they lead more often. */
  constructor(
    private readonly random: Random,
    private readonly addresses: string[],
  ) {}

  choose(ground: Playground, { targets, address }: Sight): Step {
    const { random } = this;
    const able = (deed: Deed) => targets.filter(({ deeds }) => deeds[deed]);
    const weights = Object.entries({ ...WEIGHTS, ...(this.addresses.length === 1 && { link: 30 }) }).filter(
      ([deed]) => ground.deeds[deed as Deed] || able(deed as Deed).length > 0,
    );
    const deed = random.weighted<Deed>(Object.fromEntries(weights));
    // Now and then the next touch comes before the last one has shown anything.
    const haste = random.chance(0.2) && { inHaste: true };
    if (ground.deeds[deed]) return { do: deed, ...this.details(deed, ground), ...haste };

    // What has just appeared is mostly what belongs to the last step: an answer, a menu, "Send".
    const fresh = able(deed).filter(({ label }) => !this.lastLabels.has(label));
    const options = fresh.length > 0 && random.chance(0.5) ? fresh : able(deed);
    this.lastLabels = new Set(targets.map(({ label }) => label));
    const target = this.leastDone(options, ({ label }) => `${address} ${deed} ${label}`.replace(/\d+/g, '#'));
    const nth = able(deed)
      .filter(({ label }) => label === target.label)
      .indexOf(target);
    return { do: deed, on: target.label, nth, ...this.details(deed, ground, target), ...haste };
  }

  /** What else a step has to say. */
  private details(deed: Deed, ground: Playground, target?: Target): Partial<Step> {
    const { random } = this;
    const far = () => random.pick([-300, -90, -20, 20, 90, 300]) ?? 0;
    switch (deed) {
      case 'type':
        return { text: typedText(random) };
      case 'swipe':
        return { by: random.chance(0.5) ? [far(), 0] : [0, far()] };
      case 'act':
        return { action: random.pick(target?.actions ?? []) };
      case 'leave':
        return { ms: random.pick([5, 50, 1500]) };
      case 'network':
        return { online: !ground.isOnline };
      case 'weak':
        return { fault: { kind: random.pick(['delay', 'drop', 'lose']) ?? 'delay', ms: 1500, times: 3 } };
      case 'turn':
        return { wide: random.chance(0.5) };
      case 'dark':
        return { scheme: random.pick(['dark', 'light']) };
      case 'link':
        return { to: this.leastDone(this.addresses, (address) => `link ${address}`) };
      default:
        return {};
    }
  }

  private leastDone<T>(options: T[], nameOf: (option: T) => string): T {
    const times = (option: T) => this.done.get(nameOf(option)) ?? 0;
    const least = Math.min(...options.map(times));
    const chosen = this.random.pick(options.filter((option) => times(option) === least)) as T;
    this.done.set(nameOf(chosen), least + 1);
    return chosen;
  }
}
