import type { Db } from '../../../../core/database';
import { fromWall, HOUR_MS, wallText } from '../../../../core/wallClock';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Said } from '../../assistantTypes';
import { namesMedicine } from '../../understanding/crisisIn';
import { SKIPPED_MEAL } from '../../understanding/dayWords';
import { NEXT_DOSE } from '../../understanding/doseWords';
import { languageOf } from '../../understanding/languageOf';
import { isLikely } from '../../understanding/likely';
import { chanceOf, nameFor } from '../../understanding/meaningOf';
import { WAS } from '../../understanding/planWords';
import { isAsked } from '../../understanding/reserves';
import { NOT } from '../../understanding/reserveWords';
import { spellOut } from '../../understanding/spellOut';
import { dayPast } from '../../understanding/startIn';
import { isReminder } from '../../understanding/taskCommands';
import { dosePartsIn, isHabitual } from '../../understanding/toldDose';
import { FIRST_NO } from '../../understanding/yesOrNo';
import { writtenSince } from '../writtenSince';
import { isAny, isCalled } from './isCalled';
import { asksOfPlan } from './offeredPlans';
import { deniedIn, isNoNews } from './saidOfDose';
import { spokenMedicine } from './spokenMedicine';

/** What somebody said of a medicine that they took, or left out. */
interface SaidDose {
  at: number;
  /** All of the message, letter by letter. */
  words: string;
  /** What they called it, or what it was said of; empty where nobody knows. */
  name: string;
  isTaken: boolean;
  /** It was another amount than that of the plan. */
  isOtherAmount?: boolean;
}

/** Who took it late in the evening may ask after midnight. */
const NIGHT_MS = 8 * HOUR_MS;

/**
 * Finds in their own messages what somebody said of their medicine on a day: it may be on no list, and a dose that was told
 * is never forgotten. The oldest comes first.
 */
export function saidDoses(db: Db) {
  const findSince = writtenSince(db);

  return (day: number, said: Said): SaidDose[] => {
    const { zone, now } = said;
    const dateOf = (at: number) => wallText(at, zone).slice(0, 10);
    const date = dateOf(day);
    const night = date === dateOf(now) ? now - NIGHT_MS : now;
    const since = Math.min(fromWall(Date.parse(`${date}T00:00Z`), zone), night);
    const all = findSince(since, said);
    // What was ticked off by it was opened again.
    const undone = all.map(({ metadata }) => metadata.undoneMessageId).filter(Boolean);
    const takenBack = all.filter(({ id }) => undone.includes(id)).map(({ metadata }) => metadata.answeredId);
    // "I didn't take it after all": the dose is open again, whatever was said before.
    const reopened = all.flatMap(({ id, at, metadata: { undo } }) => {
      const [dose] = Object(undo).plan ? [] : (Object(undo).doses ?? []);
      return dose && dose.isTaken !== undone.includes(id) ? { at, title: `${dose.title}` } : [];
    });
    // "Had it" was heard as the medicine that was spoken of.
    const heardAs = new Map(
      all.flatMap(({ metadata }) => (metadata.tookMedicine ? [[metadata.answeredId, metadata]] : [])),
    );
    // "Took it" was said of what was ticked off by it, or else of what was spoken of then.
    const namesOf = (id: string, at: number): string[] => {
      const { undo } = all.find(({ metadata }) => metadata.answeredId === id)?.metadata ?? {};
      const ticked = (Object(undo).doses ?? []).flatMap(({ title }: { title?: string }) => title ?? []);
      const before = all
        .slice(all.findIndex((one) => one.id === id) + 1)
        .filter(({ conversationId }) => conversationId === said.conversationId)
        .map(({ role, ...one }) => ({ ...one, isUser: role === 'user' }));
      return ticked.length ? ticked : [spokenMedicine({ ...said, before, now: at })?.name ?? ''];
    };
    const isOver = (name: string, at: number) =>
      reopened.some((one) => one.at > at && (isAny(name) || isCalled(name, one.title)));
    // "The vyvanse is 40 mg" was heard as its plan.
    const ofPlans = all.flatMap(({ metadata: { question, answeredId, tookMedicine } }) => {
      const isOfPlan = asksOfPlan(question) && !Object(question).isTaken;
      return isOfPlan && !tookMedicine ? answeredId : [];
    });
    const passed = [...takenBack, ...ofPlans, said.messageId];
    let last: SaidDose[] = [];
    return all
      .filter(({ id, role }) => role === 'user' && !passed.includes(id))
      .reverse()
      .flatMap(({ id, text, at }) => {
        // "Nah, that was the ibuprofen" stands beside what it puts right, whatever else is heard in it.
        const as = heardAs.get(id);
        const wrong = !as && putsRight(text, said) ? last : [];
        last = [];
        if (wrong[0]) return wrong.map(({ name }) => ({ at, words: text, name, isTaken: false }));
        const heard = as
          ? { name: `${as.tookMedicine}`, isTaken: true, isOtherAmount: !!as.isOtherAmount }
          : doseIn(spellOut(text.slice(0, MOST_SIGNS), said.language), said);
        const then = heard && dayPast({ ...said, text, now: at });
        if (!heard || !then || (dateOf(then) !== date && then <= night)) return [];
        const names = isAny(heard.name) ? namesOf(id, at) : [heard.name];
        last = names.filter((one) => !isOver(one, at)).map((name) => ({ ...heard, name, at, words: text }));
        return last;
      });
  };
}

/** Whether it takes something back; who taps "No, just saying" only wants no plan. */
function putsRight(text: string, { language }: Said): boolean {
  const isBack = [NOT, WAS].some((words) => words.test(text.replace(FIRST_NO, '')));
  return isBack && text.length < MOST_SIGNS / 3 && text !== TASK_TEXTS[language].no;
}

function doseIn(text: string, said: Said): Pick<SaidDose, 'name' | 'isTaken'> | null {
  const language = languageOf(text, said.language);
  const [plan = 0, dose = 0] = [/^dose\.plan/, /^dose\.take/].map((one) => chanceOf(text, language, one));
  if (plan > dose && isHabitual(text, language)) return null;
  // "No wait, I didn't take it": of which, the message before it tells.
  const denied = isNoNews(text, language) ? undefined : deniedIn(text, language);
  if (denied)
    return { isTaken: false, name: namesMedicine(denied) ? nameFor('dose.take', denied, language) : '' };
  const kinds = dosePartsIn(text, language).map(({ kind }) => kind);
  // "Tablette + glas wasser"
  const isBeside = kinds.includes('name') && kinds.includes('drink');
  // "Worked a double shift, took my meds"
  for (const part of [text, ...text.split(NEXT_DOSE).reverse()]) {
    if (!/\p{L}/u.test(part) || isReminder(part) || isNoNews(part, language)) continue;
    const isTaken = isLikely(part, language, /^dose\.take/);
    const isLeft =
      isLikely(part, language, /^dose\.skip/) && (!SKIPPED_MEAL.test(part) || namesMedicine(part));
    if (isTaken || isLeft) return { isTaken, name: nameFor('dose.take', part, language) };
  }
  const isTold = isBeside || kinds.includes('taken');
  return isTold && !isAsked(text, language) ? { isTaken: true, name: '' } : null;
}

/** Of longer messages only the beginning is read. */
const MOST_SIGNS = 300;
