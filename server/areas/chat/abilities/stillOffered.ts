import { DAY_MS } from '../../../core/wallClock';
import type { Answer, Said } from '../assistantTypes';
import type { ChatLanguage } from '../understanding/languageOf';
import { readTime } from '../understanding/readTime';
import { wordsFor } from '../understanding/words';
import { beginsWithYes, isPlainAnswer, yesOrNo } from '../understanding/yesOrNo';
import { hasActed, isFresh, isTakingBack } from './areaMemory';
import {
  asOfNow,
  changeIn,
  isForgetting,
  isNewThing,
  isOffAgain,
  isRecent,
  isToDelete,
  lacksTime,
  offerOf,
  takesAll,
  waitingOn,
  withoutForgotten,
  withoutRefused,
} from './openOffers';
import { isNamed, isSameTitle, matchTitles } from './tasks/matchTasks';
import { idsOn, isIt } from './tasks/meantTasks';
import { isToAdd, offeredItems, offerTogether } from './tasks/questions';

type Message = Said['before'][number];

/**
 * Who writes on without a yes or a no hasn't turned down what was offered. One thing is asked at a time, and the other
 * offers wait on its message; what is to go on the list is offered together. A yes is for what stands right above it, so
 * an offer is made again only while it is new and the list is spoken of, or when somebody wants to see the list. Any other
 * talk only keeps it.
 */
export function withOffers(answers: Answer[], offers: Answer[], said: Said): Answer[] {
  const [asked] = said.before;
  const last = answers.at(-1);
  // "Forget the milk" took that off the list, and leaves the oat milk alone, which is only offered.
  const isOffList = answers.some(isRemoval);
  const isStruck = !isOffList && isForgetting(said);
  const isRefused = !isStruck && (yesOrNo(said.text) === false || NO_SENTENCE.test(said.text));
  const isToIt = asked?.metadata.undo
    ? isPlainAnswer(said.text)
    : isRefused || yesOrNo(said.text) !== null || isTakingBack(said);
  const isAnswered = (isToIt && !isStruck) || answers.some(({ isAnswer }) => isAnswer);
  // Who says no has heard enough of what was lately offered, but "nah, not hungry" may be said of anything.
  const isOff = isRefused && isToIt && (!!asked?.metadata.question || isPlainAnswer(said.text));
  const isOver = (offer: Answer) => (isOff || takesAll(said)) && isRecent(offer, said);
  // What other devices have heard since then tells what is open by now; a no is only for what stands above it.
  const newest = said.since.find(({ isUser }) => !isUser);
  const known = newest ? [...offerOf(newest, said), ...waitingOn(newest)] : waitingOn(asked);
  const leftOf = (offer: Answer) =>
    newest && isOff ? withoutRefused(offer, asked?.metadata.question, said) : isOver(offer) ? [] : [offer];
  const left = isFresh(said, DAY_MS) ? known.flatMap(leftOf) : [];
  const all = [...(isAnswered || newest ? [] : offerOf(asked, said)), ...offers, ...left];
  const open = all
    .filter((offer) => offers.includes(offer) || !isUnclear(offer))
    .filter((offer) => offers.includes(offer) || !isSettled(offer, answers, said))
    .flatMap((offer) => (isOffList ? offer : withoutForgotten(offer, said)))
    .flatMap((offer) => (offers.includes(offer) ? offer : asOfNow(offer, said)));
  if (!last || !open.length) return answers;

  const { question, ...metadata } = last.metadata ?? {};
  const isEmpty = Object(question).command === 'unload';
  const isAsking = !!question && !isEmpty;
  const isList = isEmpty || last.action?.type === 'TASKS_QUERIED';
  // Who tells what they have done is not asked about something else.
  const isTicked = last.metadata?.taskStatus === 'COMPLETED';
  const isNext = isAsking || isAnswered || !!offers[0] || (!isTicked && /TASK/.test(`${last.action?.type}`));
  // "When is lunch?" has two answers while a new time for it waits for a yes.
  const isOfTold = ({ metadata }: Answer) =>
    !isAsking && !!changeIn(metadata?.question)?.ids.some((id) => idsOn(last.metadata).includes(`${id}`));
  // A yes after other talk is asked what it is for.
  const isOnlyYes = yesOrNo(said.text) === true && !answers[1] && !hasActed(last) && !!last.metadata?.topic;
  // Who was told of it beside two other things has heard it.
  const isHeard = ({ metadata }: Answer) => !isOnlyYes && Number(metadata?.repeats ?? 0) > 1;
  // Whoever said yes to one thing may do so twice, or take it back, and means no deletion that waits behind it.
  const isUnasked = (offer: Answer) => !isOnlyYes && isToDelete(offer.metadata?.question, said);
  // A plan for a medicine is offered once, whatever else is spoken of.
  const isOnce = (offer: Answer) => !isOnlyYes && !!Object(Object(offer.metadata?.question).values).medicine;
  const isNow = (offer: Answer) =>
    offers.includes(offer) ||
    (isList && !isOnce(offer) && !isHeard(offer)) ||
    isOfTold(offer) ||
    (isNext &&
      !isOnce(offer) &&
      !Object(offer.metadata?.question).asksTime &&
      !isStruck &&
      isRecent(offer, said) &&
      !isHeard(offer) &&
      !isUnasked(offer));
  const again = open.filter(isNow);
  const kept = open.filter((offer) => !again.includes(offer));
  const [next, ...waiting] = offerTogether(again, isAsking ? last : null, said);
  const told = answers.slice(0, -1);
  if (!next)
    return [...told, { ...last, metadata: { ...last.metadata, waiting: [...waitingOn(last), ...kept] } }];
  // What is offered together is as old as its first part.
  const times = again.map(({ metadata }) => Number(metadata?.offeredAt ?? said.now));
  const isJoined = next !== last && !again.includes(next);
  const repeats = Math.max(0, ...again.map(({ metadata }) => Number(metadata?.repeats ?? 0)));
  const asking = {
    ...next,
    metadata: {
      ...next.metadata,
      ...(isJoined && { offeredAt: Math.min(...times) }),
      ...(next !== last && { repeats: repeats + Number(!isAsking) }),
      // An answer to several things told in one breath may bring more than one offer.
      waiting: [...new Set([...waitingOn(next), ...waitingOn(last), ...waiting, ...kept])],
    },
  } as Answer;
  if (isAsking) return [...told, asking];
  if (isAnswered || offers[0]) return isOnlyYes ? [asking] : [...answers, asking];
  // "Your list is empty", but no "write me what's in your head"
  const text = isEmpty ? `${/^.+?[.。]/u.exec(last.text)}` : last.text;
  const offered = asking.text;
  // "When is the exam?", which is only offered so far
  const { unlisted } = metadata;
  if (unlisted && matchTitles(`${unlisted}`, [{ title: offered }]).length)
    return [...told, { ...last, text: offered, metadata: { ...metadata, ...asking.metadata, offered } }];
  return [
    ...told,
    { ...last, text: `${text}\n\n${offered}`, metadata: { ...metadata, ...asking.metadata, offered } },
  ];
}

