import { addDaysToKey } from '../../../src/domain/calendar/dateKeys';
import { clock } from '../../../src/platform/clock';
import type { Area, SceneUser, Service } from '../../core/area';
import { DAY_MS, fromWall } from '../../core/wallClock';
import { habitActions } from './habitActions';
import type { NewHabitInput } from './habitInput';

interface SceneHabit extends NewHabitInput {
  /** How many of ten days it is done on. */
  often: number;
  /** For how many days it has been kept. */
  since: number;
  /** Today's check-ins so far. */
  today?: number;
  /** Of the last check-ins, the newest first. */
  notes?: string[];
  isArchived?: boolean;
}

export const habitScenes: Area['scenes'] = {
  everyday(user, service) {
    const add = habitAdder(user, service);
    for (const habit of [...EVERYDAY].reverse()) add(habit);
  },

  heavy(user, service) {
    const add = habitAdder(user, service);
    for (let i = 0; i < 30; i++) {
      const { title, ...habit } = EVERYDAY[i % EVERYDAY.length] as SceneHabit;
      add({ ...habit, title: `${title} (${i + 1})`, since: 400, often: 3 + (i % 7), isArchived: false });
    }
  },
};

function habitAdder(user: SceneUser, service: Service): (habit: SceneHabit) => void {
  const actions = habitActions(service);
  const today = actions.todayOf(user.id);
  const now = clock.now();

  return ({ often, since, today: count = 0, notes = [], isArchived, ...input }) => {
    const habit = actions.create(user.id, { ...input, clientUpdatedAt: now - since * DAY_MS });
    const checkIn = (day: string, note: string | null, hour: number) => {
      const at = fromWall(Date.parse(day) + (hour * 60 + ((habit.id * 17) % 60)) * 60_000, user.timezone);
      actions.checkIns.add(habit.id, day, note, Math.min(at, now));
    };
    const done = Array.from({ length: since }, (_, i) => i + 1).filter((ago) => isDone(ago, habit.id, often));
    for (const [place, ago] of [...done.entries()].reverse()) {
      checkIn(addDaysToKey(today, -ago), notes[place] ?? null, 7 + ((ago + habit.id) % 14));
    }
    for (let i = 0; i < count; i++) checkIn(today, null, 7);
    if (isArchived) actions.archive(habit);
  };
}

/** Scattered, but the same at every start; good habits have got better lately. */
function isDone(ago: number, seed: number, often: number): boolean {
  const chance = (Math.imul(ago + seed * 101, 2654435761) >>> 16) % 10;
  return chance < (ago < 6 ? often + 2 : often);
}

const EVERYDAY: SceneHabit[] = [
  {
    title: 'Take the morning tablet',
    icon: 'sun-o',
    color: '#E8836B',
    often: 8,
    since: 210,
    today: 1,
    reminderTime: '08:00',
  },
  {
    title: 'Drink water',
    icon: 'tint',
    color: '#4A90E2',
    targetCountPerDay: 4,
    often: 7,
    since: 90,
    today: 2,
  },
  {
    title: 'Ten minutes outside',
    icon: 'leaf',
    color: '#6FAE7D',
    often: 6,
    since: 160,
    notes: ['Cold, but the sky was pink', 'Only round the block. It counts.', 'Met the neighbour’s new dog'],
  },
  {
    title: 'Phone away at ten',
    icon: 'moon-o',
    color: '#8D7BC4',
    often: 4,
    since: 45,
    reminderTime: '21:50',
  },
  {
    title: 'Go for a run',
    icon: 'running',
    color: '#E2A33B',
    frequency: 'weekly',
    targetDays: 1,
    often: 3,
    since: 120,
    // Weekly ones are done whatever day of the week it is.
    today: 1,
    notes: ['Slow, and that is fine'],
  },
  {
    title: 'Call Grandma',
    icon: 'phone',
    color: '#D47FA6',
    frequency: 'weekly',
    targetDays: 1,
    often: 2,
    since: 200,
    today: 1,
    notes: ['She laughed about the cake'],
  },
  {
    title: 'Learn ten words of Spanish',
    icon: 'book',
    color: '#5BA8A0',
    often: 3,
    since: 240,
    isArchived: true,
  },
];
