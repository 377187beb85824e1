import type { SyncResult } from '@/domain/sync/syncTypes';
import { clock } from '@/platform/clock';
import { watchReachability } from '@/services/reachability';

const GAP_MS = 30_000;

/**
 * Pulls until it has succeeded once. After a failure the next try follows the service's return, at the earliest half a
 * minute after the last one began. Returns the function that gives it up.
 */
export function untilPulled(pull: () => Promise<Pick<SyncResult, 'success'>>): () => void {
  let isOver = false;
  let stopWaiting = () => {};
  const attempt = async () => {
    const begun = clock.now();
    const { success } = await pull();
    if (success || isOver) return;
    stopWaiting = onceReachable(() => {
      // The device's clock may have been set meanwhile.
      const rest = Math.min(Math.max(begun + GAP_MS - clock.now(), 0), GAP_MS);
      const timer = clock.setTimeout(() => void attempt(), rest);
      stopWaiting = () => clock.clearTimeout(timer);
    });
  };
  void attempt();
  return () => {
    isOver = true;
    stopWaiting();
  };
}

function onceReachable(then: () => void): () => void {
  const watch = watchReachability((isReachable) => {
    if (!isReachable) return;
    watch.stop();
    then();
  });
  void watch.check();
  return watch.stop;
}
