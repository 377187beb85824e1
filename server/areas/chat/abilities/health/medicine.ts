import { MEDICATION_CAPTURE_STEPS } from '../../../../../src/domain/health/captures';
import type { Service } from '../../../../core/area';
import { cutOutPill } from '../../../health/pillCutout';
import { planRecords } from '../../../health/planRecords';
import { fileOf } from '../../../storage';
import { HEALTH_TEXTS } from '../../answers/healthTexts';
import { say } from '../../answers/say';
import type { Answer, Said, ToolUse } from '../../assistantTypes';
import { amountIn } from '../../understanding/amountIn';
import {
  doseAfter,
  type HeardMedicine,
  hearMedicine,
  isPointing,
  isUnsure,
  onlyWeekdays,
} from '../../understanding/medicineWords';
import { plainWords } from '../../understanding/plainWords';
import { hasReserve } from '../../understanding/reserves';
import { titleOf } from '../../understanding/titleOf';
import { onlyTopicOf } from '../../understanding/topicOf';
import { anyOf, asWord } from '../../understanding/words';
import { CALLED_OFF } from '../../understanding/yesOrNo';
import { askedOf, changesOf, hearChange, inPlan, isOnUnknownDays, joined, namesOther } from './changedPlan';
import { medicineReader, type SeenMedicine } from './seenMedicine';
import { planText } from './tellPlan';

/** What is known so far; it stands on the assistant's answers. */
interface Draft extends SeenMedicine {
  photos: NonNullable<Said['request']['images']>;
  asked?: 'askName' | 'askDosage' | 'askTimes' | 'askDays';
}

/**
 * Adds a medicine once it knows its name, its dose and its times. What a language model can't read on the photos it asks for,
 * and without one all of it: somebody might follow an invented plan.
 */
export function medicineAbility(service: Service): (said: Said, entry: unknown) => Answer {
  const plans = planRecords(service);
  const read = medicineReader(service);

  return (said, entry) => {
    if (Object(entry).planId) return change(Object(entry), said);
    const seen = read(said);
    if (seen) return askOrAdd({ photos: said.request.images ?? [], ...Object(entry), ...seen }, said);
    const days = Object(entry).asked === 'askDays' && onlyWeekdays(said.text, said.language);
    if (days) return askOrAdd({ ...Object(entry), daysOfWeek: days }, said);
    if (entry) return goOn({ ...Object(entry) }, said);
    const { askAll } = HEALTH_TEXTS[said.language];
    return { text: askAll, metadata: { medication: { photos: said.request.images ?? [] } } };
  };

  function goOn(draft: Draft, said: Said): Answer {
    const { text, language } = said;
    const texts = HEALTH_TEXTS[language];
    const heard = hearMedicine(text, language, draft.name, draft.asked === 'askTimes');
    const { words, wish, isOpen, isForDay } = heard;
    const isOff = wish === 'remove' && !isOpen && !/\d/.test(text);
    if (isOff || CALLED_OFF.test(text)) return { text: texts.planGone, metadata: { medication: null } };
    // Nobody has to know how much it is.
    const unknown = draft.asked === 'askDosage' && { dosage: '' };
    if (UNKNOWN.test(text)) return askOrAdd({ ...draft, ...unknown }, said);
    // How much of it is taken each time isn't known before the times are.
    if (isForDay && !words.times) delete words.dosage;
    const { name: called = '', dosage, times } = words;
    // Also where only a part of them was understood: "1 1/2 tablets".
    const isOwnWords = draft.asked === 'askDosage' && !(dosage && !called) && !times;
    if (isMoreThanPlan(draft, heard, isOwnWords, said)) {
      // What stands with an amount is the name, whatever else can't be held.
      const isElse = !dosage || amountIn(called) !== null || hasReserve(called, language);
      if (!isElse && !isUnsure(text, language)) draft.name ||= titleOf(called, said);
      return { text: texts.planHolds, metadata: { medication: draft } };
    }
    return askOrAdd(withHeard(draft, heard, isOwnWords, said), said);
  }

  /** Asks for what is missing, one thing after the other. */
  function askOrAdd(known: Draft, said: Said): Answer {
    const texts = HEALTH_TEXTS[said.language];
    const asked =
      (!known.name && 'askName') ||
      (known.dosage === undefined && 'askDosage') ||
      (!known.times && 'askTimes') ||
      (isOnUnknownDays(known) && 'askDays');
    const { photos, name = '' } = known;
    if (asked) return { text: say(texts[asked], { name }), metadata: { medication: { ...known, asked } } };
    // Of its front, its back and the pill itself, any of which may have been skipped.
    const pill = photos.find((photo, at) => (photo.step ?? at + 1) === MEDICATION_CAPTURE_STEPS.length);
    const photoUrls = photos.filter((photo) => photo !== pill).map(({ url }) => url);
    const made = plans.create(said.userId, plans.input.parse({ ...known, photoUrls, kind: 'medication' }));
    if (pill && fileOf(service, said.userId, pill.url)) {
      const pending = plans.update(made, { pillPhotoUrl: pill.url, cutoutStatus: 'pending' });
      // After the turn, whose transaction can't wait for a picture.
      setImmediate(() => void cutOutPill(service, pending));
    }
    return answer(texts.added, made, said, true);
  }

  /** Nothing changes unless all that was said has its place in the plan. */
  function change({ planId, isOther }: { planId: number; isOther?: boolean }, said: Said): Answer {
    const { text, language } = said;
    const texts = HEALTH_TEXTS[language];
    const plan = plans.find(said.userId, planId);
    if (!plan) return { text: texts.planUnclear };
    const { name } = plan.fields;
    const heard = hearChange(plan.fields, said);
    const isOnlyWish = Object.keys(heard.words).length === 0;
    // After "now aspirin" and "add another medicine" neither "100 mg" nor "at 9" is about this one, until it is named.
    if (namesOther(heard, said) || (isOther && !text.toLowerCase().includes(name.toLowerCase())))
      return { text: say(texts.planOther, { name }), metadata: { medication: { planId, isOther: true } } };
    if (heard.isOpen) return { text: texts.planHolds };
    if (heard.wish === 'remove' && isOnlyWish) return remove(plan, said);
    const asked = askedOf(plan.fields, heard, said);
    if (asked) return { text: asked };
    const changes = changesOf(plan.fields, heard, said);
    if (!changes) return { text: texts[unclearIn(heard)] };
    return answer(texts.changed, plans.update(plan, inPlan(plan.fields, changes, said)), said);
  }

  function remove(plan: ReturnType<typeof plans.create>, said: Said): Answer {
    const texts = HEALTH_TEXTS[said.language];
    // "Cancel that" may mean the last change or question, and what was changed in its form since is no longer new.
    const { isNew } = Object(said.before[0]?.metadata.medication);
    if (VAGUE.test(said.text) && (!isNew || said.isChangedElsewhere(plan.changedAt)))
      return { text: texts.planUnclear };
    plans.remove(plan);
    return { text: texts.planGone, metadata: { medication: null }, tools: [SAVE] };
  }

  /** A plan that `isNew` was not changed yet, and nothing was asked since it was made. */
  function answer(text: string, made: ReturnType<typeof plans.create>, said: Said, isNew = false): Answer {
    const told = plans.told(made);
    const plan = planText(told, said.language);
    return { text: say(text, { plan }), metadata: { medication: { planId: told.id, isNew } }, tools: [SAVE] };
  }
}

