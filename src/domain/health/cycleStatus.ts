import { addDaysToKey, daysBetween } from '@/domain/calendar/dateKeys';
import { type CycleSettings, sanitizeCycleSettings } from './cycle';

export const CYCLE_PHASE_COLORS = {
  menstrual: '#F472B6',
  follicular: '#FB923C',
  ovulation: '#34D399',
  luteal: '#FDE68A',
} as const;

type PhaseKey = keyof typeof CYCLE_PHASE_COLORS;
type Lengths = Pick<CycleSettings, 'cycleLength' | 'periodLength'>;

/** Days of the cycle, counted from 1, both included. */
export interface CyclePhase {
  key: PhaseKey;
  color: string;
  start: number;
  end: number;
}

export interface CycleStatus {
  /** From 1 to the cycle's length. */
  dayOfCycle: number;
  phase: PhaseKey;
  inPeriod: boolean;
  daysUntilNextPeriod: number;
}

/** The phases in their order; one that takes no day is left out. */
export function buildCyclePhases(lengths: Lengths): CyclePhase[] {
  const { cycleLength, periodLength } = sanitizeCycleSettings({ ...lengths, days: {} });
  const ovulation = Math.min(cycleLength - 2, Math.max(periodLength + 2, cycleLength - 14));
  const first = Math.max(periodLength + 1, ovulation - 1);
  const last = Math.min(cycleLength, ovulation + 1);
  const phases: [PhaseKey, number, number][] = [
    ['menstrual', 1, periodLength],
    ['follicular', periodLength + 1, first - 1],
    ['ovulation', first, last],
    ['luteal', last + 1, cycleLength],
  ];
  return phases
    .filter(([, start, end]) => start <= end)
    .map(([key, start, end]) => ({ key, color: CYCLE_PHASE_COLORS[key], start, end }));
}

/** The first day of the period that holds the latest period day up to a date. */
export function latestPeriodStart(settings: CycleSettings, date: string): string | null {
  const periodDays = periodDaysOf(settings);
  let at = periodDays.filter((day) => day <= date).length - 1;
  while (at > 0 && addDaysToKey(periodDays[at] ?? '', -1) === periodDays[at - 1]) at--;
  return periodDays[at] ?? null;
}

const sortedPeriodDays = new WeakMap<CycleSettings, string[]>();

/** Sorted once for all that a screen asks of a record. */
function periodDaysOf(settings: CycleSettings): string[] {
  const known = sortedPeriodDays.get(settings);
  if (known) return known;
  const { days } = settings;
  const found = Object.keys(days)
    .filter((key) => days[key]?.flow)
    .sort();
  sortedPeriodDays.set(settings, found);
  return found;
}

/** Null before the first period that was logged. */
export function computeCycleStatus(input: CycleSettings, date: string): CycleStatus | null {
  const settings = sanitizeCycleSettings(input);
  const start = latestPeriodStart(settings, date);
  if (!start) return null;
  const { cycleLength, periodLength, days } = settings;
  const dayOfCycle = (daysBetween(start, date) % cycleLength) + 1;
  const isLogged = !!days[date]?.flow;
  return {
    dayOfCycle,
    phase: isLogged ? 'menstrual' : phaseOn(dayOfCycle, settings),
    inPeriod: isLogged || dayOfCycle <= periodLength,
    daysUntilNextPeriod: cycleLength - dayOfCycle + 1,
  };
}

/** What a calendar shows of a day: what was logged, and from today on what is likely. */
export function classifyCycleDay(
  settings: CycleSettings,
  day: string,
  today: string,
  start = latestPeriodStart(settings, today),
): 'period' | 'predicted' | 'ovulation' | null {
  if (settings.days[day]?.flow) return 'period';
  if (day < today || !start || day < start) return null;
  const dayOfCycle = (daysBetween(start, day) % settings.cycleLength) + 1;
  if (dayOfCycle <= settings.periodLength) return 'predicted';
  return phaseOn(dayOfCycle, settings) === 'ovulation' ? 'ovulation' : null;
}

const phaseOn = (dayOfCycle: number, lengths: Lengths): PhaseKey =>
  buildCyclePhases(lengths).find(({ start, end }) => start <= dayOfCycle && dayOfCycle <= end)?.key ??
  'luteal';
