import { useCallback, useState } from 'react';
import { useToday } from '@/hooks/calendar/useToday';
import { useEachReturn } from '@/hooks/shell/useEachReturn';
import { heldHealthDay, loadHealthDay, NOTHING_YET, useHealthDay } from '@/sync/health/healthDay';

/**
 * The health of the device's day: what the device knows at once, and what the service says whenever the user comes
 * back: a dose may have been taken on another device. A load that fails leaves everything as it is.
 */
export function useTodaysHealth() {
  const today = useToday();
  const [held] = useState(() => heldHealthDay(today));
  const summary = useHealthDay(
    (day) => [day, held].find((one) => one?.date === today)?.summary ?? NOTHING_YET,
  );
  const reload = useCallback(() => loadHealthDay(today, held), [today, held]);
  useEachReturn(reload);
  return { today, summary, reload };
}
