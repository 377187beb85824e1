type Work = () => void;

/** The app's timers. Android lets them stand still while the app is in the background; what was due comes after. */
export class Timers {
  private readonly running = new Map<number, NodeJS.Timeout>();
  private missed: { id: number; work: Work }[] = [];
  private isPaused = false;
  private lastId = 0;

  /** With `repeats` again and again. */
  start(work: Work, ms = 0, repeats = false): number {
    const id = ++this.lastId;
    const fire = () => {
      if (!repeats) this.running.delete(id);
      if (!this.isPaused) work();
      else if (!this.missed.some((one) => one.id === id)) this.missed.push({ id, work });
    };
    const timer = repeats ? setInterval(fire, ms) : setTimeout(fire, ms);
    this.running.set(id, timer);
    return id;
  }

  stop(id: number): void {
    clearTimeout(this.running.get(id));
    this.running.delete(id);
    this.missed = this.missed.filter((one) => one.id !== id);
  }

  pause(): void {
    this.isPaused = true;
  }

  resume(): void {
    this.isPaused = false;
    while (this.missed.length > 0) this.missed.shift()?.work();
  }

  end(): void {
    for (const id of [...this.running.keys()]) this.stop(id);
    this.missed = [];
  }
}
