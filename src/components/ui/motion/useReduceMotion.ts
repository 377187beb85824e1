import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the system asks apps to leave out motion that nobody needs. */
export function useReduceMotion(): boolean {
  return useSyncExternalStore(
    subscribe,
    () => reduced,
    () => false,
  );
}

const listeners = new Set<() => void>();
let reduced = false;
let asked = false;

function subscribe(listener: () => void): () => void {
  askOnce();
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function askOnce() {
  if (asked) return;
  asked = true;
  AccessibilityInfo.isReduceMotionEnabled().then(hold, () => undefined);
  AccessibilityInfo.addEventListener('reduceMotionChanged', hold);
}

function hold(value: boolean) {
  if (value === reduced) return;
  reduced = value;
  for (const listener of listeners) listener();
}
