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
  const rhythm = times && rhythmOf(times);
  if (rhythm && Object.keys(rhythm).length === 0) return {};
  const style = TONES.find(([, words]) => words.test(plain))?.[0];
  return rhythm || style ? { ...rhythm, ...(style && { style }), enabled: true } : null;
}

/** How often and when; nothing of it for what greetings can't do, such as certain days of the week. */
function rhythmOf({ hours: said, weekdays, repeat, often, isOpen }: DailyTimes): GreetingWish {
  const { unit, interval = 1 } = repeat ?? {};
  const isPossible = !unit || unit === 'day' || (unit === 'week' && interval === 1);
  if (isOpen || (often?.count ?? 1) > 1 || weekdays.length > 0 || !isPossible) return {};
  const hours = ascending(said.map(({ minutes: [time = 0] }) => Math.floor(time / 60)));
  const frequency = unit === 'week' ? 'weekly' : interval === 1 ? 'daily' : 'every_x_days';
  return {
    ...(unit && { frequency, ...(interval > 1 && { frequencyDays: interval }) }),
    ...(hours.length > 0 && { hours: hours.slice(0, MOST) }),
  };
}

const MOST = 6;
