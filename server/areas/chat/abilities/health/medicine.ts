import {
  byMedTime,
  isExactTime,
  medTimeLabel,
  medTimeSortKey,
} from '../../../../../src/domain/health/doseTimes';
import type { MedicationPlanInput } from '../../../../../src/domain/health/medication';
import type { Service } from '../../../../core/area';
import { cutOutPill } from '../../../health/pillCutout';
import { planRecords } from '../../../health/planRecords';
import { fileOf } from '../../../storage';
import { HEALTH_TEXTS } from '../../answers/healthTexts';
import { say } from '../../answers/say';
import type { Answer, Said, ToolUse } from '../../assistantTypes';
import type { ChatLanguage } from '../../understanding/languageOf';
import { ALSO } from '../../understanding/mealWords';
import { hearMedicine, type MedicineWords } from '../../understanding/medicineWords';
import { titleOf } from '../../understanding/titleOf';

/** What is known so far; it stands on the assistant's answers. */
interface Draft extends MedicineWords {
  /** Of its front, its back and the pill itself; empty where one was skipped. */
  photos: string[];
  /** What was asked last, where that was a single thing. */
  asked?: 'name' | 'dosage' | 'times' | 'days';
  /** Once it stands in the plan. */
  planId?: number;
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
    const words = hearMedicine(said.text, said.language);
    return earlier.planId ? change(earlier, earlier.planId, words, said) : goOn(earlier, words, said);
  };

  function goOn(draft: Draft, words: MedicineWords, said: Said): Answer {
    const texts = HEALTH_TEXTS[said.language];
    const known: Draft = {
      ...draft,
      ...words,
      name: draft.name ?? (words.name && titleOf(words.name, said)),
    };
    if (draft.asked === 'dosage' && !words.dosage && !words.times) {
      known.dosage = UNKNOWN.test(said.text) ? '' : said.written.trim().slice(0, 100);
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
    const { name, dosage, times, frequency, daysOfWeek } = known;
    const photoUrls = [front, back].filter((url) => !!url);
    const form = { name, dosage, times, frequency, daysOfWeek, photoUrls, kind: 'medication' };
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

  function change(draft: Draft, planId: number, words: MedicineWords, said: Said): Answer {
    const texts = HEALTH_TEXTS[said.language];
    const plan = plans.find(said.userId, planId);
    if (!plan) return { text: texts.planUnclear };
    const { name, times, ...rest } = words;
    const held = plan.fields.times;
    const isTakenOut = REMOVE.test(said.text) && !KEEP.test(said.text);
    const left = isTakenOut && times ? held.filter((time) => !isAmong(time, times, held)) : held;
    const hasOtherWords = times !== undefined || Object.keys(rest).length > 0;
    if (isTakenOut && (left.length === 0 || !hasOtherWords)) {
      plans.remove(plan);
      return { text: texts.planGone, metadata: { medicine: null }, tools: [SAVE] };
    }
    if (isOnUnknownDays(rest)) return { text: say(texts.askDays, { name: plan.fields.name }) };
    const isRenamed = name && CALLED.test(said.text);
    const changes = {
      ...rest,
      ...(isRenamed && { name: titleOf(name, said) }),
      ...(times && !isTakenOut && { times: ALSO.test(said.text) ? inOrder([...held, ...times]) : times }),
      ...(left.length < held.length && { times: left }),
    };
    if (Object.keys(changes).length === 0) return { text: texts.planUnclear };
    const changed = plans.update(plan, changes);
    return {
      text: say(texts.changed, { plan: planText(changed.fields, said.language) }),
      metadata: { medicine: draft },
      tools: [SAVE],
    };
  }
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

type PlanFields = Pick<MedicationPlanInput, 'name' | 'dosage' | 'times' | 'frequency' | 'daysOfWeek'>;

function planText(
  { name, dosage, times, frequency, daysOfWeek }: PlanFields,
  language: ChatLanguage,
): string {
  const weekday = new Intl.DateTimeFormat(language, { weekday: 'short', timeZone: 'UTC' });
  // The first of that month was a Monday.
  const days = daysOfWeek?.map((day) => weekday.format(Date.UTC(2024, 0, day))).join(', ');
  return [name, dosage, frequency === 'weekly' && days, times.map(medTimeLabel).join(', ')]
    .filter(Boolean)
    .join(' · ');
}

const UNKNOWN =
  /don['’]?t know|not sure|no idea|weiß (?:ich |es )?nicht|keine ahnung|sais pas|aucune idée|no (?:lo )?sé|non (?:lo )?so|không (?:biết|rõ)|わから|知らな|不知道|不确定|不確定|唔知|몰라|모르/i;
const REMOVE =
  /(?<!\p{L})(?:delete|remove|cancel|lösch\p{L}*|entfern\p{L}*|supprime\p{L}*|enlève\p{L}*|borra\p{L}*|elimina\p{L}*|cancella\p{L}*|xóa|xoá)(?!\p{L})|删|刪|削除|消して|삭제|지워/iu;
/** "Don't delete it". */
const KEEP =
  /(?<!\p{L})(?:do(?:n['’]?t| not)|nicht|pas|no (?:l[oa] )?(?:borr|elimin)\p{L}*|non (?:l[oa] )?(?:cancell|elimin)\p{L}*|đừng)(?!\p{L})|不要|别|別|唔好|ないで|하지 ?마|지우지/iu;
const CALLED =
  /(?<!\p{L})(?:called|named?|heißt|appelle|llama|chiama|tên)(?!\p{L})|叫|名前|名字|という|이름/iu;

const SAVE: ToolUse = { name: 'manageMedicationPlans', kind: 'write', ms: 400 };
