type Listener = (...args: unknown[]) => void;

/** The classes that Expo's native half gives to JavaScript, and which its modules extend. */
export class EventEmitter {
  private readonly listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    const listeners = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, listeners.add(listener));
    return { remove: () => this.removeListener(event, listener) };
  }

  removeListener(event: string, listener: Listener): void {
    this.listeners.get(event)?.delete(listener);
  }

  removeAllListeners(event: string): void {
    this.listeners.delete(event);
  }

  emit(event: string, ...args: unknown[]): void {
    for (const listener of [...(this.listeners.get(event) ?? [])]) listener(...args);
  }

  listenerCount(event: string): number {
    return this.listeners.get(event)?.size ?? 0;
  }
}

export class NativeModule extends EventEmitter {
  /** For React Native's modules, whose events go another way. */
  removeListeners(): void {}
}

/** An object with one half here and one in the app, such as an open file or a player. */
export class SharedObject extends EventEmitter {
  release(): void {}
}

export class SharedRef extends SharedObject {}
