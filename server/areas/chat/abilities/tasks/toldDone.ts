import type { Service } from '../../../../core/area';
import { remembered } from '../../../../core/remembered';
import { HOUR_MS } from '../../../../core/wallClock';
import { beginTime } from '../../../tasks/dueTime';
import { taskActions } from '../../../tasks/taskActions';
import type { StoredTask } from '../../../tasks/taskStore';
import { appTexts } from '../../answers/appTexts';
import { fresh } from '../../answers/say';
import { SMALL_TALK } from '../../answers/smallTalk';
import { TASK_TEXTS } from '../../answers/taskTexts';
import { isWholeDay } from '../../answers/timeTexts';
import type { Ability, Answer, Said } from '../../assistantTypes';
import { CORRECTING } from '../../understanding/correctionWords';
import type { ChatLanguage } from '../../understanding/languageOf';
import { isLikely, isSure } from '../../understanding/likely';
import { readTime } from '../../understanding/readTime';
import { isAsked } from '../../understanding/reserves';
import { HALF_DONE, NEARLY, NOT } from '../../understanding/reserveWords';
import { hearTaskCommand } from '../../understanding/taskCommands';
import { LOSS } from '../../understanding/tellingWords';
import { dosePartsIn } from '../../understanding/toldDose';
import { PAUSES } from '../../understanding/wishWords';
import { asWordOf, LATIN, wordsFor, wordsOf } from '../../understanding/words';
import { yesOrNo } from '../../understanding/yesOrNo';
import { hasActed, isButton } from '../areaMemory';
import { saidAfter } from '../saidThen';
import { tryOut } from '../tryOut';
import { changeTask } from './changeTask';
import {
  canBeDeed,
  doneFit,
  hasDeed,
  hasOwnDeed,
  isBareDeed,
  isDeedTold,
  isSettledTold,
  isSpokenOf,
  namesOther,
  namesThing,
} from './doneFit';
import { isNamed, isThingToBuy, shareIn } from './matchTasks';
import { tasksBy } from './meantTasks';
import type { Change, Question } from './question';
import { isToAdd, itemsOf } from './questions';
import { isNext, isWhole, taskChanger } from './taskChanger';

/** Nobody tells what they have done in more signs. */
const MOST_SIGNS = 250;

/**
 * Who plainly tells that one thing of the list is done is believed at once: "sent the invoice!! harlow owes me 650",
 * "walked biscuit, sent the invoice". What else they say is heard by the others, but for remarks. Where nothing on the list
 * fits, nobody is asked whether some other thing is done, and it is nothing new to do, either.
 */
