import { addDaysToKey, daysFrom, getWeekDates } from '../../../src/domain/calendar/dateKeys';
import type { Habit, HabitHeatmap } from '../../../src/domain/habits/habit';
import { countedFor } from '../../../src/domain/habits/habitCounts';
import { formatHabitDayKey, type HabitDayKey } from '../../../src/domain/habits/habitDay';
import { type HabitUpdateEvent, pushes } from '../../../src/domain/socket/protocol';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import { gone, refuse } from '../../core/endpoint';
import { newerChanges } from '../../core/fieldTimes';
import { iso } from '../../core/wallClock';
import { checkInStore } from './checkInStore';
import { type HabitChanges, type NewHabitInput, storedFields, type Tap } from './habitInput';
import { habitStore, type StoredHabit } from './habitStore';

/** Whoever has flown west, begins their days later than before or has a wrong date may be that far ahead. */
const MOST_DAYS_AHEAD = 3;
/** So many days a device gets along with every habit: enough for the week, also in another zone. */
const DAYS_BACK = 8;

/** What people do with their habits, from whichever side it comes. */
export function habitActions({ db }: Pick<Service, 'db'>) {
  const store = habitStore(db);
  const checkIns = checkInStore(db);
  const findProfile = db.prepare<[string], { zone: string | null; dayStart: number | null }>(
    'SELECT timezone AS zone, day_start_minute AS dayStart FROM profiles WHERE user_id = ?',
  );

  function dayAt(userId: string, instant: number): HabitDayKey {
    const { zone, dayStart } = findProfile.get(userId) ?? {};
    return formatHabitDayKey(instant, zone ?? 'UTC', dayStart ?? 0);
  }
  const todayOf = (userId: string) => dayAt(userId, clock.now());

  function read(userId: string, habits: StoredHabit[]): Habit[] {
    const today = todayOf(userId);
    const first = addDaysToKey(today, -DAYS_BACK);
    const counts = checkIns.heatmaps(
      habits.map(({ id }) => id),
      first,
    );
    const days = [...daysFrom(first, DAYS_BACK + 1), ...getWeekDates(today)];
    const noCounts: HabitHeatmap = Object.fromEntries(days.map((day) => [day, 0]));
    return habits.map((habit) => toHabit(habit, { ...noCounts, ...counts.get(habit.id) }, today));
  }

  function find(userId: string, id: number): StoredHabit {
    const habit = store.find(userId, id);
    if (!habit) throw gone();
    return habit;
  }

  /** The day for which a tap counts: the one on which it was made, whenever it comes. */
  function dayOf(userId: string, { date, at }: Tap): HabitDayKey {
    const today = todayOf(userId);
    if (!date || date <= today) return date ?? today;
    if (at === undefined) throw refuse(400, 'This day has not come yet');
    return date <= addDaysToKey(today, MOST_DAYS_AHEAD) ? date : today;
  }

  return {
    store,
    checkIns,
    dayAt,
    todayOf,
    find,
    read,
    readOne: (habit: StoredHabit) => read(habit.userId, [habit])[0] as Habit,

    /** The same creation comes again when its answer was lost, and then changes nothing. */
    create(userId: string, input: NewHabitInput): StoredHabit {
      const { localId = null, clientUpdatedAt, ...changes } = input;
      const known = localId !== null && store.find(userId, localId);
      if (known) return known;
      const changedAt = clientUpdatedAt ?? clock.now();
      return store.add({
        userId,
        localId,
        icon: 'star',
        color: '#4A90E2',
        frequency: 'daily',
        targetDays: null,
        targetCountPerDay: null,
        reminderEnabled: 1,
        reminderTime: null,
        emailReminderEnabled: 0,
        emailReminderDaysThreshold: null,
        emailReminderAddress: null,
        emailReminderCustomMessage: null,
        ...storedFields(changes),
        title: input.title,
        sortOrder: 0,
        archivedAt: null,
        createdAt: Math.min(changedAt, clock.now()),
        changedAt,
        orderedAt: 0,
        fieldTimes: null,
      });
    },

    /** Of each field the newest change counts, whenever it arrives. */
    update(habit: StoredHabit, { clientUpdatedAt, ...asked }: HabitChanges): StoredHabit {
      const changedAt = clientUpdatedAt ?? Math.max(clock.now(), habit.changedAt);
      const newer = newerChanges(habit, asked, changedAt);
      if (!newer) return habit;
      return store.save({
        ...habit,
        ...storedFields(newer.changes),
        changedAt: Math.max(changedAt, habit.changedAt),
        fieldTimes: newer.fieldTimes,
      });
    },

    archive: (habit: StoredHabit) => store.save({ ...habit, archivedAt: habit.archivedAt ?? clock.now() }),
    unarchive: (habit: StoredHabit) => store.save({ ...habit, archivedAt: null }),

    /** Habits that it does not name follow in their order; one that is older than the last order changes nothing. */
    reorder(userId: string, ids: number[], orderedAt = clock.now()): void {
      const habits = store.active(userId);
      if (habits.some((habit) => habit.orderedAt > orderedAt)) return;
      const known = new Map(habits.flatMap((habit) => [habit.localId, habit.id].map((id) => [id, habit])));
      store.saveOrder([...new Set([...ids.flatMap((id) => known.get(id) ?? []), ...habits])], orderedAt);
    },

    checkIn(
      habit: StoredHabit,
      tap: Tap,
    ): { entryId: number | null; logDate: HabitDayKey; habit: StoredHabit } {
      const { userId } = habit;
      const logDate = dayOf(userId, tap);
      const known = tap.opId ? checkIns.findTap(userId, tap.opId) : undefined;
      const note = tap.note || null;
      if (known) {
        if (note && known.checkInId) checkIns.saveNote(known.checkInId, note);
        return { entryId: known.checkInId, logDate, habit };
      }
      const entryId = checkIns.add(habit.id, logDate, note, Math.min(tap.at ?? Infinity, clock.now()));
      if (tap.opId) checkIns.keepTap(userId, tap.opId, entryId);
      return { entryId, logDate, habit: store.save(habit) };
    },

    /** Takes the day's newest check-in; on a day without any it changes nothing. */
    takeBack(habit: StoredHabit, tap: Tap): StoredHabit {
      const { userId } = habit;
      if (tap.opId && checkIns.findTap(userId, tap.opId)) return habit;
      if (tap.opId) checkIns.keepTap(userId, tap.opId, null);
      return checkIns.removeNewest(habit.id, dayOf(userId, tap)) ? store.save(habit) : habit;
    },

    takeBackDay: (habit: StoredHabit) =>
      checkIns.removeDay(habit.id, todayOf(habit.userId)) ? store.save(habit) : habit,
  };
}

