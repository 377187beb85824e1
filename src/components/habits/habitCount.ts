import type { Habit } from '@/domain/habits/habit';

/** Today's check-ins, with how many there are to be where the habit says so. */
export const habitCount = ({ todayCount, targetCountPerDay }: Habit): string =>
  targetCountPerDay ? `${todayCount ?? 0}/${targetCountPerDay}` : String(todayCount ?? 0);
