import { formatMinutes } from '../../../../src/domain/time/wallTime';
import { asPattern } from '../../../core/asPattern';
import type { NewHabitInput } from '../../habits/habitInput';
import type { ChatLanguage } from './languageOf';
import { put } from './put';
import { closeGaps, dailyTimesIn, GAP } from './readTime';
import { asWord, EAST, LATIN, wordsFor } from './words';

type Rhythm = { habit: Partial<NewHabitInput>; rest: string; isOpen?: boolean };

/** Stands for an occasion. */
const SIGN = '\ue110';

/** How often and when something is to be done, and the words around it: "run 3 times a week", "每天喝水", "floss daily at 9pm". */
export function rhythmIn(text: string, language: ChatLanguage): Rhythm {
  const around = text.replace(START, ' ').replace(/^[\s,，、]+|[\s,，、]+$|(\s)\s+/g, '$1');
  const [occasion] = OCCASION.exec(around) ?? [];
  if (occasion) {
    // "Every day after lunch" has no hour, and what it hangs on stays in its name.
    const { rest, ...others } = rhythmIn(around.replace(occasion, SIGN), language);
    return { ...others, rest: rest.replace(SIGN, () => occasion) };
  }
  const { hours, weekdays, repeat, often, ...times } = dailyTimesIn(around, language);
  const [hour, ...others] = hours;
  const { unit = often?.unit ?? (PER_WEEK.test(text) ? 'week' : undefined), interval = 1 } = repeat ?? {};
  // A time is named that a habit can't have, such as a day of its own.
  const isOther = others.length > 0 || !/^1(?:day|week)$/.test(`${interval}${unit ?? 'day'}`);
  const isOpen = isOther || (times.isOpen && !DEADLINE.test(text));
  const rest = closeGaps(times.rest);
  // Nothing would be left of "daily", and "in bed before 11" is no time for a reminder.
  if (!rest || isOpen || times.isOpen || (hour && DEADLINE.test(text)))
    return { habit: {}, rest: around, isOpen: isOpen || !rest };
  const reminderTime = hour && formatMinutes((hour.minutes[0] ?? 0) % (24 * 60));
  // "Every evening except sunday"
  const place = hour && hour.part.sign !== 'P' ? hour.part : { start: 0, end: 0 };
  return {
    habit: {
      ...(unit === 'day' && { frequency: 'daily', targetCountPerDay: often?.count }),
      ...(unit === 'week' && { frequency: 'weekly', targetDays: Math.min(often?.count ?? 1, 7) }),
      ...(weekdays.length > 0 && { frequency: 'weekly', targetDays: weekdays.length }),
      ...(reminderTime && { reminderEnabled: true, reminderTime }),
    },
    // A habit has no days of its own, so they stay in its name.
    rest: weekdays.length ? closeGaps(put(GAP, place, around)) : rest,
  };
}

/** A name with those words that stand right beside it: "read one book" and "a month". */
export function withBeside(named: string, text: string, words: (string | undefined)[]): string {
  const [start, end] = [text.indexOf(named), text.indexOf(named) + named.length];
  // "(My clothes for the) next day": a name doesn't end amid them.
  const isCut = (at: number, { length }: string) => start < at && at < end && end < at + length;
  const within = words.find((one) => one && isCut(text.indexOf(one), one));
  const name = within ? text.slice(start, text.indexOf(within)).trimEnd() : named;
  const others = words.flatMap((one) => (one ? asPattern(one.trim()) : [])).join('|') || '(?!)';
  const whole = `(?:(?:${others})${BESIDE})*${asPattern(name)}(?:${BESIDE}(?:${others}))*`;
  return new RegExp(whole, 'iu').exec(text)?.[0] ?? name;
}

/** These may stand between a thing and its time. */
const BESIDE = String.raw`(?:[\s,，、は之以前后後]|(?<!\p{L})(?:for|on|in|at|by|before|am|um|vor|bis|pendant|avant|à|les?|durante|antes|de|a|los|entro|prima|per|trước|lúc|trong)(?!\p{L}))*`;

/** "A new dish a week" */
const PER_WEEK = asWord('perWeek');

/** Every habit begins when somebody speaks of it, or soon after. */
const START = asWord('startsFrom');

/** Until when a thing is to be done, or before what. */
export const DEADLINE = asWord('deadline');

/** "(Pack my bag) for tomorrow" is of no day, where it is done each evening. */
const FOR_TOMORROW =
  '(?<!\\p{L})(?:for (?:tomorrow|(?:the )?next (?:day|morning))|für (?:morgen|den nächsten tag)|pour (?:demain|le lendemain)|para (?:mañana|el día siguiente)|per (?:domani|il giorno dopo)|cho (?:ngày mai|hôm sau))(?!\\p{L})|(?:明日|翌日)の|내일 (?=\\p{L})|(?:明天|第二天)[的嘅]|聽日嘅';

/** What a habit hangs on, which is part of it: "read before bed", 「下班後拉筋」. */
export const OCCASION = new RegExp(
  `${FOR_TOMORROW}|(?<!\\p{L})(?:${wordsFor('occasion', LATIN)}) [\\p{L}'’-]+(?: \\p{L}+(?=\\s*(?:$|[,.;!?])))?|${wordsFor('occasion', EAST)}`,
  'iu',
);

/** "I want to get into the habit of (reading)", "will mir angewöhnen (zu lesen)" */
export const INTO_HABIT = new RegExp(
  `^(?:[^,.;!?]{0,40}?[\\s,])?(?:${[
    'get(?:ting)? (?:back )?in(?:to)? the habit of',
    'mir (?:(?:endlich|gerne?|mal|wieder) )*angewöhnen,?',
    '(?:coger|tomar|adquirir|agarrar|crear) (?:el h[aá]bito|la costumbre) de|acostumbrarme a',
    "prendre l['’]habitude d(?:e |['’])|m['’]habituer à",
    "prendere l['’]abitudine di|abituarmi a",
    '(?:tập|tạo|rèn)(?: cho mình)? thói quen',
  ].join('|')})\\s*(?=\\S)`,
  'iu',
);
