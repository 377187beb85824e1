import { useCallback, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { getMinuteOfDay } from '@/domain/calendar/dateKeys';
import type { HealthSummary } from '@/domain/health/healthSummary';
import {
  buildPendingDoses,
  type DoseChanges,
  isDoseDue,
  type PendingDose,
  withDoseChange,
} from '@/domain/health/pendingDoses';
import { onEachMinute, useToday } from '@/hooks/calendar/useToday';
import { useEachReturn } from '@/hooks/shell/useEachReturn';
import { clock } from '@/platform/clock';
import { loadCachedHealthSummary, readCachedHealthSummary } from '@/services/health/healthSummaryCache';
import { enqueueMedicationCheck, enqueueMedicationUncheck } from '@/sync/health/doseWrites';
import { fetchHealthDay, withPlans } from '@/sync/health/healthDay';
import { pendingQueueKeys } from '@/sync/health/pendingQueueKeys';
import { requestQueue } from '@/sync/requestQueue';

export interface TodaysDose extends PendingDose {
  checked: boolean;
}

/** An impatient second tap would open a dose again that was taken, and it might be taken twice. */
const DOUBLE_TAP_MS = 350;

interface DoseDay {
  date: string;
  summary: HealthSummary;
  changes: DoseChanges;
}

/** The doses of medicine that are due today, to be ticked like tasks; none while it is not enabled. */
export function useTodayMedications(enabled: boolean) {
  const { t } = useLocalization();
  const { showSuccess } = useToast();
  const today = useToday();
  const [day, setDay] = useState(() => heldDay(today));
  /** The day that the service is being asked for. */
  const askedFor = useRef('');
  const lastTap = useRef({ key: '', at: 0 });

  const refresh = useCallback(async () => {
    const isAsked = askedFor.current === today;
    askedFor.current = today;
    const show = (summary: HealthSummary) => {
      if (askedFor.current === today) setDay({ date: today, summary, changes: pendingQueueKeys(today) });
    };
    try {
      await requestQueue.initialize();
      const cached = await loadCachedHealthSummary(today);
      const held = cached && withPlans(cached);
      if (held) show(held);
      else setDay((known) => known ?? { date: today, summary: {}, changes: pendingQueueKeys(today) });
      // On a slow line the user may come back before the answer, from where they have taken a dose.
      if (!isAsked) await fetchHealthDay(today).then(show, () => held ?? show(withPlans({})));
    } finally {
      if (!isAsked && askedFor.current === today) askedFor.current = '';
    }
  }, [today]);

  // A dose may have been taken on another device.
  useEachReturn(useCallback(() => void (enabled && refresh()), [enabled, refresh]));

  const { date, summary, changes } = day ?? UNREAD;
  const pending = useMemo<TodaysDose[]>(() => {
    if (!enabled || date !== today) return NONE;
    return buildPendingDoses(summary, date, changes.unchecked).map((dose) => ({
      ...dose,
      checked: changes.checked.has(dose.key),
    }));
  }, [enabled, summary, date, today, changes]);
  // They stand by their times. Each minute asks anew, and only one that brings another dose draws the list.
  const dueCount = useSyncExternalStore(onEachMinute, () => {
    if (pending.length === 0) return 0;
    const minute = getMinuteOfDay();
    return pending.filter((dose) => isDoseDue(dose, minute)).length;
  });
  const doses = useMemo(() => pending.slice(0, dueCount), [pending, dueCount]);

  const toggle = useCallback(
    ({ key, planId, timeSlot, name, checked }: TodaysDose) => {
      const last = lastTap.current;
      lastTap.current = { key, at: clock.passed() };
      if (key === last.key && lastTap.current.at - last.at < DOUBLE_TAP_MS) return;
      const isTaken = !checked;
      setDay((held) => held && { ...held, changes: withDoseChange(held.changes, key, isTaken) });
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

  /** The device has yet to read what it knows, which takes a browser a moment. */
  const isUnread = enabled && day === null;
  return { doses, isUnread, toggle, refresh };
}

/** What the device knows without a wait: the first drawing of the list shows it. */
function heldDay(date: string): DoseDay | null {
  const held = requestQueue.isRead ? readCachedHealthSummary(date) : undefined;
  if (held === undefined) return null;
  return { date, summary: held ? withPlans(held) : {}, changes: pendingQueueKeys(date) };
}

const NONE: TodaysDose[] = [];
const UNREAD: DoseDay = { date: '', summary: {}, changes: { checked: new Set(), unchecked: new Set() } };
