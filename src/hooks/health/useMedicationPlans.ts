import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { useRecordList } from '@/hooks/shell/useRecordList';
import { clock } from '@/platform/clock';
import { medicationPlans } from '@/sync/health/medicationPlans';

/** How often the service is asked while it cuts a pill out of its photo. */
const CUTTING_MS = 5000;

/** The user's plans, brought up to date whenever the screen comes to the front, and until all pills are cut out. */
export function useMedicationPlans() {
  const list = useRecordList(medicationPlans);
  const { fetch, records } = list;
  const isCutting = records.some(({ cutoutStatus }) => cutoutStatus === 'pending');
  useFocusEffect(
    useCallback(() => {
      if (!isCutting) return undefined;
      const timer = clock.setInterval(() => void fetch(), CUTTING_MS);
      return () => clock.clearInterval(timer);
    }, [fetch, isCutting]),
  );
  return list;
}
