export type VisibleTab = 'chat' | 'tasks' | 'focus' | 'profile';

const listeners = new Set<(tab: VisibleTab) => void>();

/** Tells every tab icon which tab is being pressed, before the navigator has switched. */
export function emitTabPressIn(tab: VisibleTab): void {
  for (const listener of [...listeners]) listener(tab);
}

export function subscribeTabPressIn(listener: (tab: VisibleTab) => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
