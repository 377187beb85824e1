import type { Translate } from '@/i18n';
import { byMedTime, medTimeLabel } from './doseTimes';
import type { MedicationPlanInput } from './medication';
import { WEEKDAY_KEYS } from './pillboxWeek';

type Schedule = Pick<MedicationPlanInput, 'frequency' | 'daysOfWeek' | 'daysOfMonth' | 'times'>;

/** When a plan has doses, in one line. */
export function scheduleSummary(plan: Schedule, t: Translate): string {
  const times = [...(plan.times ?? [])].sort(byMedTime);
  return [frequencyText(plan, t), times.map(medTimeLabel).join(' / ')].filter(Boolean).join(' · ');
}

function frequencyText({ frequency, daysOfWeek, daysOfMonth }: Schedule, t: Translate): string {
  if (frequency === 'weekly') {
    const weekdays = (daysOfWeek ?? []).flatMap((day) => WEEKDAY_KEYS[day - 1] ?? []);
    const days = weekdays.map((day) => t(`health.weekdays_min.${day}`)).join('·');
    return days
      ? t('health.medications_page.freq_weekly_days', { days })
      : t('health.medications_page.freq_weekly');
  }
  if (frequency === 'monthly') {
    const days = (daysOfMonth ?? []).join('·');
    return days
      ? t('health.medications_page.freq_monthly_days', { days })
      : t('health.medications_page.freq_monthly');
  }
  return t('health.medications_page.freq_daily');
}
