/** How heavy a day of the period was; "unspecified" when the user did not say. */
export const FLOW_LEVELS = ['unspecified', 'light', 'medium', 'heavy'] as const;

export type FlowLevel = (typeof FLOW_LEVELS)[number];

/** What can be ticked of a day; the records take any text. */
export const CYCLE_SYMPTOMS = [
  'cramps',
  'headache',
  'backache',
  'bloating',
  'fatigue',
  'mood_swings',
  'acne',
  'breast_tenderness',
  'insomnia',
  'nausea',
] as const;

/** What the user noted of one day of their cycle. */
export interface CycleDayEntry {
  /** Null on a day without a period. */
  flow: FlowLevel | null;
  symptoms: readonly string[];
  note: string;
}

/** All that the user has noted of their cycle, by days; a day without an entry is not there. */
export interface CycleSettings {
  days: Readonly<Record<string, CycleDayEntry>>;
  cycleLength: number;
  periodLength: number;
}

export const [CYCLE_LENGTH_MIN, CYCLE_LENGTH_MAX, DEFAULT_CYCLE_LENGTH] = [21, 45, 28];
export const [PERIOD_LENGTH_MIN, PERIOD_LENGTH_MAX, DEFAULT_PERIOD_LENGTH] = [2, 10, 5];
const MOST_SYMPTOMS = 20;
const MOST_DAYS = 800;
/** In characters. */
export const LONGEST_NOTE = 1000;

export const EMPTY_DAY_ENTRY: CycleDayEntry = { flow: null, symptoms: [], note: '' };

export const NO_CYCLE: CycleSettings = {
  days: {},
  cycleLength: DEFAULT_CYCLE_LENGTH,
  periodLength: DEFAULT_PERIOD_LENGTH,
};

export const getCycleDayEntry = ({ days }: CycleSettings, date: string): CycleDayEntry =>
  days[date] ?? EMPTY_DAY_ENTRY;

/** Records, their days and symptoms that are known to be within their limits; none of them is ever changed in place. */
const sound = new WeakSet<object>([EMPTY_DAY_ENTRY.symptoms]);

/** A record within its limits, whatever it was read from. */
export function sanitizeCycleSettings(input: unknown): CycleSettings {
  if (sound.has(input as object)) return input as CycleSettings;
  const { days, cycleLength, periodLength } = asObject(input);
  const given = asObject(days);
  const kept: Record<string, CycleDayEntry> = {};
  for (const key of Object.keys(given).filter(isDayKey).sort().slice(-MOST_DAYS)) {
    const entry = sanitizeEntry(given[key]);
    if (entry) kept[key] = entry;
  }
  const settings = {
    days: kept,
    cycleLength: within(cycleLength, CYCLE_LENGTH_MIN, CYCLE_LENGTH_MAX, DEFAULT_CYCLE_LENGTH),
    periodLength: within(periodLength, PERIOD_LENGTH_MIN, PERIOD_LENGTH_MAX, DEFAULT_PERIOD_LENGTH),
  };
  sound.add(settings);
  return settings;
}

/** Written in a function, a phone would make it anew for each day. */
const DAY_KEY = /^\d{4}-\d\d-\d\d$/;
export const isDayKey = (text: unknown): text is string => typeof text === 'string' && DAY_KEY.test(text);

/** Null for a day of which nothing was noted. */
function sanitizeEntry(input: unknown): CycleDayEntry | null {
  if (sound.has(input as object)) return input as CycleDayEntry;
  const { flow, symptoms, note } = asObject(input);
  const entry: CycleDayEntry = {
    flow: FLOW_LEVELS.find((level) => level === flow) ?? null,
    symptoms: sanitizeSymptoms(symptoms),
    note: typeof note === 'string' ? note.trim().slice(0, LONGEST_NOTE) : '',
  };
  if (!entry.flow && entry.symptoms.length === 0 && !entry.note) return null;
  sound.add(entry);
  return entry;
}

function sanitizeSymptoms(input: unknown): readonly string[] {
  if (sound.has(input as object)) return input as readonly string[];
  const texts = (Array.isArray(input) ? input : []).filter((item) => typeof item === 'string');
  const symptoms = [...new Set(texts.map((text) => text.trim()))].filter(Boolean).slice(0, MOST_SYMPTOMS);
  sound.add(symptoms);
  return symptoms;
}

const asObject = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : {};

function within(value: unknown, min: number, max: number, usual: number): number {
  if (typeof value !== 'number' || Number.isNaN(value)) return usual;
  return Math.min(max, Math.max(min, Math.round(value)));
}
