import type { MessageKey } from '@/i18n';
import { medTimeLabel } from './doseTimes';
import {
  type Dose,
  type MedicationPlan,
  type MedicationPlanInput,
  type MedicationPlanWrite,
  PILL_FORMS,
} from './medication';
import { PILL_COLORS } from './pills';

/** What stands in the form of a plan. */
interface PlanFormValues {
  name: string;
  kind: MedicationPlanInput['kind'];
  dosage: string;
  note: string;
  frequency: MedicationPlanInput['frequency'];
  daysOfWeek: number[];
  daysOfMonth: number[];
  /** HH:mm, in the order in which they were added. */
  times: string[];
  /** Of times that were changed through the clock, what each was in the plan. */
  changedTimes: Record<string, string>;
  /** YYYY-MM-DD, or empty. */
  startDate: string;
  endDate: string;
  pillForm: MedicationPlanInput['form'];
  color1: string;
  /** Empty for a pill of one colour. */
  color2: string;
  pillPhotoUrl: string;
  pillPhotoChanged: boolean;
  photoUrls: string[];
}

export const MOST_PHOTOS = 6;
const FIRST_TIME = '08:00';

/** What the form of a plan begins with; without a plan, that of a new one. */
export function planFormValues(plan?: MedicationPlan): PlanFormValues {
  const { kind, frequency, form, colors, times = [] } = plan ?? {};
  const exact = [...new Set(times.map(medTimeLabel))];
  return {
    name: plan?.name ?? '',
    kind: kind === 'medication' ? kind : 'supplement',
    dosage: plan?.dosage ?? '',
    note: plan?.note ?? '',
    frequency: frequency === 'weekly' || frequency === 'monthly' ? frequency : 'daily',
    daysOfWeek: plan?.daysOfWeek ?? [],
    daysOfMonth: plan?.daysOfMonth ?? [],
    times: exact.length > 0 ? exact : [FIRST_TIME],
    changedTimes: {},
    startDate: plan?.startDate ?? '',
    endDate: plan?.endDate ?? '',
    pillForm: PILL_FORMS.find((known) => known === form) ?? 'tablet',
    color1: colors?.[0] || PILL_COLORS[0],
    color2: colors?.[1] ?? '',
    pillPhotoUrl: plan?.pillPhotoUrl ?? '',
    pillPhotoChanged: false,
    photoUrls: plan?.photoUrls ?? [],
  };
}

/** Why the form can't be saved yet. */
export function planFormProblem(values: PlanFormValues): MessageKey | null {
  const { name, frequency, daysOfWeek, daysOfMonth, times, startDate, endDate } = values;
  if (!name.trim()) return 'health.med_form.name_required';
  if (frequency === 'weekly' && daysOfWeek.length === 0) return 'health.med_form.weekly_required';
  if (frequency === 'monthly' && daysOfMonth.length === 0) return 'health.med_form.monthly_required';
  if (times.length === 0) return 'health.med_form.time_required';
  return startDate && endDate && endDate < startDate ? 'health.med_form.end_before_start' : null;
}

/** What the form asks for: the whole plan, and its pill's photo only when that is new. */
export const planInputOf = (values: PlanFormValues): MedicationPlanWrite => ({
  name: values.name.trim(),
  kind: values.kind,
  dosage: values.dosage.trim() || null,
  note: values.note.trim() || null,
  startDate: values.startDate || null,
  endDate: values.endDate || null,
  frequency: values.frequency,
  daysOfWeek: values.frequency === 'weekly' ? values.daysOfWeek : [],
  daysOfMonth: values.frequency === 'monthly' ? values.daysOfMonth : [],
  times: values.times,
  form: values.pillForm,
  colors: [values.color1, values.color2].filter(Boolean),
  photoUrls: values.photoUrls,
  ...(values.pillPhotoChanged && { pillPhotoUrl: values.pillPhotoUrl }),
});

/** Days with one more, in their order, or without it. */
export const toggledDay = (days: readonly number[], day: number): number[] =>
  days.includes(day) ? days.filter((one) => one !== day) : [...days, day].sort((a, b) => a - b);

type Times = Pick<PlanFormValues, 'times' | 'changedTimes'>;

/** The times after the clock was confirmed: with a new one, or with it in place of one that was tapped. */
export function withClockTime({ times, changedTimes }: Times, time: string, replaced?: string): Times {
  const others = times.filter((one) => one !== replaced);
  if (others.includes(time)) return { times: others, changedTimes };
  const { [replaced ?? '']: first = replaced, ...rest } = changedTimes;
  return { times: [...others, time], changedTimes: first ? { ...rest, [time]: first } : rest };
}

/** Since which day each time of an edited plan counts: one that is new to it was not missed before. */
export function timesSince(
  plan: Pick<MedicationPlan, 'times' | 'timesSince'>,
  { times, changedTimes }: Times,
  today: string,
): Record<string, string> {
  const before = new Set(plan.times.map(medTimeLabel));
  return Object.fromEntries(
    times.flatMap((time) => {
      const from = changedTimes[time];
      const first = from && !before.has(time) && !times.includes(from) ? from : time;
      const since = before.has(first) ? plan.timesSince?.[first] : today;
      return since ? [[time, since]] : [];
    }),
  );
}

/**
 * The doses that count as taken once a plan's times have changed: somebody who took the one of 8 o'clock, and moves it to
 * 9, must not take it again.
 */
export function movedDoses(
  taken: readonly Dose[],
  planId: number,
  before: readonly string[],
  { times, changedTimes }: Times,
): Dose[] {
  const moves = Object.entries(changedTimes).filter(
    ([to, from]) =>
      times.includes(to) && !times.includes(from) && before.includes(from) && !before.includes(to),
  );
  return taken
    .filter((dose) => dose.planId === planId)
    .flatMap((dose) =>
      moves
        .filter(([, from]) => from === medTimeLabel(dose.timeSlot))
        .map(([timeSlot]) => ({ planId, date: dose.date, timeSlot })),
    );
}
