import type { Random } from './random';
import type { VirtualTime } from './virtualTime';

const LONGEST_WRITE_MS = 60;

/** One run of an app, from its start to its death; whatever it still has in hand then comes to nothing. */
export class Life {
  isOver = false;
  private stepsLeft = Number.POSITIVE_INFINITY;

  constructor(
    private readonly time: VirtualTime,
    private readonly random: Random,
    /** How far the device's clock is ahead. */
    private readonly aheadMs: number,
    private readonly onEnd: () => void,
  ) {}

  now = (): number => this.time.now + this.aheadMs;

  after = (ms: number, task: () => void): (() => void) =>
    this.time.after(ms, () => {
      if (!this.isOver) task();
    });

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
