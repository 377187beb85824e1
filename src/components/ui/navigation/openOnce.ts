import type { router as appRouter } from 'expo-router';
import { clock } from '@/platform/clock';

const MOMENT_MS = 400;
const NOTHING = { address: '', at: Number.NEGATIVE_INFINITY };

/**
 * Two taps at once on what opens a screen would open it twice. The app has one router, which `useRouter` gives, too, so
 * whoever opens a screen gets this.
 */
export function openOnce(router: Pick<typeof appRouter, 'push' | 'back'>): void {
  const { push, back } = router;
  let last = NOTHING;
  router.push = (href, options) => {
    const [address, now] = [JSON.stringify(href), clock.now()];
    if (address === last.address && Math.abs(now - last.at) < MOMENT_MS) return;
    last = { address, at: now };
    push(href, options);
  };
  // Who has left a screen may open it again at once.
  router.back = () => {
    last = NOTHING;
    back();
  };
}
