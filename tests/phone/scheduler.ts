/** How long each priority may wait before it goes first, in milliseconds. */
const TIMEOUTS = [0, 0, 250, 5000, 10_000, 300_000];
const SLICE_MS = 5;

/** Returns what is left to do, if anything. */
type Work = (isLate: boolean) => Work | undefined;
interface Task {
  priority: number;
  due: number;
  work: Work | null;
}

/**
 * Runs what React has to do, as the phone does: the most urgent first, and one after the other, so that timers and the
 * network get their turn in between.
 */
export class Scheduler {
  private readonly tasks = new Set<Task>();
  private current: Task | null = null;
  private begun = 0;
  private isWoken = false;

  constructor(private readonly guard: <T>(run: () => T) => T | undefined) {}

  get isIdle(): boolean {
    return this.tasks.size === 0;
  }

  readonly native = {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_now: () => performance.now(),
    unstable_getCurrentPriorityLevel: () => this.current?.priority ?? 3,
    unstable_shouldYield: () => performance.now() - this.begun > SLICE_MS,
    unstable_requestPaint() {},
    unstable_scheduleCallback: (priority: number, work: Work): Task => {
      const task = { priority, work, due: performance.now() + (TIMEOUTS[priority] ?? 0) };
      this.tasks.add(task);
      this.wake();
      return task;
    },
    unstable_cancelCallback: (task: Task) => {
      task.work = null;
      this.tasks.delete(task);
    },
  };

  private wake(): void {
    if (this.isWoken) return;
    this.isWoken = true;
    setImmediate(() => {
      this.isWoken = false;
      this.runNext();
      if (this.tasks.size > 0) this.wake();
    });
  }

  private runNext(): void {
    const [task] = [...this.tasks].sort((a, b) => a.due - b.due);
    if (!task) return;
    const { work } = task;
    this.begun = performance.now();
    this.current = task;
    task.work = null;
    const rest = this.guard(() => work?.(this.begun > task.due));
    this.current = null;
    if (typeof rest === 'function' && this.tasks.has(task)) task.work = rest;
    else this.tasks.delete(task);
  }
}
