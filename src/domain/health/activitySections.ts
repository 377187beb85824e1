/*
 * Turns an activity overview into sections of figures that are ready to be shown, each with its
 * icon, colour, label, value and unit. The CELLS table at the end drives it: its keys are the
 * sections, its rows say which field of a day to read and how to write it, and the exported types
 * are derived from it. For each row the newest day that has the field is looked up, its value
 * becomes text, and a row without a value is left out. A figure that is not of today carries its
 * date in the label.
 */
import type { Translate } from '@/i18n';
import type { ActivityDaySummary, ActivityMetric, ActivityOverview } from './activity';
import { FLOW_LEVELS } from './cycle';
import { formatDuration, formatKm, groupedNumber, shortDate } from './healthFormats';

/** One figure, ready to be shown. */
export interface ActivityMetricItem {
  /**
   * The union of the icon names that occur in CELLS, so a row with a new icon widens this type by
   * itself.
   */
  icon: (typeof CELLS)[SectionName][number]['icon'];
  color: string;
  label: string;
  value: string;
  unit: string;
}

/**
 * Follows the keys of CELLS: a section added there becomes part of the result's type without a
 * change here.
 */
export type SectionName = keyof typeof CELLS;
export type ActivityMetricSections = Record<SectionName, ActivityMetricItem[]>;

/** The day's extras are of today alone; the other figures are the latest that are known, with their day. */
export function buildActivityMetricSections(
  overview: ActivityOverview | null | undefined,
  today: string,
  t: Translate,
  locale: string,
): ActivityMetricSections {
  // Copied first, because reverse() works in place and would turn round the caller's own array.
  // The search in itemOf takes the first day that fits, so this order is what makes it the latest.
  const latestFirst = [...(overview?.recentDays ?? [])].reverse();
  // Without a summary of today the list is empty, and so the extras come out as an empty section
  // instead of falling back on an earlier day.
  const justToday = overview?.today ? [overview.today] : [];
  const sections = Object.entries(CELLS).map(([name, cells]) => {
    const days = name === 'todayExtras' ? justToday : latestFirst;
    // An item that is null becomes an empty list, which flatMap drops, so the rows that remain
    // keep the table's order.
    return [name, cells.flatMap((cell) => itemOf(cell, days, today, t, locale) ?? [])];
  });
  // Object.fromEntries loses the exact type, so the compiler does not check this result. It holds
  // because each key of CELLS gives one pair, with an empty list where nothing is known.
  return Object.fromEntries(sections);
}

type Cell = (typeof CELLS)[SectionName][number];
type Form = 'plain' | 'grouped' | 'minutes' | 'km';

/** `days`: the latest first. */
function itemOf(
  cell: Cell,
  days: readonly ActivityDaySummary[],
  today: string,
  t: Translate,
  locale: string,
): ActivityMetricItem | null {
  // Zero counts as known; just null and undefined make the search go on to an older day. If today
  // has no weight but yesterday has 70, yesterday is chosen, and the label gets its date.
  const day = days.find((one) =>
    fieldsOf(cell).every((field) => one[field] !== undefined && one[field] !== null),
  );
  // Undefined when no day was found, null when the day's flow is not one of the known levels. In
  // the second case the row is left out too; no older day is tried.
  const value = day && textOf(cell, day, t);
  if (!day || value === null || value === undefined) return null;
  const date = day.date === today ? '' : ` · ${shortDate(day.date, today, t, locale)}`;
  const { icon, color, unit } = cell;
  // Words such as "floors" go through the translations, while symbols such as "kcal" are shown as
  // they stand. The cast is needed because cells hold their unit as a plain string.
  const unitText = unit in UNIT_KEYS ? t(UNIT_KEYS[unit as keyof typeof UNIT_KEYS]) : unit;
  return { icon, color, label: t(`health.metrics.${cell.key}`) + date, value, unit: unitText };
}

/** Both halves of a blood pressure are of one day: those of two days are no reading that ever was. */
const fieldsOf = ({ field }: Cell): (ActivityMetric | 'menstrualFlow')[] =>
  field === 'bpSystolic' ? ['bpSystolic', 'bpDiastolic'] : [field];

