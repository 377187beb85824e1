import { doseTimesIn, SLOTS } from './doseTimesIn';
import type { ChatLanguage } from './languageOf';
import { inPlainKind } from './medicineKind';
import { AMOUNTS, HOW, hearMedicine } from './medicineWords';
import { GAP, timeRuns } from './readTime';
import { AND_THESE } from './taskWords';
import { asWord } from './words';

interface Stretch {
  start: number;
  end: number;
}

/**
 * "I take ritalin 10 mg at 8 and at 1 and melatonin 2 mg at 10": a sentence for each medicine of these names, with what is said
 * of them all. None where it isn't clear what belongs to which.
 */
export const eachMedicine = (text: string, names: string[], language: ChatLanguage): string[] =>
  partsOf(text, names, language).map(({ told }) => told);

/** Each with its `own` words, and with those that are said of all. */
function partsOf(text: string, names: string[], language: ChatLanguage): { own: string; told: string }[] {
  const named: Stretch[] = [];
  for (const name of names) {
    const start = text.indexOf(name, named.at(-1)?.end);
    if (start >= 0) named.push({ start, end: start + name.length });
  }
  const [first, last] = [named[0], named.at(-1)];
  if (!first || !last || first === last) return [];
  // "At 7 and 5 mg" names one hour.
  const plain = text.replace(AMOUNTS, (amount) => GAP.repeat(amount.length));
  // "(Concerta) at 7:30 and at night (melatonin)" are a time of each.
  const runs = timeRuns(plain, language).flatMap(({ kind, start, words }) => {
    const { length } = words.replace(/[\s.]+$/, '');
    const pauses = placesOf([PAUSES], words.slice(0, length));
    return [...pauses, { start: length, end: length }].map((pause, at) => ({
      kind,
      start: start + (pauses[at - 1]?.end ?? 0),
      end: start + pause.start,
    }));
  });
  const slots = placesOf(SLOTS, plain);
  // "On Mondays I take …" is said of all of them, where each has its hour behind it.
  const isOfAll = ({ kind, start, end }: (typeof runs)[number]) =>
    kind === 'often' &&
    end <= first.start &&
    // "Every day at 7" has the hour of the first alone.
    !doseTimesIn(plain.slice(start, end), language).clocks.length &&
    [...runs, ...slots].some((one) => one.start > first.end && one.end < last.start);
  const times = [...runs.filter((run) => !isOfAll(run)), ...slots];
  // "At 8 and at 1 ritalin, at 10 melatonin"
  const isTimeFirst =
    times.some(({ end }) => end <= first.start) && times.every(({ end }) => end <= last.start);
  const pauses = named.slice(1).flatMap((next, at) => {
    const from = named[at]?.end ?? 0;
    const between = [...text.slice(from, next.start).matchAll(PAUSES)];
    const pause = isTimeFirst ? between[0] : between.at(-1);
    return pause ? { start: from + pause.index, end: from + pause.index + pause[0].length } : [];
  });
  if (pauses.length < named.length - 1) return [];
  const parts = named.map((_, at) => ({
    start: pauses[at - 1]?.end ?? 0,
    end: pauses[at]?.start ?? text.length,
  }));
  const timed = parts.filter((part) => times.some((time) => isIn(part, time)));
  // "Ritalin and melatonin each morning at 8" have one time, which is that of neither alone.
  const isShared = timed.length === 1;
  const owned = [...named, ...placesOf([AMOUNTS], text), ...(isShared ? [] : times)];
  const inPart = (part?: Stretch) => owned.filter((one) => part && isIn(part, one));
  const lead = text.slice(0, Math.min(...inPart(parts[0]).map(({ start }) => start)));
  const tail = text.slice(Math.max(...inPart(parts.at(-1)).map(({ end }) => end))).replace(HOW, '');
  return parts.map(({ start, end }, at) => {
    const own = text.slice(start, end);
    const part = at ? joined(lead, own.replace(THEN, '')) : own;
    return { own, told: end < text.length ? joined(part, tail) : part };
  });
}

