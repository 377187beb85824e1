import { byMedTime } from '../../../../src/domain/health/doseTimes';
import type { MedicationPlanInput } from '../../../../src/domain/health/medication';
import { amountIn } from './amountIn';
import { exactDoses } from './exactDoses';
import type { ChatLanguage } from './languageOf';
import { isLikely } from './likely';
import { withKind } from './medicineKind';
import { clausesOf, medicinesIn } from './medicinesIn';
import { type HeardMedicine, hearMedicine, type MedicineWords, NO_UNIT } from './medicineWords';
import { isRemedy } from './ofPlans';
import { hasOwnWords } from './ownWords';
import { isReminder } from './taskCommands';

export type PlanTold = MedicineWords & { name: string; times: string[] };

/**
 * The medicines that a message tells, each with its own amount, times and days: "Ritalin 10 mg at 8 and 5 mg at 1, and melatonin
 * at 10 pm" are three plans. Null where it tells none, or more of them than a plan holds.
 */
export function plansTold(written: string, language: ChatLanguage): PlanTold[] | null {
  const names = medicinesIn(written, language);
  const heard = partsOf(exactDoses(written, names), names, language);
  // "(Ritalin at 8) and call mum"
  const isThing = ({ name, words, text }: Heard) =>
    name !== heard[0]?.name && !words.dosage && !isRemedy(name) && isLikely(text, language, /^task/);
  const isClear = (one: Heard) =>
    !one.isUnclear && !!one.name && amountIn(one.left) === null && !isThing(one);
  if (!heard.every(isClear)) return null;
  const plans: Partial<PlanTold>[] = [];
  for (const [at, { name, words }] of heard.entries()) {
    const { times = [], daysOfWeek, frequency } = whenOf(heard, at);
    const dosage = words.dosage?.replace(NO_UNIT, '');
    // "Metformin 500 in the morning, and metformin in the evening"
    const same = plans.find((one) => one.name === name && (!dosage || one.dosage === dosage));
    if (same) same.times = [...(same.times ?? []), ...times].sort(byMedTime);
    else plans.push({ ...words, name, dosage, times, daysOfWeek, frequency });
  }
  const areWhole = (all: Partial<PlanTold>[]): all is PlanTold[] => all.length > 0 && all.every(isWhole);
  return areWhole(plans) && placed(written, plans) ? plans : null;
}

interface Heard extends HeardMedicine {
  name: string;
  text: string;
  /** "In the morning ritalin" */
  isTimeFirst: boolean;
}

/** What is said of each medicine, and of each amount of it. */
function partsOf(text: string, names: string[], language: ChatLanguage): Heard[] {
  const hear = (part: string, name?: string) => hearMedicine(part, language, name).words;
  const parts: { name: string; text: string; start: number }[] = [];
  for (const { start, end } of clausesOf(text)) {
    const clause = text.slice(start, end);
    const last = parts.at(-1);
    const own = names.find((one) => clause.includes(one));
    const { dosage, times } = hear(clause, own);
    if (!own && !dosage && !times && (!last || isReminder(clause))) continue;
    const isMore = !!own || (!!dosage && !!last && !!hear(last.text, last.name).dosage);
    if (last && !(last.name && isMore))
      Object.assign(last, { name: last.name || own || '', text: text.slice(last.start, end) });
    else parts.push({ name: own ?? last?.name ?? '', text: clause, start });
  }
  return parts.map(({ name, text }) => ({
    ...hearMedicine(text, language, name),
    name: name && withKind(name, text),
    text,
    isTimeFirst: !!hear(text.slice(0, text.indexOf(name))).times,
  }));
}

/** "In the morning ritalin and zoloft", "ritalin and zoloft in the morning": several may have one time. */
function whenOf(heard: Heard[], at: number): MedicineWords {
  const isTimed = ({ words }: Heard) => !!words.times;
  const [own, before, next] = [
    heard[at],
    heard.slice(0, at).filter(isTimed).at(-1),
    heard.slice(at).find(isTimed),
  ];
  if (own === next || own?.words.frequency) return own?.words ?? {};
  // "Ritalin in the morning, zoloft with my tea" has a time that nobody here knows.
  if (hasOwnWords(`${own?.left}`)) return {};
  if (before?.isTimeFirst) return before.words;
  return next && !next.isTimeFirst && next.name !== own?.name ? next.words : {};
}

/** "Every other day" is weekly, but on no days that are known. */
const isWhole = ({ name, times, frequency, daysOfWeek }: Partial<PlanTold>): boolean =>
  !!name && !!times?.length && (frequency !== 'weekly' || !!daysOfWeek);

/** Whether each number that was said is in a plan: what isn't, nobody here has understood. */
export function placed(
  text: string,
  plans: Pick<MedicationPlanInput, 'name' | 'dosage' | 'note' | 'times'>[],
): boolean {
  const told = plans.flatMap(({ name, dosage, note, times }) => {
    // "Half 2" is 13:30.
    const hours = times.flatMap((time) => {
      const [hour = Number.NaN, minutes = 0] = time.match(/\d+/g)?.map(Number) ?? [];
      return [hour, minutes, ...(minutes === 30 ? [hour + 1] : [])];
    });
    const others = `${name} ${dosage} ${note}`.match(/\d+/g)?.map(Number) ?? [];
    return [...others, ...hours.flatMap((hour) => [hour, hour % 12, (hour % 12) + 12])];
  });
  return (text.match(/\d+/g) ?? []).every((number) => told.includes(Number(number)));
}
