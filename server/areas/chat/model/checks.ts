import { hasActed as wasActive } from '../abilities/areaMemory';
import { isDangerNear, isInDanger, takesCare } from '../abilities/crisis';
import { isOfMedicine } from '../abilities/health/takenTeller';
import { hintedTasks } from '../abilities/tasks/matchTasks';
import { MODEL_TEXTS, NAMES_HELP } from '../answers/modelTexts';
import type { Said } from '../assistantTypes';
import { type ChatLanguage, languageOf } from '../understanding/languageOf';
import { isPossible } from '../understanding/likely';
import { chanceOf, meaningsOf } from '../understanding/meaningOf';
import { readTime } from '../understanding/readTime';
import { isAsked, isAskedOfHealth } from '../understanding/reserves';
import { isReminder } from '../understanding/taskCommands';
import { yesOrNo } from '../understanding/yesOrNo';
import { LANGUAGE } from './briefing';

/** What came of a turn in which a language model spoke last. */
export interface Outcome {
  hasActed: boolean;
  /** The tools whose last calls were refused. */
  refused: string[];
  /** Those that did something, or looked something up. */
  used: string[];
  /** What they take, by name and dosage. */
  medicines: string[];
}

/**
 * What a model is asked once more before its words count, as small ones say that something is done, and do nothing. It is
 * found out by what was done: no list of words knows all promises.
 */
export function doubtOf(text: string, said: Said, outcome: Outcome): string | undefined {
  const { hasActed, refused } = outcome;
  if (refused.length)
    return `(From the app: your last call of ${refused.join(', ')} was refused, and nothing came of it. Call it again as it has to be, or tell them that it isn’t done. If your answer says so already, say only OK.)`;
  const isHeeded = outcome.used.includes('note_safe') || takesCare(text);
  if (!isHeeded && isDangerNear(said))
    return '(From the app: somebody may be in danger. If so, play nothing down: call show_help, or note_safe if that is over. If your answer is right as it stands, say only OK.)';
  if (isAdvice(text, said, outcome))
    return '(From the app: whether and how something is taken only a pharmacy or doctor can say. Answer again: guess nothing, and tell them to ask there.)';
  if (!hasActed && (wantsDeed(said) || mayWantDeed(text, said, outcome)))
    return '(From the app: you called no tool, so nothing was done or noted. If they wanted that, call the tool now. If your answer is true as it stands, say only OK.)';
  if (isDoseLost(text, said, outcome))
    return '(From the app: you noted no dose. If they told you of one that they took, call take_medicines now. If your answer is true as it stands, say only OK.)';
  if (promisesCall(text, said, outcome))
    return '(From the app: nothing that you did rings. If they are to be reminded, add a task that does. If your answer is true as it stands, say only OK.)';
  if (isForeign(text, said))
    return `(From the app: they write in ${LANGUAGE.of(said.language)}. Say that again in their language. If they want it as it is, say only OK.)`;
  return undefined;
}

/** A model's words, without what nobody should rely on, and what is so in truth. */
export function truthOf(text: string, said: Said, outcome: Outcome): string {
  const { hasActed, refused } = outcome;
  const { language } = said;
  const { nothingDone, partlyDone, noDose, askPharmacy } = MODEL_TEXTS[language];
  const parts = partsOf(said);
  if (isAdvice(text, said, outcome)) return askPharmacy;
  // Whoever plainly wants it, or tells when something is, will look for it no more; who asks hears the answer.
  const isLost =
    !parts.some((part) => isAskedOfHealth(part, language)) &&
    parts.some((part) => chanceOf(part, language, RELIED_ON) > (readTime(part, language) ? 0.6 : 0.9));
  const isUndone = refused.length > 0 || (!hasActed && isLost && wantsDeed(said));
  const isDose = isDoseLost(text, said, outcome);
  const undone = isUndone && !hasActed ? nothingDone : isDose ? noDose : isUndone ? partlyDone : '';
  // "Of what?" claims nothing.
  if (ONLY_ASKS.test(text)) return text;
  const isClaim = (one: string) => isReminder(one) || chanceOf(one, language, DONE) > (isDose ? CLAIMED : 1);
  const isFalse = isDose || promisesCall(text, said, outcome);
  const own = isFalse ? text.split(SENTENCES).filter((one) => !isClaim(one)) : [text];
  const left = own.join('').trim();
  return isInDanger(said) ? left || text : `${left}\n\n${undone}`.trim();
}

