import { medTimeLabel } from '../../../../../src/domain/health/doseTimes';
import type { Service } from '../../../../core/area';
import { cutOutPill } from '../../../health/pillCutout';
import { planRecords } from '../../../health/planRecords';
import { fileOf } from '../../../storage';
import { HEALTH_TEXTS } from '../../answers/healthTexts';
import { say } from '../../answers/say';
import type { Answer, Said, ToolUse } from '../../assistantTypes';
import { hearMedicine, type MedicineWords } from '../../understanding/medicineWords';
import { titleOf } from '../../understanding/titleOf';

/** What is known so far; it stands on the assistant's answers. */
interface Draft extends MedicineWords {
  photos: string[];
  /** What was asked last, where that was a single thing. */
  asked?: 'name' | 'dosage' | 'times';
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
      const photos = (said.request.images ?? []).map(({ url }) => url);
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
    const ask = (asked: 'name' | 'dosage' | 'times', text: string): Answer => ({
      text: say(text, values),
      metadata: { medicine: { ...known, asked } },
    });
    if (!known.name) return ask('name', texts.askName);
    if (known.dosage === undefined) return ask('dosage', texts.askDosage);
    if (!known.times) return ask('times', texts.askTimes);

    const [front, back, pill] = known.photos;
    const { name, dosage, times, frequency, daysOfWeek } = known;
    const photoUrls = [front, back].filter((url) => url !== undefined);
    const form = { name, dosage, times, frequency, daysOfWeek, photoUrls, kind: 'medication' };
    const made = plans.create(said.userId, plans.input.parse(form));
    if (pill && fileOf(service, said.userId, pill)) {
      const pending = plans.update(made, { pillPhotoUrl: pill, cutoutStatus: 'pending' });
      // After the turn, whose transaction can't wait for a picture.
      setImmediate(() => void cutOutPill(service, pending));
    }
    return {
      text: say(texts.added, { plan: planText(made.fields) }),
      metadata: { medicine: { ...known, asked: undefined, planId: made.id } },
      tools: [SAVE],
    };
  }

  function change(draft: Draft, planId: number, words: MedicineWords, said: Said): Answer {
    const texts = HEALTH_TEXTS[said.language];
    const plan = plans.find(said.userId, planId);
    if (plan && REMOVE.test(said.text)) {
      plans.remove(plan);
      return { text: texts.planGone, metadata: { medicine: null }, tools: [SAVE] };
    }
    const { name, ...rest } = words;
    const isRenamed = name && CALLED.test(said.text);
    const changes = { ...rest, ...(isRenamed && { name: titleOf(name, said) }) };
    if (!plan || Object.keys(changes).length === 0) return { text: texts.planUnclear };
    const changed = plans.update(plan, changes);
    return {
      text: say(texts.changed, { plan: planText(changed.fields) }),
      metadata: { medicine: draft },
      tools: [SAVE],
    };
  }
}

const planText = ({
  name,
  dosage,
  times,
}: {
  name: string;
  dosage: string | null;
  times: string[];
}): string => [name, dosage, times.map(medTimeLabel).join(', ')].filter(Boolean).join(' · ');

const UNKNOWN =
  /don['’]?t know|not sure|no idea|weiß (?:ich |es )?nicht|keine ahnung|sais pas|aucune idée|no (?:lo )?sé|non (?:lo )?so|không (?:biết|rõ)|わから|知らな|不知道|不确定|不確定|唔知|몰라|모르/i;
const REMOVE =
  /(?<!\p{L})(?:delete|remove|cancel|lösch\p{L}*|entfern\p{L}*|supprime\p{L}*|enlève\p{L}*|borra\p{L}*|elimina\p{L}*|cancella\p{L}*|xóa|xoá)(?!\p{L})|删|刪|削除|消して|삭제|지워/iu;
const CALLED =
  /(?<!\p{L})(?:called|named?|heißt|appelle|llama|chiama|tên)(?!\p{L})|叫|名前|名字|という|이름/iu;

const SAVE: ToolUse = { name: 'manageMedicationPlans', kind: 'write', ms: 400 };