function textOf({ field, form }: Cell, day: ActivityDaySummary, t: Translate): string | null {
  if (field === 'menstrualFlow') {
    // Looking the flow up in the list also narrows it to a known level, so that the message key
    // below is built from one of those alone.
    const level = FLOW_LEVELS.find((one) => one === day.menstrualFlow);
    return level ? t(`health.flow.${level}`) : null;
  }
  // The zero is there for the types: itemOf passes a day on which the field is known, and for
  // blood pressure both halves are.
  const value = day[field] ?? 0;
  // Written as a pair, whatever the cell's form: 120.6 and 79.5 become "121/80".
  if (field === 'bpSystolic') return `${Math.round(value)}/${Math.round(day.bpDiastolic ?? 0)}`;
  return WRITE[form](value, t);
}

/**
 * Keyed by Form, so a new form does not compile until it has its writer here. "plain" does not
 * round: 36.6 stays "36.6".
 */
const WRITE: Record<Form, (value: number, t: Translate) => string> = {
  plain: String,
  grouped: groupedNumber,
  // formatDuration counts in seconds, so 45 minutes are handed over as 2700.
  minutes: (value, t) => formatDuration(value * 60, t),
  km: formatKm,
};

/** Units that languages write in their own way; the others are the same everywhere. */
const UNIT_KEYS = {
  floors: 'health.units.floors',
  times: 'health.units.times',
  perMinute: 'health.units.per_min',
  drinks: 'health.units.drinks',
} as const;

/**
 * The const type parameters keep key, field and icon as literal types. With plain strings,
 * SectionName's rows could not tell textOf which fields are numbers, and the message key for a
 * label would be just any string. A field that is not a metric of the day, nor the flow, does not
 * compile.
 */
const cell = <
  const Key extends string,
  const Field extends ActivityMetric | 'menstrualFlow',
  const Icon extends string,
>(
  key: Key,
  field: Field,
  icon: Icon,
  color: string,
  unit = '',
  form: Form = 'plain',
) => ({ key, field, icon, color, unit, form });

/**
 * Sections and rows come out in the order written here. The functions above read the table when
 * they are called, not while the module loads, so it can stand below them. The name "todayExtras"
 * is also compared in buildActivityMetricSections; renaming it means changing both.
 */
