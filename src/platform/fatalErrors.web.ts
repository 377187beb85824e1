type Handler = (error: unknown, isFatal: boolean) => void;

/** Hears of every uncaught error of the page. */
export function onFatalError(listener: Handler): void {
  window.addEventListener('error', (event) => listener(event.error ?? event.message, true));
}
