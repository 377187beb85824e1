const listeners = new Set<() => void>();

/** Calls the listener when the service has refused a waiting change for good, whose screen is long gone. */
export function onWriteRefused(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function tellWriteRefused(): void {
  for (const listener of listeners) listener();
}
