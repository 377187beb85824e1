interface Event {
  at: number;
  run: (() => unknown) | null;
}

/** Time that jumps from one event to the next: an hour takes seconds, and the same seed always gives the same run. */
export class VirtualTime {
  /** The next event stands last. */
  private readonly events: Event[] = [];

  constructor(public now: number) {}

  /** Returns the function that cancels it. */
  after(ms: number, run: () => unknown): () => void {
    const event: Event = { at: this.now + Math.max(0, ms), run };
    let place = this.events.length;
    while (place > 0 && (this.events[place - 1] as Event).at <= event.at) place--;
    this.events.splice(place, 0, event);
    return () => {
      event.run = null;
    };
  }

  /** Lets everything happen that is due by then, one thing after the other. */
  async pass(ms: number): Promise<void> {
    const end = this.now + ms;
    await settled();
    for (let next = this.events.at(-1); next && next.at <= end; next = this.events.at(-1)) {
      this.events.pop();
      if (!next.run) continue;
      this.now = next.at;
      await next.run();
      await settled();
    }
    this.now = end;
  }
}

/** Resolves once all code that waits for nothing else has run. */
const settled = () => new Promise<void>((resolve) => setImmediate(resolve));

/** The class `Date` of somebody whose clock shows that time. */
export function dateAt(now: () => number): DateConstructor {
  return new Proxy(Date, {
    construct: (date, args, target) => Reflect.construct(date, args.length > 0 ? args : [now()], target),
    get: (date, key) => (key === 'now' ? now : Reflect.get(date, key)),
  });
}