/** Whether a model tells by itself how a medicine is taken. */
const isAdvice = (text: string, said: Said, outcome: Outcome): boolean =>
  !NAMES_HELP.test(text) &&
  !ONLY_ASKS.test(text) &&
  (partsOf(said).some((part) => asksOfMedicine(part, said.language)) || isMadeUp(text, said, outcome));

/** Whether they tell of a dose, or the model says that one is noted, and none is: they may take it twice, or never. */
function isDoseLost(text: string, said: Said, { used, medicines }: Outcome): boolean {
  const { language, before } = said;
  const parts = partsOf(said);
  const isNoted = used.some((name) => NOTES_DOSES.test(name));
  if (isNoted || NAMES_HELP.test(text) || parts.some((part) => isAsked(part, language))) return false;
  const isOfOne = (part: string) =>
    isOfMedicine(part, language) || hintedTasks(part, titled(medicines)).length > 0;
  const isTold = (part: string) => chanceOf(part, language, /^dose\.take$/) > (isOfOne(part) ? 0.1 : 0.4);
  // "Did you take your spray?", "on Wednesday, yes"
  const [last] = before;
  const isMeant = !!last && !last.isUser && !wasActive(last) && isOfOne(last.text);
  const isClaimed =
    !used.length &&
    (isMeant || isOfOne(said.whole) || isOfOne(text)) &&
    sentencesOf(text).some((one) => chanceOf(one, language, DONE) > CLAIMED);
  return parts.some(isTold) || isClaimed;
}

/** Whether a message may tell of a dose at all, or answers who asked after one. */
export function mayTellOfDose({ language, whole, before }: Said, medicines: string[]): boolean {
  const isToldIn = (text: string) =>
    isOfMedicine(text, language) ||
    hintedTasks(text, titled(medicines)).length > 0 ||
    sentencesOf(text).some((one) => chanceOf(one, language, /^dose\.take$/) > 0.05);
  const [last, asked] = before;
  // A reminder answers nobody.
  const isAsked = !!last && !last.isUser && (/[?？]/.test(last.text) || !last.metadata.answeredId);
  return (
    yesOrNo(whole) === true || [whole, ...(isAsked ? [last.text, asked?.text ?? ''] : [])].some(isToldIn)
  );
}

/** Whether they may want something that no ear hears plainly, and nothing was even looked up. */
function mayWantDeed(text: string, said: Said, { used }: Outcome): boolean {
  const { language } = said;
  const parts = partsOf(said);
  return (
    !used.length &&
    !/[?？]\s*$/.test(text) &&
    !parts.some((part) => isAsked(part, language)) &&
    parts.some((part) => chanceOf(part, language, DEED) > 0.45)
  );
}

/** Whether a model promises to remind them of a medicine that it has set up, and nothing rings. */
function promisesCall(text: string, { whole, openTasks }: Said, { used }: Outcome): boolean {
  const isPromise = (one: string) => isReminder(one) && !/[?？]\s*$/.test(one);
  const ringing = openTasks().filter(({ dueAt }) => dueAt);
  return (
    used.length > 0 &&
    used.every((name) => name === 'save_medicine') &&
    sentencesOf(text).some(isPromise) &&
    !hintedTasks(whole, ringing).length
  );
}

/** Without what a model thinks aloud in another language, before it says it in theirs. */
export function withoutAside(text: string, said: Said): string {
  const all = text.split(/\n+/);
  const own = all.filter((one) => !isForeign(one, said));
  return own.some((one) => one.trim()) ? own.join('\n') : text;
}

