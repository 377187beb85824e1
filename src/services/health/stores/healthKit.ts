// Nobody calls it yet: it is for the native module that reads the iPhone's health store, once the app has
// one.

import { daysBetween, daysFrom } from '@/domain/calendar/dateKeys';
import {
  type ActivityStateOfMind,
  type SleepPart,
  sleepFields,
  type UploadedDay,
} from '@/domain/health/activityUpload';
import { toDayKey } from '@/domain/time/wallTime';
import { syncActivityData } from '../activitySync';
import type { TimeRange } from './healthConnectClient';
import type { HealthKitClient } from './healthKitClient';
import { QUANTITIES, type Quantity } from './healthKitQuantities';
import { readWorkouts } from './healthKitWorkouts';

/** Reads what the health store of Apple's devices has measured. No such app is built yet; the client is the caller's. */

const HOUR_MS = 3_600_000;

/** Sends what was measured from a midnight on; without anything to tell it asks nothing of the service. */
export async function syncRange(
  client: HealthKitClient,
  range: TimeRange,
  dropEmptyDays = false,
): Promise<unknown> {
  const read = await readDailySummaries(client, range);
  // Each day holds at least its date, so a single key means that nothing was measured.
  const days = dropEmptyDays ? read.filter((day) => Object.keys(day).length > 1) : read;
  const workouts = await readWorkouts(client, range);
  const stateOfMind = await readStateOfMind(client, range);
  if (days.length + workouts.length + stateOfMind.length === 0) return { days: 0, workouts: 0 };
  return syncActivityData({ source: 'healthkit', days, workouts, stateOfMind });
}

/**
 * Days can't be added or removed through this type, but the day objects are shared: each reader
 * writes its fields straight into them.
 */
type Days = ReadonlyMap<string, UploadedDay>;

/**
 * Creates an empty day for each date of the range, then lets the readers fill them in turn.
 * Samples that fall on a date outside the map are ignored.
 */
export async function readDailySummaries(client: HealthKitClient, range: TimeRange): Promise<UploadedDay[]> {
  const first = toDayKey(range.from);
  // The end is exclusive: a range up to midnight of 5 March has 4 March as its last day, hence the
  // millisecond taken off. One is added because both the first and the last day count.
  const count = daysBetween(first, toDayKey(new Date(range.to.getTime() - 1))) + 1;
  const days: Days = new Map(daysFrom(first, count).map((date) => [date, { date }]));
  const readers = [
    ...QUANTITIES.map((quantity) => () => readQuantity(client, days, quantity, range)),
    ...Object.entries(EVENTS).map(([type, field]) => async () => {
      // Each sample counts as one event on the day it starts; its value is not looked at.
      for (const { startDate } of await client.queryCategorySamples(type, range))
        add(days, startDate, field, 1);
    }),
    () => readMindfulMinutes(client, days, range),
    () => readMenstrualFlow(client, days, range),
    () => readSleep(client, days, range),
  ];
  // One after the other; what can't be read leaves out its own fields only.
  for (const read of readers) await read().catch(() => undefined);
  return [...days.values()];
}

/**
 * Asks for one figure a day and writes it in the rounding that its form names. A null, a zero or a
 * value that rounds to zero leaves the field out.
 */
async function readQuantity(client: HealthKitClient, days: Days, quantity: Quantity, range: TimeRange) {
  const { field, form } = quantity;
  // Taken before this quantity writes anything, so it holds the days that an earlier row for the
  // same field has filled. This is why the readers must not run at the same time.
  const found = new Set([...days.values()].filter((day) => day[field] !== undefined));
  for (const { startDate, quantity: value } of await client.queryDays(quantity, range)) {
    const day = days.get(toDayKey(startDate));
    const written = WRITTEN[form](value ?? 0);
    if (day && !found.has(day) && written > 0) day[field] = written;
  }
}

const round1 = (value: number) => Math.round(value * 10) / 10;
const WRITTEN: Record<Quantity['form'], (value: number) => number> = {
  whole: Math.round,
  decimal: round1,
  // Anything up to and including 1 is taken as a fraction: 0.97 becomes 97 and 1 becomes 100,
  // while 21.44 is only rounded, to 21.4.
  percent: (value) => round1(value <= 1 ? value * 100 : value),
};

/**
 * The store's sample types and the day's field in which each one is counted.
 */
const EVENTS = {
  IrregularHeartRhythmEvent: 'irregularRhythmEvents',
  HighHeartRateEvent: 'highHeartRateEvents',
  LowHeartRateEvent: 'lowHeartRateEvents',
  SleepApneaEvent: 'sleepApneaEvents',
  HandwashingEvent: 'handwashingCount',
  ToothbrushingEvent: 'toothbrushingCount',
} as const;