const CELLS = {
  todayExtras: [
    cell('stand', 'standMinutes', 'body', '#34D399', '', 'minutes'),
    cell('exercise', 'exerciseMinutes', 'fitness', '#FB923C', '', 'minutes'),
    cell('flights_climbed', 'flightsClimbed', 'trending-up', '#60A5FA', 'floors'),
    cell('mindful', 'mindfulMinutes', 'flower', '#A3E635', '', 'minutes'),
    cell('basal_calories', 'basalCalories', 'flame-outline', '#F97316', 'kcal', 'grouped'),
    cell('move_time', 'moveMinutes', 'time', '#FB923C', '', 'minutes'),
    cell('physical_effort', 'physicalEffortAvg', 'speedometer', '#F472B6', 'MET'),
    cell('daylight', 'daylightMinutes', 'sunny', '#FBBF24', '', 'minutes'),
    cell('cycling', 'distanceCyclingMeters', 'bicycle', '#60A5FA', '', 'km'),
    cell('swimming', 'distanceSwimmingMeters', 'water', '#38BDF8', '', 'km'),
    cell('swim_strokes', 'swimStrokes', 'repeat', '#38BDF8', 'times', 'grouped'),
    cell('wheelchair_pushes', 'wheelchairPushes', 'accessibility', '#34D399', 'times', 'grouped'),
    cell('wheelchair_distance', 'distanceWheelchairMeters', 'accessibility', '#60A5FA', '', 'km'),
  ],
  cardio: [
    cell('hrv', 'hrvMs', 'pulse', '#A78BFA', 'ms'),
    cell('spo2', 'spo2Pct', 'water', '#38BDF8', '%'),
    cell('respiratory_rate', 'respiratoryRate', 'cloud', '#2DD4BF', 'perMinute'),
    cell('vo2max', 'vo2Max', 'speedometer', '#F472B6'),
    cell('avg_heart_rate', 'avgHeartRate', 'heart-half', '#F87171', 'bpm'),
    cell('walking_heart_rate', 'walkingHeartRateAvg', 'walk', '#FB923C', 'bpm'),
    cell('heart_rate_recovery', 'heartRateRecovery', 'trending-down', '#4ADE80', 'bpm'),
    cell('afib_burden', 'afibBurdenPct', 'warning', '#F59E0B', '%'),
    cell('perfusion_index', 'perfusionIndexPct', 'radio-button-on', '#FCA5A5', '%'),
    cell('blood_pressure', 'bpSystolic', 'medical', '#EF4444', 'mmHg'),
    cell('irregular_rhythm', 'irregularRhythmEvents', 'alert-circle', '#F87171', 'times'),
    cell('high_heart_rate', 'highHeartRateEvents', 'arrow-up-circle', '#FB923C', 'times'),
    cell('low_heart_rate', 'lowHeartRateEvents', 'arrow-down-circle', '#60A5FA', 'times'),
  ],
  body: [
    cell('weight', 'weightKg', 'scale', '#FBBF24', 'kg'),
    cell('body_fat', 'bodyFatPct', 'pie-chart', '#FB7185', '%'),
    cell('bmi', 'bmi', 'analytics', '#94A3B8'),
    cell('wrist_temp', 'wristTempC', 'thermometer', '#F97316', '°C'),
    cell('height', 'heightCm', 'resize', '#60A5FA', 'cm'),
    cell('waist', 'waistCm', 'ellipse-outline', '#F59E0B', 'cm'),
    cell('lean_body_mass', 'leanBodyMassKg', 'barbell', '#818CF8', 'kg'),
    cell('basal_body_temp', 'basalBodyTempC', 'thermometer-outline', '#FB7185', '°C'),
    cell('period', 'menstrualFlow', 'heart-circle', '#F43F5E'),
  ],
  mobility: [
    cell('walking_speed', 'walkingSpeedKmh', 'speedometer', '#34D399', 'km/h'),
    cell('step_length', 'walkingStepLengthCm', 'resize', '#34D399', 'cm'),
    cell('walking_asymmetry', 'walkingAsymmetryPct', 'swap-horizontal', '#FBBF24', '%'),
    cell('double_support', 'walkingDoubleSupportPct', 'footsteps', '#A78BFA', '%'),
    cell('walking_steadiness', 'walkingSteadinessPct', 'shield-checkmark', '#4ADE80', '%'),
    cell('stair_ascent', 'stairAscentSpeedMs', 'arrow-up', '#38BDF8', 'm/s'),
    cell('stair_descent', 'stairDescentSpeedMs', 'arrow-down', '#38BDF8', 'm/s'),
    cell('six_min_walk', 'sixMinWalkMeters', 'navigate', '#F472B6', 'm'),
  ],
  running: [
    cell('running_speed', 'runningSpeedKmh', 'speedometer', '#FB923C', 'km/h'),
    cell('running_power', 'runningPowerW', 'flash', '#F59E0B', 'W'),
    cell('stride_length', 'runningStrideCm', 'resize', '#FB923C', 'cm'),
    cell('ground_contact', 'runningGroundContactMs', 'timer', '#A78BFA', 'ms'),
    cell('vertical_oscillation', 'runningVerticalOscCm', 'swap-vertical', '#60A5FA', 'cm'),
  ],
  metabolic: [
    cell('blood_glucose', 'bloodGlucoseMgDl', 'water', '#EF4444', 'mg/dL'),
    cell('insulin', 'insulinUnits', 'medkit', '#818CF8', 'IU'),
    cell('fvc', 'fvcL', 'fitness', '#38BDF8', 'L'),
    cell('fev1', 'fev1L', 'fitness', '#60A5FA', 'L'),
    cell('peak_flow', 'peakFlowLMin', 'cloud-outline', '#2DD4BF', 'L/min'),
    cell('inhaler', 'inhalerPuffs', 'medical', '#F472B6', 'times'),
    cell('breathing_disturbances', 'breathingDisturbances', 'cloudy-night', '#A78BFA', 'times'),
    cell('sleep_apnea', 'sleepApneaEvents', 'alert-circle', '#F87171', 'times'),
  ],
  life: [
    cell('env_audio', 'envAudioExposureDb', 'volume-high', '#F59E0B', 'dB'),
    cell('headphone_audio', 'headphoneExposureDb', 'headset', '#818CF8', 'dB'),
    cell('uv_index', 'uvIndexAvg', 'sunny', '#FBBF24'),
    cell('falls', 'timesFallen', 'body', '#F87171', 'times'),
    cell('alcohol', 'alcoholDrinks', 'wine', '#FB7185', 'drinks'),
    cell('blood_alcohol', 'bloodAlcoholPct', 'water-outline', '#F87171', '%'),
    cell('handwashing', 'handwashingCount', 'hand-left', '#38BDF8', 'times'),
    cell('toothbrushing', 'toothbrushingCount', 'brush', '#4ADE80', 'times'),
  ],
} as const;
