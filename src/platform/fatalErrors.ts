type Handler = (error: unknown, isFatal: boolean) => void;

interface ErrorUtils {
  getGlobalHandler(): Handler;
  setGlobalHandler(handler: Handler): void;
}

/** Hears of every uncaught error before the handler that was there, which still runs after it. */
export function onFatalError(listener: Handler): void {
  const errors = (globalThis as { ErrorUtils?: ErrorUtils }).ErrorUtils;
  if (!errors) return;
  const previous = errors.getGlobalHandler();
  errors.setGlobalHandler((error, isFatal) => {
    listener(error, isFatal);
    previous?.(error, isFatal);
  });
}