/** What is said of a change for which a plan has no place, or several */
function unclearIn({ wish, words }: HeardMedicine) {
  if (wish === 'remove' && Object.keys(words).join() === 'times') return 'askDose';
  return words.dosage ? 'planHolds' : 'planUnclear';
}

/** What is known of a new medicine by now. */
function withHeard(draft: Draft, heard: HeardMedicine, isOwnWords: boolean, said: Said): Draft {
  const { text, language } = said;
  const { name = '', dosage } = heard.words;
  const known: Draft = { ...draft, ...heard.words, ...joined(draft, heard), name: draft.name };
  if (dosage) known.dosage = doseAfter(draft.dosage, dosage);
  // "Hello", "yes" and "the other one" are no names, and no amounts.
  if (onlyTopicOf(text, language) || isPointing(plainWords(text))) return known;
  if (/\p{L}/u.test(name) && !isPointing(name)) known.name ??= titleOf(name, said);
  // Their own words for the amount are kept as they are.
  if (isOwnWords && (amountIn(text) !== null || /^an? /i.test(text)))
    known.dosage = said.written.trim().slice(0, 100);
  return known;
}

/** Whether more is said of a new medicine than its plan can hold; `isOwnWords`: as it seems, it is only how much. */
function isMoreThanPlan(draft: Draft, heard: HeardMedicine, isOwnWords: boolean, { text, language }: Said) {
  const { words, wish, isOpen, isWhen } = heard;
  // "Remove 8" is no medicine while there is none.
  if (wish === 'remove') return true;
  if (isOwnWords) return isWhen || isUnsure(text, language) || hasReserve(text, language);
  // "Morning 1, evening 2": a second amount is left where its name would stand, as "can I" is of "can I take 2 tablets".
  return isOpen || (!!draft.name && !!words.name && (!!words.dosage || /\d/.test(words.name)));
}

const SAVE: ToolUse = { name: 'manageMedicationPlans', kind: 'write', ms: 400 };

const UNKNOWN = anyOf('unknown');

const VAGUE = asWord('vague');
