import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { COMPANION_POLL_INTERVAL_MS } from '@/domain/companion/companion';
import { useFirstLoad } from '@/hooks/shell/useFirstLoad';
import { clock } from '@/platform/clock';
import { useAuthStore } from '@/store/account/auth';

/**
 * How something stands that the service takes minutes to make; as long as it does, this asks again and again. `ask` must
 * stay the same function.
 */
export function useGeneration<T extends { status: string }>(ask: () => Promise<T>, onReady?: () => void) {
  /** Null until the service has said it. */
  const [record, setRecord] = useState<T | null>(null);
  /** Questions overlap: an answer counts only if it was asked for after all that is shown. */
  const numbers = useRef({ asked: 0, shown: 0 });
  const askAnew = useCallback(async () => {
    const number = ++numbers.current.asked;
    const answer = await ask();
    if (number < numbers.current.shown) return;
    numbers.current.shown = number;
    setRecord(answer);
  }, [ask]);

  const load = useFirstLoad(askAnew, record !== null);
  const { fetch } = load;
  useEffect(
    () =>
      // Another device has had a look made, or taken it back.
      useAuthStore.subscribe(({ user }, { user: before }) => {
        if (user && user.companionAvatarUrl !== before?.companionAvatarUrl) void fetch();
      }),
    [fetch],
  );

  const isGenerating = record?.status === 'generating';
  useEffect(() => {
    if (!isGenerating) return;
    // The next one may succeed.
    const timer = clock.setInterval(() => askAnew().catch(() => undefined), COMPANION_POLL_INTERVAL_MS);
    return () => clock.clearInterval(timer);
  }, [isGenerating, askAnew]);

  const wasGenerating = useRef(false);
  const tellReady = useEffectEvent(() => onReady?.());
  const status = record?.status;
  useEffect(() => {
    if (status === 'ready' && wasGenerating.current) tellReady();
    wasGenerating.current = status === 'generating';
  }, [status]);

  return {
    record,
    load,
    isGenerating,
    /** Shows what this device has just brought about, until the service says more. */
    change(next: (last: T) => T): void {
      numbers.current.shown = ++numbers.current.asked;
      setRecord((last) => last && next(last));
      // The first answer may still be on its way, and is too old now.
      if (!record) void fetch();
    },
  };
}