/**
 * What was offered again beside something else is only meant by a yes or a no, by its time, or by a name in it. What the
 * user said there was no answer to the offer before it, either.
 */
export function withoutOffer(before: Message[], text: string, language: ChatLanguage): Message[] {
  const [asked] = before;
  const { question, offered, undo, waiting } = asked?.metadata ?? {};
  if (!offered && (question || !waiting)) return before;
  const isTime = !undo && isIt(readTime(text, language)?.rest ?? text);
  const names = isToAdd(question)
    ? question.what.map((one) => (typeof one === 'string' ? one : one.matter))
    : [];
  // "Yes, but at half past eleven" corrects nothing that was done, and "no, the dentist is at 11" may.
  const isNo = !undo && (yesOrNo(text) === false || isOffAgain(text, language));
  const isAnswer = isPlainAnswer(text) || beginsWithYes(text) || isNo;
  const isToIt = isAnswer || isTime || (!undo && names.some((name) => isNamed(name, text)));
  const last = before.findIndex(({ isUser }) => isUser) + 1;
  const isOver = (at: number) => (at === 0 && !isToIt) || (last > 0 && at === last);
  return before.map((one, at) =>
    isOver(at) ? { ...one, metadata: { ...one.metadata, question: undefined } } : one,
  );
}

/** A yes after one question of the user's own is still said to the offer before it. */
export function withWaiting(before: Message[], text: string, language: ChatLanguage): Message[] {
  const [told, ...older] = before;
  const [offer, ...waiting] = told?.isUser ? [] : waitingOn(told);
  const asked = older.find(({ isUser }) => !isUser);
  const isAside = /[?？]$/.test(`${older.find(({ isUser }) => isUser)?.text}`.trim());
  const isOpen =
    offer?.text === asked?.text &&
    isNewThing(offer?.metadata?.question, language) &&
    !told?.metadata.question &&
    !/[?？]\s*$/.test(`${told?.text}`);
  if (!told || !offer || !isAside || !isOpen || yesOrNo(text) !== true) return before;
  return [
    { ...told, text: offer.text, metadata: { ...told.metadata, ...offer.metadata, waiting } },
    ...older,
  ];
}

/** "Which one do you mean?" and "when exactly?" are over once somebody speaks of something else: nothing is lost with them. */
function isUnclear({ metadata }: Answer): boolean {
  const { change, ids = [] } = changeIn(metadata?.question) ?? {};
  return ids.length > 1 || lacksTime(change);
}

const isRemoval = ({ metadata }: Answer): boolean => {
  const { each: [first] = [metadata?.undo] } = Object(metadata?.undo);
  return !!Object(first).lost;
};

/** Whether the tasks that an offer is about are gone, or something else was just done or asked with them. */
function isSettled(offer: Answer, answers: Answer[], said: Said): boolean {
  const ids = changeIn(offer.metadata?.question)?.ids;
  const isOfThem = (answer: Answer) =>
    (hasActed(answer) || !!answer.metadata?.question) &&
    idsOn(answer.metadata).some((id) => ids?.includes(Number(id)));
  // Nobody needs two plans or reminders for one medicine.
  const medicineOf = (one: Answer) => Object(Object(one.metadata?.question).values).medicine;
  const medicine = medicineOf(offer);
  if (
    medicine &&
    answers.some(
      (answer) => medicineOf(answer) === medicine || (hasActed(answer) && answer.text.includes(medicine)),
    )
  )
    return true;
  // "The parcel not until wednesday" is about the parcel that was offered for tomorrow.
  const titles = answers.flatMap(({ metadata }) =>
    [metadata?.task, ...(metadata?.batchTasksResults ?? [])].flatMap((one) => one?.title ?? []),
  );
  const isTold = ({ matter }: { matter: string }) => titles.some((title) => isSameTitle(matter, title));
  const items = offeredItems(offer.metadata?.question, said);
  if (items.length && items.every(isTold)) return true;
  return !!ids && (answers.some(isOfThem) || !said.openTasks().some(({ id }) => ids.includes(id)));
}

/** "No. I can't face any of that today" */
const NO_SENTENCE = new RegExp(`^(?:${wordsFor('firstNo')})\\s*[.!…。！]`, 'iu');
