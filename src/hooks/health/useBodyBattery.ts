import { useCallback } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { batteryTimeline } from '@/domain/health/batteryTimeline';
import { todayStartInstant } from '@/domain/time/dayStart';
import { getUserTimezone } from '@/domain/time/userTimezone';
import { useToday } from '@/hooks/calendar/useToday';
import { getActivityOverview, getBodyBatteryDetail } from '@/services/health/healthApi';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { useDayStartMinute } from '@/store/shell/settings';
import { useFreshAnswer } from './useFreshAnswer';

/** Today's body battery and what has moved it; a new day begins with nothing of the last one. */
export function useBodyBattery() {
  const { t } = useLocalization();
  const today = useToday();
  const battery = useFreshAnswer(useCallback(() => getBodyBatteryDetail(today), [today]));
  const activity = useFreshAnswer(useCallback(() => getActivityOverview(today, 1), [today]));
  const sessions = useFocusHistoryStore((state) => state.records);
  const dayStartMinute = useDayStartMinute();

  const detail = battery.isOld ? null : battery.value;
  const timeline = batteryTimeline(
    {
      today,
      startMs: todayStartInstant(getUserTimezone(), dayStartMinute),
      inputs: detail?.inputs ?? null,
      workouts: activity.value?.workouts ?? [],
      sessions,
    },
    t,
  );
  return {
    detail,
    timeline,
    isLoading: battery.isLoading || activity.isLoading,
    refresh: () => Promise.all([battery.refresh(), activity.refresh()]),
  };
}
