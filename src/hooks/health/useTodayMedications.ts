import { useIsFocused } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { getMinuteOfDay, getTodayString } from '@/domain/calendar/dateKeys';
import type { HealthSummary } from '@/domain/health/healthSummary';
import {
  buildPendingDoses,
  type DoseChanges,
  isDoseDue,
  type PendingDose,
  withDoseChange,
} from '@/domain/health/pendingDoses';
import { useToday } from '@/hooks/calendar/useToday';
import { clock } from '@/platform/clock';
import { loadCachedHealthSummary } from '@/services/health/healthSummaryCache';
import { enqueueMedicationCheck, enqueueMedicationUncheck } from '@/sync/health/doseWrites';
import { fetchHealthDay, withPlans } from '@/sync/health/healthDay';
import { pendingQueueKeys } from '@/sync/health/pendingQueueKeys';
import { requestQueue } from '@/sync/requestQueue';

export interface TodaysDose extends PendingDose {
  checked: boolean;
}

interface Tick {
  key: string;
  isTaken: boolean;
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
  const [day, setDay] = useState<DoseDay>(() => ({
    date: getTodayString(),
    summary: {},
    changes: NO_CHANGES,
  }));
  const [minute, setMinute] = useState(getMinuteOfDay);
  const currentDay = useToday();
  /** The refresh that runs now: its day, and what was ticked since it began. */
  const running = useRef<{ date: string; ticks: Tick[] } | null>(null);

  const refresh = useCallback(async () => {
    const date = getTodayString();
    if (running.current?.date === date) return;
    const own = { date, ticks: [] as Tick[] };
    running.current = own;
    try {
      await requestQueue.initialize();
      const queued = pendingQueueKeys(date);
      const show = (summary: HealthSummary) => {
        if (running.current !== own) return;
        const changes = own.ticks.reduce(
          (all, { key, isTaken }) => withDoseChange(all, key, isTaken),
          queued,
        );
        setDay({ date, summary, changes });
      };
      const cached = await loadCachedHealthSummary(date);
      const held = cached && withPlans(cached);
      if (held) show(held);
      await fetchHealthDay(date).then(show, () => held ?? show(withPlans({})));
    } finally {
      if (running.current === own) running.current = null;
    }
  }, []);

  const isRunning = enabled && isFocused;
  const begin = useEffectEvent(() => {
    void refresh();
    setMinute(getMinuteOfDay());
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a list left open overnight begins the new day afresh.
  useEffect(() => {
    if (!isRunning) return;
    begin();
    const timer = clock.setInterval(() => setMinute(getMinuteOfDay()), MINUTE_MS);
    return () => clock.clearInterval(timer);
  }, [isRunning, currentDay]);

  const { date, summary, changes } = day;
  const doses = useMemo<TodaysDose[]>(() => {
    if (!enabled || date !== currentDay) return NONE;
    return buildPendingDoses(summary, date, changes.unchecked)
      .filter((dose) => isDoseDue(dose, minute))
      .map((dose) => ({ ...dose, checked: changes.checked.has(dose.key) }));
  }, [enabled, summary, date, currentDay, changes, minute]);

  const toggle = useCallback(
    ({ key, planId, timeSlot, name, checked }: TodaysDose) => {
      const isTaken = !checked;
      running.current?.ticks.push({ key, isTaken });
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
