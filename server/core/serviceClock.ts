/** The time that the service tells its devices; tests set it, so that a session takes no real hours. */
export class ServiceClock {
  private aheadMs = 0;

  now = (): number => Date.now() + this.aheadMs;

  set(now: number): void {
    this.aheadMs = now - Date.now();
  }
}
