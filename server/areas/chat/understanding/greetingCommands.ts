import type { CheckinConfig } from '../../../../src/domain/home/ritual';
import { ascending } from '../../home/ritualSettings';
import { GOOD_MORNING, GREETING, STOP, TONE_WISH, TONES } from './greetingWords';
import type { ChatLanguage } from './languageOf';
import { type DailyTimes, dailyTimesIn } from './readTime';
import { partsOfPhrase } from './withoutAccents';

export type GreetingWish = Partial<
  Pick<CheckinConfig, 'enabled' | 'hours' | 'style' | 'frequency' | 'frequencyDays'>
>;

/**
 * What people want of the assistant's greetings: when it is to greet them, how often, in which tone, or no more. Empty
 * when it is a time that greetings can't have.
 */
export function hearGreetingCommand(text: string, language: ChatLanguage): GreetingWish | null {
  const plain = text.replaceAll('’', "'").toLowerCase();
  if (!GREETING.test(plain) && !TONE_WISH.test(plain)) return null;
  const times = dailyTimesIn(plain.replace(GOOD_MORNING, ' '), language);
  // "Not at 8 but at 9" is no end of them.
  if (partsOfPhrase(STOP, plain)) return times ? {} : { enabled: false };
  const [style] = TONES.find(([, words]) => words.test(plain)) ?? [];
  if (!times) return style ? { style, enabled: true } : null;
  const rhythm = rhythmOf(times);
  return rhythm ? { ...rhythm, ...(style && { style }), enabled: true } : {};
}

/** How often and when; null for what greetings can't do, such as certain days of the week. */
function rhythmOf({ hours: said, weekdays, repeat, isOpen }: DailyTimes): GreetingWish | null {
  const { unit = 'day', interval = 1 } = repeat ?? {};
  const frequency = interval === 1 ? OFTEN[unit] : unit === 'day' ? 'every_x_days' : undefined;
  if (!frequency || isOpen || weekdays.length) return null;
  const hours = ascending(said.map(({ minutes: [time = 0] }) => Math.floor(time / 60)));
  return {
    ...(repeat && { frequency, ...(interval > 1 && { frequencyDays: interval }) }),
    ...(hours.length > 0 && { hours: hours.slice(0, MOST) }),
  };
}

const OFTEN: Record<string, CheckinConfig['frequency']> = { day: 'daily', week: 'weekly' };
const MOST = 6;
