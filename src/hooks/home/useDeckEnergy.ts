import { useCallback, useState } from 'react';
import type { NextActionCard, WhatsNextEnergy } from '@/domain/home/actionCard';
import { energyOf } from '@/domain/home/energy';
import { useHour, useToday } from '@/hooks/calendar/useToday';
import { useEachReturn } from '@/hooks/shell/useEachReturn';
import { getBodyBatteryDetail } from '@/services/health/healthApi';

/**
 * The energy that came with the card, or else the body battery's, asked for anew with each hour and return; null while
 * neither is known.
 */
export function useDeckEnergy(next: NextActionCard | null): WhatsNextEnergy | null {
  const [battery, setBattery] = useState<WhatsNextEnergy | null>(null);
  const own = next?.energy ?? null;
  const isMissing = own === null;
  const today = useToday();
  const hour = useHour();
  useEachReturn(
    // biome-ignore lint/correctness/useExhaustiveDependencies(hour): each hour takes some of it
    useCallback(() => {
      if (!isMissing) return;
      getBodyBatteryDetail(today).then(
        ({ level }) => setBattery(typeof level === 'number' ? energyOf(Math.round(level)) : null),
        () => undefined,
      );
    }, [isMissing, today, hour]),
  );
  return own ?? battery;
}
