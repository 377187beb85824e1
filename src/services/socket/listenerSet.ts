/** Listeners in the order in which they were added. One that throws doesn't keep the others from hearing. */
export class ListenerSet<Args extends unknown[]> {
  private readonly entries = new Set<{ listener: (...args: Args) => void }>();

  /** The same function may be added twice; each returned function removes its own entry. */
  readonly add = (listener: (...args: Args) => void): (() => void) => {
    const entry = { listener };
    this.entries.add(entry);
    return () => {
      this.entries.delete(entry);
    };
  };

  readonly call = (...args: Args): void => {
    for (const { listener } of this.entries) callSafely(listener, ...args);
  };
}

/** For callbacks of features: a fault in one must not end the connection that serves all. */
export function callSafely<Args extends unknown[]>(listener: (...args: Args) => void, ...args: Args): void {
  try {
    listener(...args);
  } catch (error) {
    console.error('[WebSocket] A listener failed:', error);
  }
}