/**
 * "Medikinet 20 mg at 7 and 10 mg at noon": a sentence for each amount, with its medicine. None unless a medicine has several,
 * and each has its own times.
 */
export function eachDose(written: string, names: string[], language: ChatLanguage) {
  const amounts = [...written.matchAll(AMOUNTS)].map(([amount]) => amount);
  let [name = ''] = names;
  if (!name || amounts.length <= names.length) return [];
  const { count, text } = withoutCount(written, language);
  const doses = partsOf(text, amounts, language).map(({ own, told }, at) => {
    const there = names.filter((other) => told.includes(other));
    // Of "elvanse 50 at 7, metformin 2 at 8 and 1 at 6" the last is no elvanse.
    name = names.filter((other) => own.includes(other)).at(-1) ?? name;
    const others = there.filter((other) => other !== name);
    const plain = others.reduce((rest, other) => rest.replace(other, ''), told).replace(ONE_MORE, ' , ');
    const dose = there.includes(name) ? plain : `${name} ${plain}`;
    return { name, text: at ? inPlainKind(dose) : dose };
  });
  const times = doses.map((dose) => {
    const { words, clocks } = hearMedicine(dose.text, language, dose.name);
    const then = clocks[0] ? clocks.map(({ likely }) => likely) : words.times;
    return then ? `${dose.name} ${then}` : '';
  });
  const areAll = !count || count === times.length;
  return areAll && times.every((one, at) => one && times.indexOf(one) === at) ? doses : [];
}

/** "Twice a day, (2 in the morning and 1 at night)" says of no single dose when it is, but how many there are. */
function withoutCount(text: string, language: ChatLanguage): { count: number; text: string } {
  const plain = text.replace(AMOUNTS, (amount) => GAP.repeat(amount.length));
  const counts = timeRuns(plain, language).filter(({ words }) => {
    const { isCounted, areUsual } = doseTimesIn(words, language);
    return isCounted && areUsual;
  });
  const [{ start, words } = { start: 0, words: '' }, other] = counts;
  if (!words || other) return { count: 0, text };
  const { length } = doseTimesIn(words, language).times;
  return { count: length, text: text.slice(0, start) + text.slice(start + words.length) };
}

/** "(And at noon) once more (10 mg)", "(and) another (10 at 1)" */
export const ONE_MORE = new RegExp(
  `${asWord('again').source}|(?<!\\p{L})(?:another|noch(?:mals?)?|otr[oa]s?|encore|altr[ie]|ancora|thêm)(?!\\p{L})|もう|さらに|再[来來吃服]?(?=\\d|$)|또`,
  'iu',
);

const placesOf = (words: RegExp[], text: string): Stretch[] =>
  words.flatMap((one) =>
    [...text.matchAll(one)].map(({ index, 0: found }) => ({ start: index, end: index + found.length })),
  );

/** "Took my" and "my iron" share a word. */
function joined(one: string, other: string): string {
  let shared = Math.min(one.length, other.length);
  while (!one.endsWith(other.slice(0, shared))) shared--;
  return one + other.slice(shared);
}

const isIn = (whole: Stretch, part: Stretch): boolean => part.start >= whole.start && part.end <= whole.end;

/** "(20 mg at 8 and) then (another 5 mg at 1)" */
const THEN =
  /^\s*(?:(?:then|later|after that|dann|danach|später|luego|después|más tarde|puis|ensuite|poi|dopo|più tardi|sau đó|rồi)(?!\p{L})[\s,]*(?:also(?!\p{L})\s*)?|それから|そのあと|その後|그리고(?: 나서)?|그다음에?|[然之][后後]再?)/iu;

export const PAUSES = new RegExp(
  `${AND_THESE.source}|\\s*[\\n&+]\\s*|\\s+(?=(?:then|dann|luego|después|puis|ensuite|poi|dopo|rồi|sau đó)(?!\\p{L})|그리고|그다음)|(?:\\.\\s|。)\\s*`,
  'giu',
);
