import type { HabitLogPage, HabitLogResult } from '@/domain/habits/habit';
import { withTap } from '@/domain/habits/habitCounts';
import type { HabitDayKey } from '@/domain/habits/habitDay';
import { clock } from '@/platform/clock';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { habitApi } from '@/services/habits/habitApi';
import { getCurrentHabitDayKey } from '@/services/habits/habitDay';
import { generateOperationId } from '@/services/syncApi';
import { useHabitListStore } from '@/store/habits/habitList';
import { isPassingFailure, statusOf } from '@/sync/networkErrors';
import { requestQueue } from '@/sync/requestQueue';
import { sendOrQueue } from '@/sync/sendOrQueue';
import { whileUserStays } from '@/sync/usersWork';
import { addToHistory } from './habitHistories';
import { currentHabitId } from './habitIds';
import { type HabitTap, lineOf, waiting } from './habitQueue';
import { queueNote, refreshHabit, sendCheckIn, sendTakeBack } from './habitWrites';
import { findHabit, takeInHabits } from './heldHabits';

/** Today's check-ins, by what `logHabit` has answered for them. */
const tapsOf = new WeakMap<HabitLogResult, HabitTap>();

/**
 * One check-in more. One for today counts on this device at once, and on the service for the day on which it was made,
 * whenever it gets there. One for a past `date` counts when the service has it, and fails without a network.
 */
export async function logHabit(
  habitId: number,
  { note, date }: { note?: string; date?: HabitDayKey } = {},
): Promise<HabitLogResult> {
  if (date && date !== getCurrentHabitDayKey()) return logPastDay(habitId, date, note);
  const tap: HabitTap = { ...countTap(habitId, 1), ...(note && { note }) };
  const send = (options: object) => sendCheckIn(tap, options);
  const result = await orRefreshed(tap, sendOrQueue('habit_log', tap, send, lineOf(tap.id)));
  const answer: HabitLogResult = result ?? { entryId: null, logDate: null };
  tapsOf.set(answer, tap);
  return answer;
}

/** Takes back one of today's check-ins. */
export async function decrementHabitLog(habitId: number): Promise<void> {
  // The second of two quick taps on the last one would take another device's, which isn't shown here yet.
  if (findHabit(currentHabitId(habitId))?.todayCount === 0) return;
  const tap = countTap(habitId, -1);
  const send = (options: object) => sendTakeBack(tap, options);
  await orRefreshed(tap, sendOrQueue('habit_decrement', tap, send, lineOf(tap.id)));
}

/** Takes back all of today's check-ins; it never waits for a network. */
export async function deleteHabitLog(habitId: number): Promise<void> {
  const { habit } = await habitApi.removeLog(currentHabitId(habitId));
  if (habit) takeInHabits([habit]);
}

/** Keeps what the user says of a check-in, also while that is on its way or waits for the network. */
export async function noteCheckIn(
  checkIn: HabitLogResult | Promise<HabitLogResult>,
  note: string,
): Promise<void> {
  const result = await whileUserStays(Promise.resolve(checkIn));
  const { entryId } = result;
  if (entryId && (await whileUserStays(isNoteSaved(entryId, note, tapsOf.has(result))))) return;
  const tap = tapsOf.get(result);
  if (!tap) return;
  tap.note = note;
  if (waiting('habit_log').includes(tap)) return requestQueue.persistQueue();
  await queueNote(tap);
}

export async function updateHabitLogNote(entryId: number, note: string): Promise<void> {
  await habitApi.saveNote(entryId, note);
}

/** Without a network the note waits as a part of its check-in, where that is still known. */
async function isNoteSaved(entryId: number, note: string, canWait: boolean): Promise<boolean> {
  try {
    await updateHabitLogNote(entryId, note);
    return true;
  } catch (error) {
    if (canWait && (isPassingFailure(error) || (statusOf(error) ?? 0) >= 500)) return false;
    throw error;
  }
}

export const listHabitLogEntries = (
  habitId: number,
  cursor?: string | null,
  limit = 10,
): Promise<HabitLogPage> => habitApi.entries(currentHabitId(habitId), cursor, limit);

/**
 * The names of check-ins for past days, by habit and day, as long as no answer has come: the service may have counted
 * one that seems to have failed, and the next try is the same check-in.
 */
const unanswered = new Map<string, string>();
onSignOutWipe(() => unanswered.clear());

async function logPastDay(habitId: number, date: HabitDayKey, note?: string): Promise<HabitLogResult> {
  const id = currentHabitId(habitId);
  const key = `${id} ${date}`;
  const opId = unanswered.get(key) ?? generateOperationId();
  unanswered.set(key, opId);
  const { habit, ...result } = await habitApi.log(id, { opId, date, ...(note && { note }) });
  unanswered.delete(key);
  addToHistory(id, date);
  if (habit) takeInHabits([habit]);
  return result;
}

/** Shows the tap, and says what the service has to know of it. */
function countTap(habitId: number, change: 1 | -1): HabitTap {
  const id = currentHabitId(habitId);
  const tap = {
    opId: generateOperationId(),
    date: getCurrentHabitDayKey(),
    at: new Date(clock.now()).toISOString(),
  };
  const habit = findHabit(id);
  if (habit) useHabitListStore.getState().updateHabit(id, withTap(habit, { ...tap, change }, tap.date));
  return { id, ...tap };
}

/** A tap that the service refuses must not stay in the count. */
async function orRefreshed<T>({ id }: HabitTap, work: Promise<T>): Promise<T> {
  try {
    return await work;
  } catch (error) {
    void refreshHabit(id);
    throw error;
  }
}