function add(
  days: Days,
  at: Date,
  field: (typeof EVENTS)[keyof typeof EVENTS] | 'mindfulMinutes',
  amount: number,
) {
  const day = days.get(toDayKey(at));
  // The field is created by the first amount, so a day without samples has no zero.
  if (day) day[field] = (day[field] ?? 0) + amount;
}

/**
 * Adds up the exact minutes first and rounds once a day at the end, so that short sessions aren't
 * lost: two of 40 seconds make 1.33 and count as 1 minute. A session past midnight belongs wholly
 * to the day it starts.
 */
async function readMindfulMinutes(client: HealthKitClient, days: Days, range: TimeRange) {
  for (const { startDate, endDate } of await client.queryCategorySamples('MindfulSession', range)) {
    const minutes = (endDate.getTime() - startDate.getTime()) / 60_000;
    if (minutes > 0) add(days, startDate, 'mindfulMinutes', minutes);
  }
  for (const day of days.values()) {
    if (!day.mindfulMinutes) continue;
    // Less than a full minute in a day is removed, even where it would round up to 1.
    if (day.mindfulMinutes < 1) delete day.mindfulMinutes;
    else day.mindfulMinutes = Math.round(day.mindfulMinutes);
  }
}

/**
 * From the lightest to the heaviest; the comparison below relies on this order.
 */
const FLOWS = ['none', 'unspecified', 'light', 'medium', 'heavy'];

/** The heaviest of a day counts. */
async function readMenstrualFlow(client: HealthKitClient, days: Days, range: TimeRange) {
  for (const { startDate, value } of await client.queryCategorySamples('MenstrualFlow', range)) {
    const day = days.get(toDayKey(startDate));
    const flow = client.names.menstrualFlow[value] ?? '';
    // A missing or unknown name has the index -1. So 'none' at 0 is still written to a day without
    // an entry, and an unknown flow never replaces anything.
    if (day && FLOWS.indexOf(flow) > FLOWS.indexOf(day.menstrualFlow ?? '')) day.menstrualFlow = flow;
  }
}

async function readSleep(client: HealthKitClient, days: Days, { from, to }: TimeRange) {
  // Six hours before midnight is 18:00, from which hour on a sleep counts for the next day. The
  // wider range can bring in nights of other dates, which are dropped at the end.
  const samples = await client.queryCategorySamples('SleepAnalysis', {
    from: new Date(from.getTime() - 6 * HOUR_MS),
    to: new Date(to.getTime() + 12 * HOUR_MS),
  });
  const nights = new Map<string, SleepPart[]>();
  for (const { startDate, endDate, value } of samples) {
    const name = client.names.sleepAnalysis[value] ?? '';
    const date = sleepDateFor(endDate);
    // Time in bed would count the same hours a second time beside the sleep itself.
    if (name === 'inBed' || endDate <= startDate || !date) continue;
    const part = { stage: STAGES[name] ?? 'asleep', startedAt: startDate, endedAt: endDate };
    nights.set(date, [...(nights.get(date) ?? []), part]);
  }
  // A night whose date isn't in the range is written to a throwaway object.
  for (const [date, night] of nights) Object.assign(days.get(date) ?? {}, sleepFields(night));
}

/**
 * A name that isn't listed here counts as plain 'asleep'.
 */
const STAGES: Readonly<Record<string, SleepPart['stage']>> = {
  awake: 'awake',
  asleepCore: 'core',
  asleepDeep: 'deep',
  asleepREM: 'rem',
};

/** The day to which a sleep that ended then belongs; a nap in the afternoon belongs to none. */
function sleepDateFor(end: Date): string | null {
  if (end.getHours() < 12) return toDayKey(end);
  if (end.getHours() < 18) return null;
  // The Date constructor carries over the end of a month: the 31st of March plus one is the 1st of
  // April.
  return toDayKey(new Date(end.getFullYear(), end.getMonth(), end.getDate() + 1));
}

async function readStateOfMind(client: HealthKitClient, range: TimeRange): Promise<ActivityStateOfMind[]> {
  const { stateOfMindKind, valenceClassification, stateOfMindLabel, stateOfMindAssociation } = client.names;
  // A failed query counts as no moods, so that days and workouts are still sent.
  const samples = await client.queryStateOfMind(range).catch(() => []);
  return samples.flatMap(({ uuid, startDate, valence, ...sample }) => {
    const kind = stateOfMindKind[sample.kind];
    // Without an id, or with a kind other than these two, the entry is skipped.
    if (!uuid || (kind !== 'dailyMood' && kind !== 'momentaryEmotion')) return [];
    return {
      externalId: uuid,
      date: toDayKey(startDate),
      kind,
      valence,
      classification: valenceClassification[sample.valenceClassification] ?? 'neutral',
      labels: sample.labels.flatMap((label) => stateOfMindLabel[label] ?? []),
      associations: sample.associations.flatMap((association) => stateOfMindAssociation[association] ?? []),
      recordedAt: startDate.toISOString(),
    };
  });
}
