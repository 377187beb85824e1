import { type ComponentType, createElement, useSyncExternalStore } from 'react';
import type { Load } from '@/platform/loadAhead';
import { ScreenLoadFailed } from './ScreenLoadFailed';

type Loader<P> = () => Promise<ComponentType<P>>;
type Loaded<P> = { screen: ComponentType<P> } | { error: unknown } | null;

interface Options {
  fetchedWhenIdle?: boolean;
  /** Stands in its place while its code can't be had. */
  LoadFailed?: ComponentType<{ onRetry: () => void }>;
}

/** What loads the screens of the routes whose files have run. */
export const routeScreens = new Set<Load>();

/**
 * A screen whose code is loaded at its first visit, or ahead of it. React's own lazy loading
 * would hold each first visit back by up to 300 ms.
 */
export function lazyScreen<P extends object>(
  load: Loader<P>,
  { fetchedWhenIdle = true, LoadFailed = ScreenLoadFailed }: Options = {},
) {
  let loaded: Loaded<P> = null;
  let running: Promise<void> | null = null;
  const listeners = new Set<() => void>();

  const settle = (result: Loaded<P>) => {
    loaded = result;
    running = null;
    for (const listener of listeners) listener();
  };
  const preload = () => {
    if (loaded && 'screen' in loaded) return Promise.resolve();
    running ??= load().then(
      (screen) => settle({ screen }),
      (error: unknown) => {
        settle({ error });
        throw error;
      },
    );
    return running;
  };
  // A failure is shown in place of the screen.
  const loadNow = () => void preload().catch(() => undefined);
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    loadNow();
    return () => listeners.delete(listener);
  };
  const retry = () => {
    settle(null);
    loadNow();
  };
  if (fetchedWhenIdle) routeScreens.add(preload);

  // biome-ignore lint/correctness/noComponentHookFactories: each screen's file makes its one component at load
  return function LazyScreen(props: P) {
    const result = useSyncExternalStore(subscribe, () => loaded);
    if (!result) return null;
    return 'screen' in result ? createElement(result.screen, props) : <LoadFailed onRetry={retry} />;
  };
}