export function toldDone(service: Service, ability: Ability): Ability {
  const { changeEach } = taskChanger(service);
  const actions = taskActions(service);
  const attempt = tryOut(service);

  return (said) => {
    const { text, language, request, before } = said;
    const isElse = said.hasPictures || request.chatMode || request.isModeEntry || text.length > MOST_SIGNS;
    if (isElse || isButton(said) || yesOrNo(text) !== null || isAsked(text, language)) return ability(said);
    const parts = partsIn(text, language);
    const clauses = parts.map((part) => part.clause);
    const told = clauses.filter((clause) => isTold(clause, said));
    const open = said.openTasks().filter((task) => isMeantSo(task, said));
    const done = told.map((clause) => (isOfTask(clause, language) ? doneBy(clause, open, said) : null));
    // "School rang already, inhaler sorted": each tells a part of it.
    const near = told.map((clause) => open.filter(({ title }) => doneFit(clause, title, language)));
    const [both, other] = open.filter((task) => near.filter((tasks) => tasks.includes(task)).length > 1);
    if (both && !other) for (const [at, tasks] of near.entries()) if (tasks.includes(both)) done[at] ??= both;
    const tasks = [...new Set(done.flatMap((task) => task ?? []))];
    // "Done with the gym and the dentist", "I called the bank, but nobody answered"
    const isOrder = told.some((one) => hearTaskCommand(one, language)?.command === 'finish');
    const isOnList = (clause: string) =>
      said.openTasks().some(({ title }) => isNamed(clause, title) || isNamed(title, clause));
    const goesOn = (clause: string) =>
      (BUT_NOT.test(clause) && clause !== clauses[0]) ||
      (isOrder &&
        !told.some((one, at) => one === clause && done[at]) &&
        !readTime(clause, language) &&
        isOnList(clause));
    if (tasks.length && clauses.some(goesOn)) return ability(said);
    if (!tasks.length) return withoutGuess(clauses, told, said);
    const { command, ids = [] } = Object(before[0]?.metadata.question) as {
      command?: string;
      ids?: number[];
    };
    const finish: Change = { command: 'finish' };
    const answer: Answer = {
      ...(tasks[1] ? changeEach(finish, tasks, said) : changeTask(finish, tasks, said, actions)),
      isWhole: true,
      isEachHeard: true,
      // "Sent", after a timer was offered for it, needs none.
      isAnswer:
        isBareDeed(text, language) || (command === 'change' && tasks.some(({ id }) => ids.includes(id))),
    };
    return andRest(answer, (clause) => !done[told.indexOf(clause)], said);
  };

  /** What else was said is answered behind it, but for remarks. */
  function andRest(answer: Answer, isLeft: (clause: string) => boolean, said: Said): Answer {
    const restOf = (whole: string) => {
      const parts = partsIn(whole, said.language);
      const left = parts.filter(({ clause }) => isLeft(clause) && !isRemark(clause, said.language));
      // What stood side by side stays so.
      return left
        .map(({ start, end }, at) => {
          const next = parts[parts.findIndex((part) => part.start === start) + 1];
          return (
            whole.slice(start, next === left[at + 1] ? next?.start : end) +
            (left[at + 1] && next !== left[at + 1] ? ', ' : '')
          );
        })
        .join('');
    };
    const text = restOf(said.text);
    const written =
      partsIn(said.written, said.language).length === partsIn(said.text, said.language).length
        ? restOf(said.written)
        : text;
    const next = text && ability(saidAfter([answer], { ...said, text, written, whole: text }));
    return next ? { ...next, earlier: [answer, ...(next.earlier ?? [])] } : answer;
  }

  /** Whoever did something that is on no list hears that it counts. */
  function withoutGuess(clauses: string[], told: string[], said: Said): Answer | null {
    const { language } = said;
    const isWrong = (one: Answer) => isGuess(one, clauses, said) || isNewFrom(one, told, said);
    let heard: Answer | null = null;
    const answer = attempt(said, (trying) => {
      heard = ability(trying);
      const all = heard ? [...(heard.earlier ?? []), heard] : [];
      const right = all.filter((one) => !isWrong(one));
      if (right.length === all.length) return heard;
      // "In 10 minutes, I'm still on my way" puts it off, and asks nothing besides.
      const last = all.some((one) => hasActed(one) && isWrong(one)) ? undefined : right.pop();
      return last && [...right, last].some(hasActed) ? { ...last, earlier: right } : null;
    });
    // Who feels bad about it wants to hear of that.
    if (answer || (!heard && isLikely(said.text, language, TROUBLED))) return answer;
    const isDeed = (clause: string) => told.includes(clause) && isDeedTold(clause, language);
    const isDone = (clause: string) =>
      isDeed(clause) || (told.includes(clause) && isSettledTold(clause, language));
    // Half of it is no little thing, but it isn't done.
    const isPart = clauses.some((clause) => isOnlyPart(clause, language));
    if (!(heard ? isPart || clauses.some(isDone) : told.some((clause) => isDeedTold(clause, language, true))))
      return null;
    const text = isPart ? fresh(SMALL_TALK[language].proud, said) : TASK_TEXTS[language].finishedUnlisted;
    const isBeside = !!heard && clauses.some(isDeed);
    return andRest({ text, isWhole: true, isEachHeard: true }, (clause) => isBeside && !isDeed(clause), said);
  }
}

