import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** They take their time, and must not overtake each other. */
let last: Promise<unknown> = Promise.resolve();

/** Keeps the screen on until the returned function is called. A device may refuse, which changes nothing else. */
export function keepAwake(tag: string): () => void {
  inTurn(() => activateKeepAwakeAsync(tag));
  return () => inTurn(() => deactivateKeepAwake(tag));
}

function inTurn(step: () => Promise<void>): void {
  last = last.then(step).catch(() => undefined);
}
