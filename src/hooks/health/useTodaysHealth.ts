import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import type { HealthSummary } from '@/domain/health/healthSummary';
import { useToday } from '@/hooks/calendar/useToday';
import { fetchHealthDay, openHealthDay, useHealthDay } from '@/sync/health/healthDay';

const NOTHING_YET: HealthSummary = {};

/**
 * The health of the device's day: what the device knows at once, and what the service says whenever the screen comes to
 * the front. A load that fails leaves everything as it is.
 */
export function useTodaysHealth() {
  const today = useToday();
  const summary = useHealthDay((day) => (day.date === today ? day.summary : NOTHING_YET));
  const reload = useCallback(async () => {
    await Promise.all([openHealthDay(today), fetchHealthDay(today).catch(() => undefined)]);
  }, [today]);
  useFocusEffect(useCallback(() => void reload(), [reload]));
  return { today, summary, reload };
}
