interface PersistedStore {
  persist: { hasHydrated(): boolean; onFinishHydration(listener: () => void): () => void };
}

/** Resolves once the stores hold what the device has kept of them; in a browser that takes a moment. */
export async function whenReadBack(...stores: PersistedStore[]): Promise<void> {
  await Promise.all(stores.map(readBack));
}

function readBack({ persist }: PersistedStore): Promise<void> | undefined {
  if (persist.hasHydrated()) return undefined;
  return new Promise((resolve) => {
    const stop = persist.onFinishHydration(() => {
      stop();
      resolve();
    });
  });
}
