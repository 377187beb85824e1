import {
  byMedTime,
  isExactTime,
  medTimeLabel,
  medTimeSortKey,
} from '../../../../../src/domain/health/doseTimes';
import type { MedicationPlanInput } from '../../../../../src/domain/health/medication';
import { timesSince } from '../../../../../src/domain/health/planForm';
import type { Service } from '../../../../core/area';
import { wallText } from '../../../../core/wallClock';
import { cutOutPill } from '../../../health/pillCutout';
import { planRecords } from '../../../health/planRecords';
import { fileOf } from '../../../storage';
import { HEALTH_TEXTS } from '../../answers/healthTexts';
import { say } from '../../answers/say';
import type { Answer, Said, ToolUse } from '../../assistantTypes';
import { amountIn } from '../../understanding/amountIn';
import { UNKNOWN, VAGUE } from '../../understanding/doseWords';
import type { ChatLanguage } from '../../understanding/languageOf';
import {
  type HeardMedicine,
  hearMedicine,
  isPointing,
  type MedicineWords,
} from '../../understanding/medicineWords';
import { plainWords } from '../../understanding/plainWords';
import { hasReserve, isAsked } from '../../understanding/reserves';
import { titleOf } from '../../understanding/titleOf';
import { onlyTopicOf } from '../../understanding/topicOf';
import { yesOrNo } from '../../understanding/yesOrNo';

/** What is known so far; it stands on the assistant's answers. */
interface Draft extends MedicineWords {
  /** Of its front, its back and the pill itself; empty where one was skipped. */
  photos: string[];
  /** What was asked last, where that was a single thing. */
  asked?: 'name' | 'dosage' | 'note' | 'times' | 'days';
  /** Once it stands in the plan. */
  planId?: number;
  isChanged?: boolean;
}

/**
 * Adds a medicine once it knows its name, its dose and its times. It can't read the photos, and never guesses: somebody
 * might follow an invented plan.
 */
export function medicineAbility(service: Service): (said: Said) => Answer {
  const plans = planRecords(service);

  return (said) => {
    const texts = HEALTH_TEXTS[said.language];
    const earlier = said.before.find(({ metadata }) => metadata.medicine !== undefined)?.metadata.medicine as
      | Draft
      | null
      | undefined;
    if (!earlier) {
      const { images = [] } = said.request;
      const photos = [1, 2, 3].map(
        (step) => images.find((image, place) => (image.step ?? place + 1) === step)?.url ?? '',
      );
      return { text: texts.askAll, metadata: { medicine: { photos } } };
    }
    return earlier.planId ? change(earlier, earlier.planId, said) : goOn(earlier, said);
  };

  function goOn(draft: Draft, said: Said): Answer {
    const texts = HEALTH_TEXTS[said.language];
    const isUnknown = UNKNOWN.test(said.text);
    // "Hello" and "yes" are none.
    const isNoName =
      isUnknown ||
      !!onlyTopicOf(said.text, said.language) ||
      yesOrNo(said.text) !== null ||
      isPointing(plainWords(said.text));
    const { words, isOpen } = hearMedicine(said.text, said.language, draft.name, draft.asked === 'times');
    // Also where only a part of them was understood: "1 1/2 tablets".
    const isOwnWords = draft.asked === 'dosage' && (!words.dosage || !!words.name) && !words.times;
    if (!isUnknown && (isOwnWords ? isAsked(said.text) || hasReserve(said.text, said.language) : isOpen))
      return { text: texts.planHolds };
    // Their own words for the amount are kept as they are, but no "yes" and no "don't take it".
    const isAmount = isUnknown || (!isNoName && (amountIn(said.text) !== null || /^an? /i.test(said.text)));
    const known: Draft = {
      ...draft,
      ...words,
      name: draft.name ?? (isNoName || !words.name ? undefined : titleOf(words.name, said)),
    };
    if (isOwnWords && isAmount) {
      known.dosage = isUnknown ? '' : said.written.trim().slice(0, 100);
      known.note = draft.note;
    }
    const values = { name: known.name ?? '' };
    const ask = (asked: NonNullable<Draft['asked']>, text: string): Answer => ({
      text: say(text, values),
      metadata: { medicine: { ...known, asked } },
    });
    if (!known.name) return ask('name', texts.askName);
    if (known.dosage === undefined) return ask('dosage', texts.askDosage);
    if (!known.times) return ask('times', texts.askTimes);
    if (isOnUnknownDays(known)) return ask('days', texts.askDays);

    const [front, back, pill] = known.photos;
    const { name, dosage, note, times, frequency, daysOfWeek } = known;
    const photoUrls = [front, back].filter((url) => !!url);
    const form = { name, dosage, note, times, frequency, daysOfWeek, photoUrls, kind: 'medication' };
    const made = plans.create(said.userId, plans.input.parse(form));
    if (pill && fileOf(service, said.userId, pill)) {
      const pending = plans.update(made, { pillPhotoUrl: pill, cutoutStatus: 'pending' });
      // After the turn, whose transaction can't wait for a picture.
      setImmediate(() => void cutOutPill(service, pending));
    }
    return {
      text: say(texts.added, { plan: planText(made.fields, said.language) }),
      metadata: { medicine: { ...known, asked: undefined, planId: made.id } },
      tools: [SAVE],
    };
  }

  /** Nothing changes unless all that was said has its place in the plan. */
  function change(draft: Draft, planId: number, said: Said): Answer {
    const texts = HEALTH_TEXTS[said.language];
    const plan = plans.find(said.userId, planId);
    if (!plan) return { text: texts.planUnclear };
    const heard = hearMedicine(said.text, said.language, plan.fields.name);
    if (heard.isOpen) return { text: texts.planHolds };
    if (heard.wish === 'remove' && Object.keys(heard.words).length === 0) {
      // "Cancel that" may mean the last change or question, unless the plan was made just now.
      const last = said.before[0]?.metadata.medicine as Draft | undefined;
      if (VAGUE.test(said.text) && (!last?.planId || last.isChanged)) return { text: texts.planUnclear };
      plans.remove(plan);
      return { text: texts.planGone, metadata: { medicine: null }, tools: [SAVE] };
    }
    if (isOnUnknownDays(heard.words)) return { text: say(texts.askDays, { name: plan.fields.name }) };
    const changes = changesOf(plan.fields, heard, said);
    if (!changes) return { text: texts.planUnclear };
    const times = changes.times?.map(medTimeLabel);
    const today = wallText(said.now, said.zone).slice(0, 10);
    const changed = plans.update(plan, {
      ...changes,
      ...(times && { timesSince: timesSince(plan.fields, { times, changedTimes: {} }, today) }),
    });
    return {
      text: say(texts.changed, { plan: planText(changed.fields, said.language) }),
      metadata: { medicine: { ...draft, isChanged: true } },
      tools: [SAVE],
    };
  }
}