const BUT_NOT = new RegExp(
  `^(?:(?:${wordsFor('but')}) (?=.*(?:${NOT.source})))?(?:.*(?<!\\p{L})(?:${wordsFor('nobody', LATIN)})(?!\\p{L})|(?<=^(?:${wordsFor('but')}) ))`,
  'iu',
);

const TROUBLED = /^(?:angry|sad|tired|sick|others)$/;

/** Whether it is asked about a task of which nobody spoke: "texted mum" is not said of "Mum's tax form". */
function isGuess({ metadata }: Answer, clauses: string[], said: Said): boolean {
  const question = Object(metadata?.question) as Partial<Extract<Question, { command: 'change' }>>;
  if (question.command !== 'change' || question.change?.command !== 'finish') return false;
  const { language } = said;
  const asked = said.openTasks().filter(({ id }) => question.ids?.includes(id));
  if (clauses.some((clause) => isOnlyPart(clause, language))) return true;
  const last = tasksBy('it', said);
  const isDone = (clause: string) =>
    hasDeed(clause, language) || isSettledTold(clause, language) || /^(?:ja|ko|zh)/.test(language);
  return !clauses.some((clause) =>
    asked.some(
      (task) =>
        doneFit(clause, task.title, language) ||
        (isDone(clause) && namesThing(clause, task.title, language)) ||
        (last.includes(task) && !namesOther(clause, language)),
    ),
  );
}

/** "Facture du musée partie" is nothing to do. */
function isNewFrom({ action, metadata = {} }: Answer, told: string[], said: Said): boolean {
  const { task, batchTasksResults = task ? [task] : [], question } = metadata;
  const made = /TASKS?_CREATED$/.test(`${action?.type}`)
    ? batchTasksResults.map(({ title = '' }) => title)
    : [];
  const offered = isToAdd(question) ? itemsOf(question, said).map(({ matter }) => matter) : [];
  // "2 packed lunches" are still to be made.
  const isSaidOf = (title: string) => (clause: string) =>
    isNamed(title, clause) &&
    (isBareDeed(clause, said.language) || isLikely(clause, said.language, /^(?:task\.finish|habit\.done)/));
  const isDeed = (title: string) =>
    isDeedTold(title, said.language) && !ARRANGED.test(title) && told.some(isSaidOf(title));
  return [...made, ...offered].some(isDeed);
}

/** The one task that a clause tells of, also where it was named right before: "trip money! did i pay that", "paid it now". */
function doneBy(clause: string, open: StoredTask[], said: Said): StoredTask | null {
  const { language, before, now } = said;
  const fits = open.filter(({ title }) => doneFit(clause, title, language) === 2);
  if (fits.length) return onlyOne(fits, clause);
  if (!isBareDeed(clause, language)) return null;
  const called = open.filter(({ title }) => canBeDeed(clause, title, language, true));
  // "Called them" may be all of these.
  if (called[1] && SEVERAL.test(clause)) return null;
  const lately = before.filter(({ isUser, at = now }) => isUser && now - at < HOUR_MS).slice(0, 2);
  for (const { text } of lately) {
    const named = open.filter(
      ({ title }) => isSpokenOf(title, text, language) && canBeDeed(clause, title, language),
    );
    if (named.length) return onlyOne(named, text);
  }
  const [task, ...others] = called;
  return task && !others.length ? task : null;
}

const SEVERAL = /(?<!\p{L})(?:them|those|both|all|ihnen|beide|alle|leur|les|los|las|li)(?!\p{L})/iu;

/** What is called by all of its name is meant rather than what has more in its own. */
function onlyOne(tasks: StoredTask[], text: string): StoredTask | null {
  const shares = tasks.map(({ title }) => shareIn(title, text));
  const best = Math.max(...shares);
  const [task, ...others] = tasks.filter((_, at) => shares[at] === best);
  return task && !others.length ? task : null;
}

