declare global {
  var __sessionExpiredConsoleFilter: boolean | undefined;
}

/** Errors and warnings are for developers; tests keep them by setting the flag before the app's code loads. */
export function quietConsole(): void {
  if (__DEV__ || globalThis.__sessionExpiredConsoleFilter) return;
  globalThis.__sessionExpiredConsoleFilter = true;
  console.error = () => {};
  console.warn = () => {};
}
