import { z } from 'zod';
import { instant, listOf, note } from '../../core/input';
import type { StoredHabit } from './habitStore';

/** What a device may change: an absent field stays as it is, null clears it. */
export const habitChanges = z
  .object({
    title: z.string().trim().min(1, 'A habit needs a title').max(500),
    icon: z.string().min(1).max(100),
    color: z.string().regex(/^#[\da-f]{6}$/i, 'A colour is written like #4A90E2'),
    frequency: z.enum(['daily', 'weekly']),
    targetDays: z.int().min(1).max(7).nullable(),
    targetCountPerDay: z.int().min(1).max(1000).nullable(),
    reminderEnabled: z.boolean(),
    reminderTime: z
      .string()
      .regex(/^([01]\d|2[0-3]):[0-5]\d$/, 'A time is written like 08:30')
      .nullable(),
    emailReminderEnabled: z.boolean(),
    emailReminderDaysThreshold: z.int().min(1).max(30).nullable(),
    emailReminderAddress: z.string().max(320).nullable(),
    emailReminderCustomMessage: z.string().max(5000).nullable(),
    clientUpdatedAt: instant,
  })
  .partial();

export const newHabit = habitChanges
  .required({ title: true })
  .extend({ localId: z.int().negative().nullish() });

export const habitOrder = z.object({ habitIds: listOf(z.int()), clientUpdatedAt: instant.optional() });

const tap = {
  /** The day that counts. */
  date: z.iso.date().optional(),
  /** A tap that was made on a device says when, and is known by its name when it comes again. */
  opId: z.string().min(1).max(100).optional(),
  at: instant.optional(),
};

export const checkIn = z.object({ ...tap, note: note.nullish() });
export const takeBack = z.object(tap);

export type HabitChanges = z.output<typeof habitChanges>;
export type NewHabitInput = z.output<typeof newHabit>;
export type Tap = z.output<typeof checkIn>;

/** The fields of a change as they are stored. */
export function storedFields({ clientUpdatedAt: _, ...changes }: HabitChanges): Partial<StoredHabit> {
  const told = Object.entries(changes).filter(([, value]) => value !== undefined);
  return Object.fromEntries(
    told.map(([field, value]) => [field, typeof value === 'boolean' ? Number(value) : value]),
  );
}
