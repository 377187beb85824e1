import { useIsFocused } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import type { HealthSummary } from '@/domain/health/healthSummary';
import {
  buildPendingDoses,
  type DoseChanges,
  isDoseDue,
  type PendingDose,
  withDoseChange,
} from '@/domain/health/pendingDoses';
import { toDayKey } from '@/domain/time/wallTime';
import { clock } from '@/platform/clock';
import { loadCachedHealthSummary } from '@/services/health/healthSummaryCache';
import { enqueueMedicationCheck, enqueueMedicationUncheck } from '@/sync/health/doseWrites';
import { fetchHealthDay, withPlans } from '@/sync/health/healthDay';
import { pendingQueueKeys } from '@/sync/health/pendingQueueKeys';
import { requestQueue } from '@/sync/requestQueue';

export interface TodaysDose extends PendingDose {
  checked: boolean;
}

interface DoseDay {
  date: string;
  summary: HealthSummary;
  changes: DoseChanges;
}

const MINUTE_MS = 60_000;

/** The doses of medicine that are due today, to be ticked like tasks; none while it is not enabled. */
export function useTodayMedications(enabled: boolean) {
  const { t } = useLocalization();
  const { showSuccess } = useToast();
  const isFocused = useIsFocused();
  const [day, setDay] = useState<DoseDay>(() => ({ date: today(), summary: {}, changes: NO_CHANGES }));
  const [minute, setMinute] = useState(minuteOfDay);
  /** What was ticked since the refresh began that runs now. */
  const meanwhile = useRef<{ key: string; isTaken: boolean }[] | null>(null);

  const refresh = useCallback(async () => {
    if (meanwhile.current) return;
    const ticks: { key: string; isTaken: boolean }[] = [];
    meanwhile.current = ticks;
    try {
      const date = today();
      await requestQueue.initialize();
      const queued = pendingQueueKeys(date);
      const show = (summary: HealthSummary) => {
        const changes = ticks.reduce((all, { key, isTaken }) => withDoseChange(all, key, isTaken), queued);
        setDay({ date, summary, changes });
      };
      const cached = await loadCachedHealthSummary(date);
      const held = cached && withPlans(cached);
      if (held) show(held);
      await fetchHealthDay(date).then(show, () => held ?? show(withPlans({})));
    } finally {
      meanwhile.current = null;
    }
  }, []);

  const isRunning = enabled && isFocused;
  const begin = useEffectEvent(() => {
    void refresh();
    setMinute(minuteOfDay());
  });
  useEffect(() => {
    if (!isRunning) return;
    begin();
    const timer = clock.setInterval(() => setMinute(minuteOfDay()), MINUTE_MS);
    return () => clock.clearInterval(timer);
  }, [isRunning]);

  const { date, summary, changes } = day;
  const doses = useMemo<TodaysDose[]>(() => {
    if (!enabled) return NONE;
    return buildPendingDoses(summary, date, changes.unchecked)
      .filter((dose) => isDoseDue(dose, minute))
      .map((dose) => ({ ...dose, checked: changes.checked.has(dose.key) }));
  }, [enabled, summary, date, changes, minute]);

  const toggle = useCallback(
    ({ key, planId, timeSlot, name, checked }: TodaysDose) => {
      const isTaken = !checked;
      meanwhile.current?.push({ key, isTaken });
      setDay((held) => ({ ...held, changes: withDoseChange(held.changes, key, isTaken) }));
      if (!isTaken) {
        void enqueueMedicationUncheck(planId, timeSlot, date);
        return;
      }
      void enqueueMedicationCheck(planId, timeSlot, date);
      showSuccess(
        t('tasks.medication_complete_success'),
        t('tasks.medication_complete_success_desc', { name }),
      );
    },
    [date, showSuccess, t],
  );

  return { doses, toggle, refresh };
}

const NONE: TodaysDose[] = [];
const NO_CHANGES: DoseChanges = { checked: new Set(), unchecked: new Set() };

/** By the device's calendar, whenever the user's day begins. */
const today = () => toDayKey(new Date(clock.now()));

function minuteOfDay(): number {
  const now = new Date(clock.now());
  return now.getHours() * 60 + now.getMinutes();
}
