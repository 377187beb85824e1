import { useEffect, useState } from 'react';
import { getTodayString } from '@/domain/calendar/dateKeys';
import type { NextActionCard, WhatsNextEnergy } from '@/domain/home/actionCard';
import { energyOf } from '@/domain/home/energy';
import { getBodyBatteryDetail } from '@/services/health/healthApi';

/** The energy that came with the card, or else the body battery's; null while neither is known. */
export function useDeckEnergy(next: NextActionCard | null): WhatsNextEnergy | null {
  const [battery, setBattery] = useState<WhatsNextEnergy | null>(null);
  const own = next?.energy ?? null;
  const isMissing = own === null;
  useEffect(() => {
    if (!isMissing) return;
    let isCurrent = true;
    getBodyBatteryDetail(getTodayString()).then(
      ({ level }) => isCurrent && setBattery(typeof level === 'number' ? energyOf(Math.round(level)) : null),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [isMissing]);
  return own ?? battery;
}
