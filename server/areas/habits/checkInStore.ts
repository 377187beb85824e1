import type { HabitHeatmap, HabitLogEntry, HabitLogPage } from '../../../src/domain/habits/habit';
import type { HabitDayKey } from '../../../src/domain/habits/habitDay';
import { clock } from '../../../src/platform/clock';
import type { Db } from '../../core/database';

interface DayCount {
  habitId: number;
  day: HabitDayKey;
  count: number;
}

const REMEMBERED_MS = 365 * 86_400_000;

/** The check-ins of habits; whoever asks has made sure that the habit is the user's. */
export function checkInStore(db: Db) {
  const add = db
    .prepare<[number, string, string | null, number], number>(
      'INSERT INTO check_ins (habit_id, day, note, created_at) VALUES (?, ?, ?, ?) RETURNING id',
    )
    .pluck();
  const removeNewest = db.prepare(`
    DELETE FROM check_ins WHERE id = (SELECT max(id) FROM check_ins WHERE habit_id = ? AND day = ?)`);
  const removeDay = db.prepare('DELETE FROM check_ins WHERE habit_id = ? AND day = ?');
  const saveNote = db.prepare('UPDATE check_ins SET note = ? WHERE id = ?');
  const findOwner = db
    .prepare<[number], string>(
      'SELECT user_id FROM habits JOIN check_ins ON habit_id = habits.id WHERE check_ins.id = ?',
    )
    .pluck();
  const countDays = db.prepare<[string, string], DayCount>(`
    SELECT habit_id AS habitId, day, count(*) AS count FROM check_ins
    WHERE habit_id IN (SELECT value FROM json_each(?)) AND day >= ? GROUP BY habit_id, day`);
  const findPage = db.prepare<[object], Omit<HabitLogEntry, 'createdAt'> & { createdAt: number }>(`
    SELECT id, note, day AS logDate, created_at AS createdAt,
      (SELECT min(id) FROM check_ins AS first WHERE first.habit_id = @habitId AND first.day = check_ins.day)
        AS habitLogId
    FROM check_ins WHERE habit_id = @habitId AND (created_at, id) < (@createdAt, @id)
    ORDER BY created_at DESC, id DESC LIMIT @limit`);
  const findTap = db.prepare<[string, string], { checkInId: number | null }>(
    'SELECT check_in_id AS checkInId FROM habit_taps WHERE user_id = ? AND op_id = ?',
  );
  const keepTap = db.prepare('INSERT INTO habit_taps VALUES (?, ?, ?, ?)');
  const forgetTaps = db.prepare('DELETE FROM habit_taps WHERE at < ?');

  return {
    add: (habitId: number, day: HabitDayKey, note: string | null, at: number) =>
      add.get(habitId, day, note, at) as number,
    removeNewest: (habitId: number, day: HabitDayKey) => removeNewest.run(habitId, day).changes > 0,
    removeDay: (habitId: number, day: HabitDayKey) => removeDay.run(habitId, day).changes > 0,
    saveNote: (id: number, note: string | null) => saveNote.run(note, id),
    ownerOf: (id: number) => findOwner.get(id),

    /** By habit, the check-ins of each day since the first one. */
    heatmaps(habitIds: number[], firstDay: HabitDayKey = ''): Map<number, HabitHeatmap> {
      const heatmaps = new Map<number, HabitHeatmap>(habitIds.map((id) => [id, {}]));
      for (const { habitId, day, count } of countDays.all(JSON.stringify(habitIds), firstDay)) {
        const heatmap = heatmaps.get(habitId);
        if (heatmap) heatmap[day] = count;
      }
      return heatmaps;
    },

    page(habitId: number, cursor: string | undefined, limit: number): HabitLogPage | null {
      const [createdAt = Number.NaN, id = Number.NaN] = cursor?.split('-').map(Number) ?? [Infinity, 0];
      if (Number.isNaN(createdAt + id)) return null;
      const found = findPage.all({ habitId, createdAt, id, limit: limit + 1 });
      const page = found.slice(0, limit);
      const last = page.at(-1);
      return {
        entries: page.map((entry) => ({ ...entry, createdAt: new Date(entry.createdAt).toISOString() })),
        nextCursor: found.length > limit && last ? `${last.createdAt}-${last.id}` : null,
      };
    },

    findTap: (userId: string, opId: string) => findTap.get(userId, opId),
    keepTap(userId: string, opId: string, checkInId: number | null): void {
      const now = clock.now();
      forgetTaps.run(now - REMEMBERED_MS);
      keepTap.run(userId, opId, checkInId, now);
    },
  };
}
