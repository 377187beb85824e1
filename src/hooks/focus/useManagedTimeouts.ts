import { useEffect, useState } from 'react';
import { clock } from '@/platform/clock';

export type SafeSetTimeout = (task: () => void, ms: number) => ReturnType<typeof clock.setTimeout>;

/** Delayed steps of a screen, which can be called off all at once; they end with the screen. */
export function useManagedTimeouts() {
  const [timeouts] = useState(managedTimeouts);
  useEffect(() => timeouts.clearAllTimeouts, [timeouts]);
  return timeouts;
}

function managedTimeouts() {
  const pending = new Set<ReturnType<SafeSetTimeout>>();
  const safeSetTimeout: SafeSetTimeout = (task, ms) => {
    const timer = clock.setTimeout(() => {
      pending.delete(timer);
      task();
    }, ms);
    pending.add(timer);
    return timer;
  };
  const clearAllTimeouts = () => {
    for (const timer of pending) clock.clearTimeout(timer);
    pending.clear();
  };
  return { safeSetTimeout, clearAllTimeouts };
}
