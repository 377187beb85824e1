import { convertUTCToLocal } from '@/domain/time/convertTime';
import { movedBy, startOfDay } from '@/domain/time/dayStart';
import { clock } from '@/platform/clock';

/** Screens pass the time in, or they keep showing the days of yesterday. */
export const dayFromToday = (days: number, now = clock.now()): Date =>
  movedBy(startOfDay(convertUTCToLocal(new Date(now).toISOString())), days);