/** Null when it isn't clear which of the doses and days are meant. */
function changesOf(held: PlanFields, { words, wish, isCounted, areUsual }: HeardMedicine, said: Said) {
  const { name, times, daysOfWeek, ...rest } = words;
  if (Object.keys(words).length === 0 || !!name !== (wish === 'rename')) return null;
  if (wish === 'remove') {
    const left = held.times.filter((time) => !isAmong(time, times ?? [], held.times));
    const isDose = times?.length === held.times.length - left.length && left.length > 0;
    return isDose && Object.keys(words).length === 1 ? { times: left } : null;
  }
  const isMore = wish === 'add';
  // All doses of a plan are the same, "once more a day" leaves open when, and who names one time of several may mean
  // that one alone.
  if (isMore && (isCounted || (rest.dosage && rest.dosage !== held.dosage))) return null;
  if (times && !isMore && !isCounted && times.length < held.times.length) return null;
  // "Twice a day" moves no dose whose hour is known.
  const isKept = (time: string) => times?.map(medTimeLabel).includes(medTimeLabel(time));
  if (times && areUsual && !held.times.every(isKept)) return null;
  if (daysOfWeek && isMore && held.frequency !== 'weekly') return null;
  // A note may say more than they remember.
  if (rest.note && held.note && rest.note !== held.note) return null;
  const days = isMore ? [...(held.daysOfWeek ?? []), ...(daysOfWeek ?? [])] : daysOfWeek;
  return {
    ...rest,
    ...(name && { name: titleOf(name, said) }),
    ...(times && { times: isMore ? inOrder([...held.times, ...times]) : times }),
    ...(daysOfWeek && { daysOfWeek: [...new Set(days)].sort() }),
  };
}

const inOrder = (times: string[]) => [...new Set(times)].sort(byMedTime);

const isOnUnknownDays = ({ frequency, daysOfWeek }: MedicineWords) =>
  frequency === 'weekly' && daysOfWeek === undefined;

/** "The evening dose" is the one that is nearest to the evening. */
function isAmong(time: string, said: readonly string[], held: readonly string[]): boolean {
  const distance = (one: string, other: string) => Math.abs(medTimeSortKey(one) - medTimeSortKey(other));
  return said.some((one) => {
    if (isExactTime(one) || held.includes(one)) return medTimeLabel(one) === medTimeLabel(time);
    return (
      distance(time, one) <= NEAR_MINUTES &&
      held.every((other) => distance(time, one) <= distance(other, one))
    );
  });
}

const NEAR_MINUTES = 180;

type PlanFields = Pick<
  MedicationPlanInput,
  'name' | 'dosage' | 'note' | 'times' | 'frequency' | 'daysOfWeek'
>;

function planText(
  { name, dosage, note, times, frequency, daysOfWeek }: PlanFields,
  language: ChatLanguage,
): string {
  const weekday = new Intl.DateTimeFormat(language, { weekday: 'short', timeZone: 'UTC' });
  // The first of that month was a Monday.
  const days = daysOfWeek?.map((day) => weekday.format(Date.UTC(2024, 0, day))).join(', ');
  return [name, dosage, note, frequency === 'weekly' && days, times.map(medTimeLabel).join(', ')]
    .filter(Boolean)
    .join(' · ');
}

const SAVE: ToolUse = { name: 'manageMedicationPlans', kind: 'write', ms: 400 };
