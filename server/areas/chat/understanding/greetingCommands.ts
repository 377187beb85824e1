import { CHECKIN_STYLES, type CheckinConfig, MOST_CHECKIN_HOURS } from '../../../../src/domain/home/ritual';
import { ascending } from '../../home/ritualSettings';
import type { ChatLanguage } from './languageOf';
import { plainWords } from './plainWords';
import { dailyTimesIn } from './readTime';
import { partsOfPhrase } from './withoutAccents';
import { anyOf, asWord, LATIN, wordsFor } from './words';

/** The greetings by their own name: "other times for the greetings". */
const OF_GREETINGS =
  '(?<!\\p{L})(?:(?:times?|hours?|tone) (?:for|of) (?:your |the |my )?greetings|check-?in times?|when you (?:greet|check in)(?: (?:with|on) me)?$|(?:zeiten|uhrzeit|ton) (?:für|bei|der) (?:deine[nr]? |die |den )?(?:begrüßung|grüße)\\p{L}*|(?:heures?|ton|horaires?)(?: plus)?(?: \\p{L}+)? (?:pour|de|des) (?:tes |les )?salutations|(?:horas?|horarios?|tono)(?: \\p{L}+){0,2} (?:para|de) (?:tus |los )?saludos|(?:orari?|ore|tono)(?: \\p{L}+){0,2} (?:per|dei) (?:i )?(?:tuoi )?saluti|giờ (?:chào|hỏi thăm))(?!\\p{L})';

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
  if (!times.isTold) return style ? { style, enabled: true } : OTHER_TIMES.test(plain) ? {} : null;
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

/** Whether somebody wants another tone, and doesn't say which: "a different tone, please". */
export const wantsOtherTone = (text: string): boolean =>
  OTHER_TONE.test(plainWords(text)) && !TONES.some(([, words]) => words.test(text));

const OTHER_TONE = new RegExp(
  `^(?:[^,;.]{0,30}(?<!\\p{L}))?(?:(?:an?other|a different|a new) tone|eine?n? anderen? ton(?:fall)?|un autre ton|otro tono|un altro tono|giọng (?:điệu )?khác)(?:(?!\\p{L})[^,;.]{0,40}(?:${wordsFor('greetMe', LATIN)}|${OF_GREETINGS}))?$|^(?:別の|違う)(?:口調|話し方)(?:で|に|が)?\\p{L}{0,8}$|^(?:다른|말투를?) ?(?:말투로?|바꿔)\\S*(?: \\S{1,4}){0,2}$|^(?:我?(?:想|要|想要))?(?:[换換]|改)(?:一?[个個种種])?(?:[别別]的|其他|另一种)?(?:语气|語氣)$`,
  'iu',
);

const GREETING = new RegExp(`${anyOf('greetMe').source}|${OF_GREETINGS}`, 'iu');

/** "I'd like other times for your greetings" */
const OTHER_TIMES =
  /(?<!\p{L})(?:(?:other|different|new|change (?:the|your)) (?:\p{L}+ )?(?:times?|hours)|andere (?:uhr)?zeiten|(?:autres|changer (?:les|l['’])) ?(?:heures|horaires)|otr[oa]s (?:horas|horarios)|altri orari|giờ khác)(?!\p{L})|時間を?(?:変|別)|별도 ?시간|시간을? ?바꾸|(?:[换換改]|[别別]的).*[时時][间間]|[时時][间間].*[换換改]/iu;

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
