import type { ChatLanguage } from './languageOf';
import { readTime } from './readTime';
import { lengthsIn } from './time/composeTime';

export interface SpokenShift {
  /** Less than nothing is earlier; null when the words leave the direction open. */
  ms: number | null;
  /** The words for the task. */
  what: string;
  /** Nothing but the time, which may answer something else. */
  isBare: boolean;
}

const DAY_MS = 86_400_000;
/** Stands for the length of time. */
const GAP = '\ufffc';

/** "Push the dentist by an hour", "30 minutes earlier": so much more or less than the time that a task has. */
export function hearShift(plain: string, language: ChatLanguage): SpokenShift | null {
  const [found, ...others] = lengthsIn(plain, language);
  if (!found?.length || others.length) return null;
  // "To saturday, 11h"
  if (found.sign === 'c' && readTime(plain, language, 0, 'UTC')?.names === 'both') return null;
  const { months, days, minutes } = found.length;
  // A month has no length of its own.
  const ms = months ? null : days * DAY_MS + minutes * 60_000;
  const text = plain.slice(0, found.start) + GAP + plain.slice(found.end);
  const east = EAST.map((phrase) => phrase.exec(text)?.groups).find((groups) => groups);
  if (east) {
    const matter = `${east.what ?? ''}${east.more ?? ''}`.trim();
    return { ms: ms && ms * (east.earlier ? -1 : 1), what: matter, isBare: !matter };
  }
  if (!AMOUNT.test(text)) return null;
  const around = text.replace(AMOUNT, ' ').replace(/\s+/g, ' ').trim();
  const what = around.replace(VERB, '').replace(DIRECTION, '').trim();
  const direction = EARLIER.test(around) ? -1 : LATER.test(around) ? 1 : null;
  // Without a verb somebody may be telling a story: "an hour later I was tired".
  const hasVerb = VERB.test(around);
  const isMeant = hasVerb ? direction !== null || MOVE.test(around) : direction !== null && !what;
  return isMeant ? { ms: direction && ms && direction * ms, what, isBare: !hasVerb } : null;
}

/** After "in" or "every" it is no shift, and "the 30 minute call" only tells which call. */
const AMOUNT =
  /(?<!(?<!\p{L})(?:in|within|every|for|dans|en|tra|fra|trong|für|pendant|durante|the|my|sang|đến|tới) )(?:(?<!\p{L})(?:by|um|de|d'|di|por) ?)?\ufffc(?!\p{L})/iu;

const VERB =
  /^(?:push|move|make|shift|bring|pull|postpone|delay|snooze|put(?: off)?|reschedule|(?:ver)?schiebe?|verlege?|mache?|ziehe?|lege?|setze?|décale|repousse|avance|mets|déplace|reporte|retarde|(?:retr[aá]sa|adel[aá]nta|mu[eé]ve|posp[oó]n|apl[aá]za|atr[aá]sa|ponl?|p[aá]sa)(?:l[oa]s?)?|(?:spòsta|sposta|posticipa|anticipa|rimanda|ritarda|metti|fai)(?:l[oaie])?|dời|lùi|hoãn|đẩy|chuyển)(?!\p{L})(?:-l[ea]s?)?\s*/iu;
/** These say that something moves, but not where. */
const MOVE = /^(?:move|shift|reschedule|déplace|mu[eé]ve|sp[oò]sta|chuyển)/iu;

const EARLIER =
  /(?<!\p{L})(?:earlier|sooner|(?:bring|pull)(?!\p{L}).*(?:forward|up)|früher|eher|nach vorne|ziehe?(?!\p{L}).*vor|plus tôt|avance|antes|más temprano|adel[aá]nta\p{L}*|prima|anticipa\p{L}*|sớm hơn|sớm)(?!\p{L})/iu;
const LATER =
  /(?<!\p{L})(?:later|push(?!.* forward)|postpone|delay|snooze|put(?!\p{L}).*(?:off|back)|später|nach hinten|(?:ver)?schiebe?|plus tard|décale|repousse|reporte|retarde|más tarde|después|retr[aá]sa\p{L}*|atr[aá]sa\p{L}*|posp[oó]n\p{L}*|apl[aá]za\p{L}*|dopo|più tardi|posticipa\p{L}*|rimanda\p{L}*|ritarda\p{L}*|trễ hơn|muộn hơn|dời|lùi|hoãn|đẩy)(?!\p{L})/iu;
const DIRECTION =
  /(?:^|\s+)(?:earlier|sooner|later|forward|back|off|up|früher|eher|später|vor|nach (?:vorne|hinten)|plus t(?:ôt|ard)|antes|después|más t(?:emprano|arde)|prima|dopo|più tardi|sớm hơn|trễ hơn|muộn hơn|sớm|lại)$/iu;

const EAST = [
  /^(?:(?<what>.+?)(?:を|は|の))?\ufffc(?:だけ|ほど)?(?:(?<earlier>早め|早く|前倒し|繰り上げ|前に(?=[しず動変移]))|遅らせ|遅く|後ろ|(?:あと|後)に(?=[しず動変移])|延期|延ばし|ずらし|繰り下げ).{0,8}$/,
  /^(?:把|将|將)?(?<what>.*?)(?:(?<earlier>提前|提早|早)|推迟|推遲|延后|延後|延期|往后推|往後推|晚(?!上))(?<more>.*?)\ufffc(?:吧|一下)?$/,
  /^(?:(?<what>.+?)(?:을|를|은|는)?\s+)?\ufffc(?:만|정도)?\s*(?:(?<earlier>앞당|일찍|당겨|빨리)|미뤄|미루|늦|뒤로|연기).{0,10}$/,
];
