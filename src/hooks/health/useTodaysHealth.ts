import { useCallback, useState } from 'react';
import type { HealthSummary } from '@/domain/health/healthSummary';
import { useToday } from '@/hooks/calendar/useToday';
import { useEachReturn } from '@/hooks/shell/useEachReturn';
import { fetchHealthDay, openHealthDay, useHealthDay } from '@/sync/health/healthDay';

const NOTHING_YET: HealthSummary = {};

/**
 * The health of the device's day: what the device knows at once, and what the service says whenever the user comes
 * back: a dose may have been taken on another device. A load that fails leaves everything as it is.
 */
export function useTodaysHealth() {
  const today = useToday();
  const summary = useHealthDay((day) => (day.date === today ? day.summary : NOTHING_YET));
  const [wasAsked, setWasAsked] = useState(false);
  const reload = useCallback(async () => {
    await Promise.all([openHealthDay(today), fetchHealthDay(today).catch(() => undefined)]);
    setWasAsked(true);
  }, [today]);
  useEachReturn(reload);
  /** Nobody has said yet whether there is anything. */
  const isTold = useHealthDay((day) => day.date === today && Object.keys(day.served).length > 0);
  const isWaiting = !wasAsked && !isTold;
  return { today, summary, isWaiting, reload };
}
