import { addDaysToKey, daysFrom } from '../../../src/domain/calendar/dateKeys';
import type { ActivityMetric, SleepStageSegment } from '../../../src/domain/health/activity';
import { NO_CYCLE } from '../../../src/domain/health/cycle';
import { type CycleChange, withCycleChanges } from '../../../src/domain/health/cycleChanges';
import { moodScoreToClassification, moodScoreToValence } from '../../../src/domain/health/mood';
import { clock } from '../../../src/platform/clock';
import type { Area, SceneUser, Service } from '../../core/area';
import { fromWall, MINUTE_MS, toWall } from '../../core/wallClock';
import { activityStore, type StoredDay } from './activityStore';
import { cupStore } from './cupStore';
import { cycleStore } from './cycleEndpoints';
import { doseStore } from './doseStore';
import { type Meal, mealStore } from './mealStore';
import { planRecords } from './planRecords';

/** A year that a watch has measured, and a day on which some of it is still to come. */
export const healthScenes: Area['scenes'] = {
  everyday(user, service) {
    takeMedicine(user, service, PLANS, 6);
    measure(user, service, 365);
    eatAndDrink(user, service);
    logCycle(user, service, 6);
  },
  heavy(user, service) {
    const many = Array.from(
      { length: 40 },
      (_, i): Plan => [`Supplement ${i + 1}`, '1 tablet', TIMES[i % 4] ?? []],
    );
    takeMedicine(user, service, many, 30);
    measure(user, service, 365);
    eatAndDrink(user, service);
    logCycle(user, service, 160);
  },
};

type Plan = [name: string, dosage: string, times: string[], more?: object];

const PLANS: Plan[] = [
  ['Vitamin D', '1000 IU', ['08:00'], { form: 'softgel', colors: ['#FCD34D'] }],
  ['Omega-3', '1 capsule', ['noon'], { form: 'capsule', colors: ['#FB923C'] }],
  ['Magnesium', '300 mg', ['bedtime'], { form: 'oblong', colors: ['#FFFFFF', '#60A5FA'] }],
];
const TIMES = [['08:00'], ['08:00', '20:00'], ['noon'], ['08:00', '13:00', '21:00']];

/** Every dose but the last plan's on the days before today. */
function takeMedicine(user: SceneUser, service: Service, list: Plan[], days: number): void {
  const plans = planRecords(service);
  const doses = doseStore(service.db);
  const first = addDaysToKey(todayOf(user), -days);
  const clientUpdatedAt = Date.parse(instant(user, first, 0));
  const ids = list.map(([name, dosage, times, more]) => {
    const plan = plans.input.parse({ name, dosage, times, ...more });
    return { id: plans.create(user.id, { ...plan, clientUpdatedAt }).id, times };
  });
  for (const date of daysFrom(first, days)) {
    for (const { id: planId, times } of ids.slice(0, -1)) {
      for (const timeSlot of times) doses.take(user.id, { planId, date, timeSlot });
    }
  }
}

function measure(user: SceneUser, { db }: Service, count: number): void {
  const store = activityStore(db);
  const today = todayOf(user);
  const days = daysFrom(addDaysToKey(today, 1 - count), count);
  for (const [at, date] of days.entries()) {
    // Goes up and down like weeks and seasons do, the same in each run.
    const wave = (Math.sin(at * 1.7) + Math.sin(at / 9) + 2) / 4;
    store.saveDay(user.id, dayOf(user, date, wave, at >= count - 7));
    if (at % 3 === 1) {
      const startedAt = instant(user, date, 7 * 60 + 30);
      const [activityType = 'walking', calories = 0, distanceMeters = 0] =
        WORKOUTS[at % WORKOUTS.length] ?? [];
      const workout = { activityType, calories, distanceMeters, durationSec: 1500 + Math.round(wave * 1800) };
      store.addWorkout(user.id, { date, startedAt, ...workout });
    }
    if (at % 2 === 0) {
      const score = 4 + Math.round(wave * 5);
      store.addMood(user.id, {
        date,
        kind: 'dailyMood',
        valence: moodScoreToValence(score),
        classification: moodScoreToClassification(score),
        labels: score > 6 ? ['calm', 'hopeful'] : ['drained'],
        associations: ['work'],
        recordedAt: instant(user, date, 8 * 60),
      });
    }
  }
}

const WORKOUTS: [type: string, calories: number, meters: number][] = [
  ['running', 310, 5200],
  ['yoga', 90, 0],
  ['biking', 260, 11_400],
  ['strength_training', 180, 0],
];

