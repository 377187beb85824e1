import { useEffect, useState } from 'react';
import { getTodayString } from '@/domain/calendar/dateKeys';
import { WATER_TARGET_ML } from '@/domain/health/targets';
import { CHECK_AFTER_MS, statusPanelHint } from '@/domain/home/hints';
import { onAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { useStatusPanelHintStore } from '@/store/home/statusPanelHint';
import { whenReadBack } from '@/sync/readBack';

/** Which reminders of mood and water are due; null while none is. */
export function useStatusPanelHint(): string | null {
  const facts = useStatusPanelHintStore();
  const [now, setNow] = useState(clock.now);
  const { baselineAt, ensureBaseline } = facts;
  useEffect(() => {
    // A browser reads back later that this device has one.
    if (baselineAt === null) void whenReadBack(useStatusPanelHintStore).then(ensureBaseline);
  }, [baselineAt, ensureBaseline]);
  const answer = statusPanelHint(facts, now, getTodayString(), WATER_TARGET_ML);
  // While one is due, another may become so.
  const checkIn = answer.hint === null ? answer.checkIn : CHECK_AFTER_MS;
  // biome-ignore lint/correctness/useExhaustiveDependencies(now): each look is followed by the next
  useEffect(() => {
    const look = () => setNow(clock.now());
    const timer = clock.setTimeout(look, checkIn);
    // In the background the phone holds timers up.
    const stop = onAppActive(look);
    return () => {
      clock.clearTimeout(timer);
      stop();
    };
  }, [checkIn, now]);
  return answer.hint;
}