/** What a change tells all devices of the user. */
export function habitNews(
  event: HabitUpdateEvent['payload']['event'],
  habit: Habit | number,
  source = 'user',
) {
  const about =
    typeof habit === 'number'
      ? { habitId: habit }
      : { habit, ...(/logged|decremented/.test(event) && { todayCount: habit.todayCount }) };
  return [pushes.habitUpdate, { payload: { event, source, ...about } }] as const;
}

function toHabit(habit: StoredHabit, recentDays: HabitHeatmap, today: HabitDayKey): Habit {
  const { archivedAt, createdAt, changedAt, orderedAt, storedAt, fieldTimes: _, ...plain } = habit;
  const changed = iso(Math.max(changedAt, orderedAt, storedAt));
  const record: Habit = {
    ...plain,
    reminderEnabled: plain.reminderEnabled === 1,
    emailReminderEnabled: plain.emailReminderEnabled === 1,
    recentDays,
    todayCount: 0,
    weeklyCount: 0,
    isCompletedToday: false,
    archivedAt: archivedAt === null ? null : iso(archivedAt),
    createdAt: iso(createdAt),
    updatedAt: changed,
    clientUpdatedAt: changed,
    serverUpdatedAt: iso(storedAt),
  };
  return countedFor(record, today);
}
