import type { NewHabitInput } from '../../habits/habitInput';

export interface Rhythm {
  habit: Pick<
    NewHabitInput,
    'frequency' | 'targetDays' | 'targetCountPerDay' | 'reminderEnabled' | 'reminderTime'
  >;
  /** The words around it. */
  rest: string;
}

/** How often something is to be done: "run 3 times a week", "每天喝水". */
export function rhythmIn(text: string): Rhythm {
  const counted = COUNTED.exec(text)?.groups;
  const found = (counted ?? EVERY.exec(text)?.groups) as Record<string, string> | undefined;
  if (!found) return { habit: {}, rest: text };
  const rest = text
    .replace(found.all as string, ' ')
    .replace(/\s+/g, ' ')
    .replace(/^[\s,，、]+|[\s,，、]+$/g, '');
  // Nothing would be left of "daily".
  if (!rest) return { habit: {}, rest: text };
  const count = Number(found.before ?? found.after ?? 0) || null;
  const isWeekly = found.week !== undefined || found.weekFirst !== undefined;
  if (!isWeekly) return { habit: { frequency: 'daily', targetCountPerDay: count }, rest };
  return { habit: { frequency: 'weekly', targetDays: Math.min(count ?? 1, 7) }, rest };
}

const TIMES = 'times?|x|×|-?mal|fois|veces|vez|volt[ae]|lần';
const PER = 'a|an|per|pro|die|in der|am|par|por|a la|al|alla|mỗi|một|/';
const WEEK = 'week|woche|semaine|semana|settimana|tuần';
const DAY = 'day|tag|jour|día|dia|giorno|ngày';
const COUNTED = new RegExp(
  String.raw`(?<all>(?<before>\d+)\s*(?:${TIMES})\s*(?:${PER})\s*(?:(?<week>${WEEK})|(?:${DAY}))(?!\p{L})` +
    String.raw`|(?:(?<weekFirst>週に?|每周|每週|一周|一週|주에?\s*|일주일에\s*)|(?:1日に?|一日に?|每天|每日|一天|하루에?\s*))(?<after>\d+)(?:回|次|번))`,
  'iu',
);
const EVERY =
  /(?<all>(?<![\p{Script=Latin}])(?:(?<week>weekly|every week|once a week|wöchentlich|jede woche|einmal (?:pro|die) woche|chaque semaine|cada semana|ogni settimana|hàng tuần|mỗi tuần)|daily|every day|täglich|jeden tag|chaque jour|tous les jours|cada día|todos los días|ogni giorno|tutti i giorni|hàng ngày|mỗi ngày)(?!\p{L})|(?<weekFirst>毎週|每周|每週|매주)|毎日|每天|每日|매일)/iu;
