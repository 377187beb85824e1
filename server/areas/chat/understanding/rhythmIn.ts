import { formatMinutes } from '../../../../src/domain/time/wallTime';
import type { NewHabitInput } from '../../habits/habitInput';
import { NUMBERS } from './amountWords';
import type { ChatLanguage } from './languageOf';
import { readTime } from './readTime';

export interface Rhythm {
  habit: Pick<
    NewHabitInput,
    'frequency' | 'targetDays' | 'targetCountPerDay' | 'reminderEnabled' | 'reminderTime'
  >;
  /** The words around it. */
  rest: string;
  /** A time is named that a habit can't have, such as a day of its own. */
  isOpen?: boolean;
}

/** How often and when something is to be done: "run 3 times a week", "每天喝水", "floss daily at 9pm". */
export function rhythmIn(text: string, language: ChatLanguage): Rhythm {
  const { all, before, after, week, weekFirst } = COUNTED.exec(text)?.groups ?? {};
  const said = before ?? after ?? '';
  const count = NUMBERS.get(said.toLowerCase()) ?? Number(said);
  const counted: Rhythm['habit'] =
    (week ?? weekFirst)
      ? { frequency: 'weekly', targetDays: Math.min(count, 7) }
      : { frequency: 'daily', targetCountPerDay: count };
  const around = text
    .replace(all ?? '', ' ')
    .replace(START, ' ')
    .replace(/^[\s,，、]+|[\s,，、]+$|(\s)\s+/g, '$1');
  const time = readTime(around, language, 0, 'UTC');
  const rule = time?.repeat?.rule;
  const isTimed = !!time && time.names !== 'day';
  const isOpen =
    !!time &&
    ((isTimed && time.isOpen) || (rule ? !/^FREQ=(?:DAILY|WEEKLY)$/.test(rule) : time.names !== 'clock'));
  // Nothing would be left of "daily", and "in bed before 11" is no time for a reminder.
  if (isOpen || !time?.rest || (isTimed && DEADLINE.test(text)))
    return { habit: all ? counted : {}, rest: around, isOpen };
  return {
    habit: {
      ...(rule && (rule === 'FREQ=DAILY' ? { frequency: 'daily' } : { frequency: 'weekly', targetDays: 1 })),
      ...(all && counted),
      ...(isTimed && { reminderEnabled: true, reminderTime: formatMinutes((time.at / 60_000) % (24 * 60)) }),
    },
    rest: time.rest,
  };
}

/** Every habit begins when somebody speaks of it. */
const START =
  /(?<!\p{L})(?:from|starting|ab|von|à partir d[e']|a partir de|desde|da|từ) ?(?:now|today|tomorrow|jetzt|heute|morgen|maintenant|aujourd'hui|demain|ahora|hoy|mañana|adesso|oggi|domani|giờ|hôm nay|mai)(?: on| an)?(?!\p{L})|[从從由](?:今[天日]|[明聽]日|明天|[现現]在)(?:[开開]始|起)?|[今明]日から|(?:오늘|내일)부터/iu;

const DEADLINE = /(?<!\p{L})(?:before|by|vor|avant|antes|prima|trước)(?!\p{L})|[之以]?前|まで|까지|전에/iu;

/** "Three times a week" */
const COUNT = `[1-9]\\d{0,2}|${[...NUMBERS.keys()].filter((word) => NUMBERS.get(word) !== 1).join('|')}`;
const TIMES = '(?<=twice)|times?|x|×|-?mal|fois|veces|vez|volt[ae]|lần';
const PER = 'a|an|per|pro|die|in der|am|par|por|a la|al|alla|mỗi|một|/';
const WEEK = 'week|woche|semaine|semana|settimana|tuần';
const DAY = 'day|tag|jour|día|dia|giorno|ngày';
const COUNTED = new RegExp(
  String.raw`(?<all>(?<before>(?<![\p{L}\d])(?:${COUNT}))\s*(?:${TIMES})\s*(?:${PER})\s*(?:(?<week>${WEEK})|(?:${DAY}))(?!\p{L})` +
    String.raw`|(?:(?<weekFirst>週に?|每周|每週|一周|一週|주에?\s*|일주일에\s*)|(?:1日に?|一日に?|每天|每日|一天|하루에?\s*))(?<after>${COUNT})\s*(?:回|次|번))`,
  'iu',
);
