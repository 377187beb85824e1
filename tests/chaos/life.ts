import type { Random } from './random';
import type { VirtualTime } from './virtualTime';

const LONGEST_WRITE_MS = 60;

/** One run of an app, from its start to its death; whatever it still has in hand then comes to nothing. */
export class Life {
  isOver = false;
  private stepsLeft = Number.POSITIVE_INFINITY;
  private missed: (() => void)[] | null = null;

  constructor(
    private readonly time: VirtualTime,
    private readonly random: Random,
    /** How far the device's clock is ahead. */
    public aheadMs: number,
    private readonly onEnd: () => void,
  ) {}

  now = (): number => this.time.now + this.aheadMs;

  after = (ms: number, task: () => void): (() => void) => {
    let isCancelled = false;
    const run = () => {
      if (this.isOver || isCancelled) return;
      if (this.missed) this.missed.push(run);
      else task();
    };
    const cancel = this.time.after(ms, run);
    return () => {
      isCancelled = true;
      cancel();
    };
  };

  /** A phone that sleeps stops the app's timers; what was due meanwhile happens when it wakes. */
  sleep(): void {
    this.missed ??= [];
  }

  wake(): void {
    const due = this.missed ?? [];
    this.missed = null;
    for (const run of due) run();
  }

  /** What happens even if the app has died by then. */
  outlivedBy = (ms: number, task: () => unknown): (() => void) => this.time.after(ms, task);

  writingTime = (): number => this.random.below(LONGEST_WRITE_MS);

  /** Asked before each write and each request: whether the app lives to do it. */
  goesOn(): boolean {
    if (!this.isOver && this.stepsLeft-- <= 0) this.end();
    return !this.isOver;
  }

  /** Lets the app die in the middle of what it does next. */
  endAfter(steps: number): void {
    this.stepsLeft = steps;
  }

  end(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.onEnd();
  }
}