function dayOf(user: SceneUser, date: string, wave: number, isRecent: boolean): StoredDay {
  const sleepMinutes = 360 + Math.round(wave * 150);
  const bed = -90 + Math.round((1 - wave) * 110);
  const sleepAwakeMinutes = 15;
  const cycles = 4;
  const stages: [SleepStageSegment['stage'], number][] = [
    ['core', 0.5],
    ['deep', 0.22],
    ['rem', 0.28],
  ];
  const sleepStages: SleepStageSegment[] = [];
  let at = bed;
  for (let cycle = 0; isRecent && cycle < cycles; cycle++) {
    for (const [stage, share] of stages) {
      const end = at + (sleepMinutes * share) / cycles;
      sleepStages.push({ stage, startedAt: instant(user, date, at), endedAt: instant(user, date, end) });
      at = end;
    }
    const end = at + sleepAwakeMinutes / cycles;
    sleepStages.push({
      stage: 'awake',
      startedAt: instant(user, date, at),
      endedAt: instant(user, date, end),
    });
    at = end;
  }
  return {
    date,
    steps: 3200 + Math.round(wave * 8400),
    distanceMeters: 2300 + Math.round(wave * 6100),
    activeCalories: 180 + Math.round(wave * 420),
    restingHeartRate: 64 - Math.round(wave * 8),
    sleepMinutes,
    sleepStart: instant(user, date, bed),
    sleepEnd: instant(user, date, bed + sleepMinutes + sleepAwakeMinutes),
    sleepDeepMinutes: Math.round(sleepMinutes * 0.22),
    sleepCoreMinutes: Math.round(sleepMinutes * 0.5),
    sleepRemMinutes: Math.round(sleepMinutes * 0.28),
    sleepAwakeMinutes,
    hrvMs: 38 + Math.round(wave * 30),
    ...(isRecent && { sleepStages, ...MEASURED }),
  };
}

/** What only the newest watch knows. */
const MEASURED: Partial<Record<ActivityMetric, number>> = {
  standMinutes: 95,
  exerciseMinutes: 34,
  mindfulMinutes: 9,
  flightsClimbed: 7,
  basalCalories: 1540,
  daylightMinutes: 48,
  spo2Pct: 97,
  respiratoryRate: 14.5,
  vo2Max: 39.2,
  avgHeartRate: 74,
  bpSystolic: 118,
  bpDiastolic: 76,
  weightKg: 68.4,
  heightCm: 172,
  walkingSpeedKmh: 4.9,
  walkingStepLengthCm: 71,
  runningSpeedKmh: 9.8,
  runningPowerW: 212,
  bloodGlucoseMgDl: 92,
  envAudioExposureDb: 58,
  handwashingCount: 6,
};

function eatAndDrink(user: SceneUser, { db }: Service): void {
  const [cups, meals] = [cupStore(db), mealStore(db)];
  const today = todayOf(user);
  for (const meal of MEALS) meals.addMeal(user.id, today, meal);
  for (const ml of [250, 500, 250]) cups.pour(user.id, today, ml);
}

const MEALS: Meal[] = [
  {
    name: 'Porridge with berries',
    kcal: 340,
    carbsG: 54,
    proteinG: 12,
    fatG: 8,
    micros: [{ name: 'fiber', amount: 8 }],
  },
  {
    name: 'Chicken salad',
    kcal: 430,
    carbsG: 22,
    proteinG: 38,
    fatG: 21,
    micros: [{ name: 'fiber', amount: 6 }],
  },
];

/** The last period began twelve days ago. */
function logCycle(user: SceneUser, { db }: Service, periods: number): void {
  const last = addDaysToKey(todayOf(user), -12);
  const changes = Array.from({ length: periods }).flatMap((_, back): CycleChange[] => {
    const days = daysFrom(addDaysToKey(last, -28 * back), 5);
    return [
      ...days.map(
        (date, at): CycleChange => ({ date, flow: at === 1 ? 'heavy' : at < 3 ? 'medium' : 'light' }),
      ),
      { date: days[0] ?? last, symptom: 'cramps', isThere: true },
    ];
  });
  const note = { date: last, note: 'Slept early, tea helped', before: '' };
  cycleStore(db).save(user.id, withCycleChanges(NO_CYCLE, [...changes, note]));
}

const todayOf = ({ timezone }: SceneUser): string =>
  new Date(toWall(clock.now(), timezone)).toISOString().slice(0, 10);

/** Minutes after midnight on the user's clocks; below 0, on the evening before. */
const instant = ({ timezone }: SceneUser, date: string, minutes: number): string =>
  new Date(fromWall(Date.parse(date) + minutes * MINUTE_MS, timezone)).toISOString();
