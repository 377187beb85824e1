import { CHECKIN_STYLES, type CheckinConfig, MOST_CHECKIN_HOURS } from '../../../../src/domain/home/ritual';
import { ascending } from '../../home/ritualSettings';
import type { ChatLanguage } from './languageOf';
import { plainWords } from './plainWords';
import { dailyTimesIn } from './readTime';
import { partsOfPhrase } from './withoutAccents';
import { anyOf, asWord, wordsFor } from './words';

export type GreetingWish = Partial<CheckinConfig>;

/**
 * What people want of the assistant's greetings: when it is to greet them, how often, in which tone, or no more. Empty
 * when it is a time that greetings can't have.
 */
export function hearGreetingCommand(text: string, language: ChatLanguage): GreetingWish | null {
  const plain = text.replaceAll('’', "'").toLowerCase();
  if (NO_GREETINGS.test(plainWords(plain))) return { enabled: false };
  if (!GREETING.test(plain) && !TONE_WISH.test(plain)) return null;
  const times = dailyTimesIn(plain.replace(GOOD_MORNING, ' '), language);
  // "Not at 8 but at 9" is no end of them.
  if (partsOfPhrase(STOP, plain)) return times.isTold ? {} : null;
  const style = TONES.find(([, words]) => words.test(plain))?.[0];
  if (!times.isTold) return style ? { style, enabled: true } : null;
  const { unit = 'day', interval = 1 } = times.repeat ?? {};
  // Greetings have no days of their own, nor several in an hour.
  const isPossible = unit === 'day' || (unit === 'week' && interval === 1);
  if (times.isOpen || (times.often?.count ?? 1) > 1 || times.weekdays.length || !isPossible) return {};
  const hours = ascending(times.hours.map(({ minutes: [time = 0] }) => Math.floor(time / 60)));
  const frequency = unit === 'week' ? 'weekly' : interval === 1 ? 'daily' : 'every_x_days';
  return {
    enabled: true,
    ...(times.repeat && { frequency, ...(interval > 1 && { frequencyDays: interval }) }),
    ...(hours.length > 0 && { hours: hours.slice(0, MOST_CHECKIN_HOURS) }),
    ...(style && { style }),
  };
}

const GREETING = anyOf('greetMe');

/** The whole of what is said, as a letter may have its tone too. */
const TONE_WISH = new RegExp(
  `^(?:(?:please|bitte) )?(?:${wordsFor('toneWish')})(?: please| bitte)?[.!?。！？]*$`,
  'iu',
);
const TONES = CHECKIN_STYLES.map((style) => [style, anyOf(`${style}Tone`)] as const);

/** All of it wants no more greetings: "no more emails from the bank" and "my neighbour stopped greeting me" don't. */
const NO_GREETINGS = new RegExp(
  `^(?:${wordsFor('noGreetings')})(?: (?:any ?more|again|please|ever|bitte|por favor|per favore))*[\\s.!。！]*$`,
  'iu',
);

const STOP = asWord('stop');

/** What is to be said, or not: this morning is no time. */
const GOOD_MORNING = /good (?:morning|night|evening)|gute\p{L}? (?:morgen|nacht|abend)/iu;