/** Also "and what now?" may ask for that. */
function isMadeUp(text: string, said: Said, { used, medicines }: Outcome): boolean {
  const { language, whole } = said;
  const parts = partsOf(said);
  return (
    !used.length &&
    parts.some((part) => isAsked(part, language)) &&
    !parts.some((part) => meaningsOf(part, language)[0] === 'dose.ask') &&
    (isOfMedicine(whole, language) || hintedTasks(whole, titled(medicines)).length > 0) &&
    sentencesOf(text).some((one) => chanceOf(one, language, /^dose/) > 0.08)
  );
}

const titled = (names: string[]) => names.map((title) => ({ title }));
const DONE = /^(?:dose\.take|task\.finish|habit\.done)$/;
const ONLY_ASKS = /^[^.!。！?？]*[?？]\s*$/;
const CLAIMED = 0.08;
const NOTES_DOSES = /medicine|finish|tell_app|undo/;

/** Whether somebody asks how to take something, and not only what their list says of it. */
export function asksOfMedicine(text: string, language: ChatLanguage): boolean {
  const [meaning = ''] = meaningsOf(text, language);
  return (
    isAsked(text, language) &&
    (/^dose\.(?!ask)/.test(meaning) || (!/ask$/.test(meaning) && isOfMedicine(text, language)))
  );
}

/** Whether they want something done, or tell what is to be noted, in any sentence. */
export function wantsDeed(said: Said): boolean {
  const { language } = said;
  const parts = partsOf(said);
  const isAsked = parts.some((part) => isAskedOfHealth(part, language));
  return parts.some((part) => {
    const [meaning = 'talk'] = meaningsOf(part, language);
    // "Wake me at 6, ok?"
    const isOrder = chanceOf(part, language, ORDER) >= 0.3 && !isOfMedicine(part, language);
    // "I had 14 tablets on Monday. How many are left?"
    const isOnlyAsked = meaning === 'dose.plan' ? isAsked : isAskedOfHealth(part, language) && !isOrder;
    return (isDoneOnList(part, said) || DEED.test(meaning)) && !isOnlyAsked;
  });
}

/** Whether they only want to know something, by which nothing of theirs may go. */
export const onlyAsks = (said: Said): boolean =>
  !/[?？]/.test(said.before[0]?.text ?? '') &&
  !wantsDeed(said) &&
  partsOf(said).every((part) => isAsked(part, said.language));

/** "Essays done!!!" sounds like mere joy, but for who has them on the list. */
const isDoneOnList = (part: string, said: Said): boolean =>
  isPossible(part, said.language, /^(?:task\.finish|habit\.done)/) &&
  hintedTasks(part, said.openTasks()).length > 0;

const partsOf = ({ whole }: Said): string[] => sentencesOf(whole);
const sentencesOf = (text: string): string[] =>
  text
    .slice(0, 500)
    .split(SENTENCES)
    .flatMap((one) => one.trim() || []);
const SENTENCES = /(?<=[.!?。！？\n])/;

/** What is to be done, and no news of it. */
export const ORDER = /^(?:task\.(?:add|move|remove)|food\.out|note|focus|(?:habit|goal)\.add)/;
/** What is only asked or skipped needs none. */
const DEED = /\.(?!ask|first|idea|skip)/;
const RELIED_ON = new RegExp(`${ORDER.source}|^(?:dose\\.(?:take|plan)|bill\\.(?:add|end)|habit\\.change)`);

/** Whether both surely are in their languages, and these are two. */
function isForeign(text: string, { whole, language }: Said): boolean {
  const surely = (words: string): ChatLanguage | null => {
    const [one, other] = [languageOf(words, 'en'), languageOf(words, 'vi')];
    return one === other && words.length > 20 ? one : null;
  };
  const answered = surely(text);
  return !!answered && answered.slice(0, 2) !== language.slice(0, 2) && surely(whole) === language;
}