/** Of what comes again the next one isn't done yet, nor is an appointment that is still to come; the shopping has its own way. */
function isMeantSo(task: StoredTask, said: Said): boolean {
  const { now, zone, language } = said;
  const at = beginTime(task, zone);
  const isToCome = at !== null && at > now + HOUR_MS && !isWholeDay(at, zone);
  return (
    isWhole(task) &&
    !isNext(task, said) &&
    !(isToCome && !hasOwnDeed(task.title, language)) &&
    !isThingToBuy(task) &&
    // "Break's over" is said to the timer, which put that on the list.
    task.title !== appTexts(language)('focus.break_end_title')
  );
}

/** Whether somebody surely tells what is so, and leaves nothing of it out. */
function isTold(clause: string, { language, now, zone }: Said): boolean {
  const time = readTime(clause, language, now, zone);
  const { command = 'report' } = hearTaskCommand(clause, language) ?? {};
  return (
    !/[?？]/.test(clause) &&
    /^(?:finish|report|mention)$/.test(command) &&
    !(time && (time.repeat || time.at > now)) &&
    !isOnlyPart(clause, language) &&
    ![NOT, NEARLY, LOSS, asWordOf(language, 'stillTo')].some((words) => words.test(clause))
  );
}

const isOnlyPart = (clause: string, language: ChatLanguage): boolean =>
  HALF_DONE.test(clause) || (asWordOf(language, 'onlyPart').test(clause) && !readTime(clause, language));

/** "Jetzt genommen" is said of a medicine. */
const isOfTask = (clause: string, language: ChatLanguage): boolean =>
  !isLikely(clause, language, /^(?:dose|water|sleep)/) &&
  !dosePartsIn(clause, language).some(({ kind }) => kind === 'taken');

/** "Karen happy", "harlow owes me 650", "on a friday at 11pm": nothing is to be done with it. */
function isRemark(clause: string, language: ChatLanguage): boolean {
  const time = readTime(clause, language);
  return (
    !/[?？]/.test(clause) &&
    !(time && /\p{L}{3}/u.test(time.rest)) &&
    /^(?:mention|none)$/.test(hearTaskCommand(clause, language)?.command ?? 'none') &&
    !isSure(clause, language, /^(?:task|food|meal|water|dose|habit|goal|note|cycle|focus)/)
  );
}

/** What was only agreed on is still to come: "vet booked". */
const ARRANGED =
  /book|schedul|reserv|plan|mov|confirm|agree|offer|invit|buch|verein|ausgemacht|verschoben|eingeladen|réserv|prév|fixé|déplac|quedad|concert|prenot|fissat|spostat/iu;

/** Between two things that are told; "mama angerufen sie is sauer" are two as well, and "chez elle" is one. */
const betweenIn = remembered(
  20,
  (language: ChatLanguage) =>
    new RegExp(
      `${PAUSES.source.replace('(?<end>', '(?:')}|(?<!(?<!\\p{L})(?:${wordsOf(language, 'ofWhat')}|when|if|than|que|comme))\\s+(?=${wordsOf(language, 'theyThen')})`,
      'giu',
    ),
);

/** The parts of a text, with their places in it. */
function partsIn(text: string, language: ChatLanguage): { clause: string; start: number; end: number }[] {
  const ends = [...text.matchAll(betweenIn(language))].map(
    ({ index, 0: pause }) => [index, index + pause.length] as const,
  );
  return [...ends, [text.length, text.length] as const]
    .map(([end], at) => ({ start: ends[at - 1]?.[1] ?? 0, end }))
    .map((part) => ({ ...part, clause: withoutFirst(text.slice(part.start, part.end)) }))
    .filter(({ clause }) => /[\p{L}\p{N}]/u.test(clause));
}

/** "I mean i've walked biscuit", but "no" may belong to it: "no he terminado". */
const withoutFirst = (words: string): string => (NOT.test(words) ? words : words.replace(CORRECTING, ''));
