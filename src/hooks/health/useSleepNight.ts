import { useCallback } from 'react';
import { getSleepNight } from '@/services/health/healthApi';
import { useFreshAnswer } from './useFreshAnswer';

/** The stages of the sleep that ended on a day; none as long as they aren't known. */
export function useSleepNight(date: string) {
  const { value, isOld, isLoading } = useFreshAnswer(useCallback(() => getSleepNight(date), [date]));
  return { segments: (isOld ? null : value?.segments) ?? [], isLoading };
}
