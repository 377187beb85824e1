import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { oneAfterTheOther } from './oneAfterTheOther';

/** They take their time, and must not overtake each other. */
const inTurn = oneAfterTheOther();

/** Keeps the screen on until the returned function is called. A device may refuse, which changes nothing else. */
export function keepAwake(tag: string): () => void {
  inTurn(() => activateKeepAwakeAsync(tag)).catch(() => undefined);
  return () => void inTurn(() => deactivateKeepAwake(tag)).catch(() => undefined);
}
