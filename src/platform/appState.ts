import { AppState } from 'react-native';

/** Whether the app is in the foreground; in a browser, whether its page can be seen. */
export function isAppActive(): boolean {
  const state = AppState.currentState;
  return state === 'active' || state === null || state === undefined || state === ('unknown' as string);
}

/** Calls the listener at each change between foreground and background; returns the function that ends it. */
export function onAppStateChange(listener: (active: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription?.remove();
}

/** Calls the listener whenever the app returns to the foreground. */
export function onAppActive(listener: () => void): () => void {
  return onAppStateChange((active) => {
    if (active) listener();
  });
}

/** Runs that now, or at the return to the foreground. */
export function whenAppActive(run: () => void): void {
  if (isAppActive()) {
    run();
    return;
  }
  const stop = onAppActive(() => {
    stop();
    run();
  });
}
