interface EventBus<Events> {
  /** Returns the function that removes the handler again. */
  on<Name extends keyof Events>(name: Name, handler: (event: Events[Name]) => void): () => void;
  /** A handler that fails keeps the event from nobody else. */
  emit<Name extends keyof Events>(name: Name, event: Events[Name]): void;
}

/** Tells parts of the app what happens in another that need not know them; `label` is its name in the log. */
export function eventBus<Events>(label: string): EventBus<Events> {
  const handlers = new Map<keyof Events, Set<(event: never) => void>>();
  return {
    on(name, handler) {
      const ofName = handlers.get(name) ?? new Set();
      handlers.set(name, ofName.add(handler));
      return () => {
        ofName.delete(handler);
      };
    },
    emit(name, event) {
      for (const handler of [...(handlers.get(name) ?? [])]) {
        try {
          handler(event as never);
        } catch (error) {
          console.log(`[${label}] Error in ${String(name)} handler:`, error);
        }
      }
    },
  };
}
