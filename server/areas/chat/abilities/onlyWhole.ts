import type { Service } from '../../../core/area';
import { taskActions } from '../../tasks/taskActions';
import { IN_PASSING_TEXTS } from '../answers/inPassingTexts';
import { say, withoutButtons, yesAndNo } from '../answers/say';
import { TASK_TEXTS } from '../answers/taskTexts';
import { whenText } from '../answers/timeTexts';
import type { Ability, Answer, Said } from '../assistantTypes';
import { ONLY_TALK } from '../understanding/examples/meanings';
import { isLeftOver } from '../understanding/leftOver';
import { matterOf } from '../understanding/matterOf';
import { chanceOf, namesFor, PAUSE } from '../understanding/meaningOf';
import { readTime, type SpokenTime, timeRuns } from '../understanding/readTime';
import { hearTaskCommand, isReminder } from '../understanding/taskCommands';
import { AND_ALSO } from '../understanding/taskWords';
import { sizeOf } from '../understanding/toDosIn';
import { isNew, wishesOf } from '../understanding/wishesOf';
import { yesOrNo } from '../understanding/yesOrNo';
import { afterYes, type Unsure } from './afterYes';
import { isTakingBack } from './areaMemory';
import { addTasks, MOST_TASKS } from './tasks/addTasks';
import { listed } from './tasks/tellTasks';
import { tryOut } from './tryOut';

const AREA = 'whole';

/**
 * The one check that all abilities pass. What was said may hold more than what was done with it: "delete everything
 * except the dentist", "is that too early?". Then nothing has happened, and a yes is asked for.
 */
export function onlyWhole(service: Service, ability: Ability): Ability {
  const attempt = tryOut(service);
  const actions = taskActions(service);

  return afterYes(AREA, (said) => {
    if (said.isSure || yesOrNo(said.text) !== null || isTakingBack(said)) return ability(said);
    let unsure: Answer[] = [];
    const done = attempt(said, (trying) => {
      const answer = ability(trying);
      const all = answer ? [...(answer.earlier ?? []), answer] : [];
      const isWhole =
        answer?.isWhole ??
        !(
          isLeftOver(said, all.map((one) => toldBy(one, said)).join('\n')) ||
          isTorn(said, all) ||
          doubtIn(said, all) > MOST_DOUBT ||
          (isTold(said) && mentionedIn(said, all).length > 0)
        );
      if (!all.some(hasActed) || isWhole) return answer;
      unsure = all;
      return null;
    });
    const time = !isTold(said) && isTorn(said, unsure) && wholeTime(said);
    if (time) return addTasks([matterOf(time.rest, said.language)], time, said, actions);
    return unsure.length ? ask(unsure, said) : done;
  });
}

/** The time of all that was said, where it has but one. */
function wholeTime({ text, language, now, zone }: Said): SpokenTime | null {
  const time = readTime(text, language, now, zone);
  return time && !time.isOpen && !time.before ? time : null;
}

const hasActed = ({ tools }: Answer): boolean => !!tools?.some(({ kind }) => kind === 'write');

/** The tasks that were made, by one or many. */
const addedIn = (answers: Answer[]) =>
  answers.flatMap(({ action, metadata }) =>
    /TASKS?_CREATED$/.test(action?.type ?? '') ? (metadata?.batchTasksResults ?? metadata?.task ?? []) : [],
  );

/** What was made of words that order nothing and answer no question. */
function mentionedIn({ text, language, before }: Said, answers: Answer[]) {
  const isOrdered =
    isReminder(text) || hearTaskCommand(text, language)?.command === 'add' || !!before[0]?.metadata.question;
  return isOrdered ? [] : addedIn(answers);
}

/** "Two for one at the chicken place today!" is hardly meant for the list. */
const isTold = (said: Said): boolean => {
  const time = wholeTime(said);
  return time?.names === 'day' && !time.repeat && chanceOf(said.text, said.language, ONLY_TALK) > 0.3;
};

/**
 * "Parents' evening at 5, Mr Okafor" is rather one thing than two, unless "and" joins them or each has its own time.
 */
function isTorn(said: Said, answers: Answer[]): boolean {
  const { text, language } = said;
  const added = mentionedIn(said, answers);
  const count = new Set(added.map(({ title }) => title)).size;
  const areFirst = timeRuns(text, language).map(({ end }) => /^\s*\p{L}/u.test(text.slice(end)));
  const isTimed = areFirst.length > 1 && new Set(areFirst).size === 1;
  return count === 2 && !isTimed && !AND_ALSO.test(text);
}

/** From here on a yes is asked for. */
const MOST_DOUBT = 8;
/** "Remind me to" */
const WORDS_OF_ORDER = 3;
/** A little more than a word. */
const AND_THEN = 1.3;

/**
 * How likely it is that something else was meant than what was added by the patterns of orders: the examples read other
 * names out of the same words, many words stand in no title, or there are several things and times.
 */
function doubtIn(said: Said, answers: Answer[]): number {
  const { text, language, before } = said;
  const titles = [...new Set(addedIn(answers).map(({ title = '' }) => title))];
  const isAnswer = titles.includes(TASK_TEXTS[language].wakeUp) || !!before[0]?.metadata.question;
  if (!titles.length || isAnswer || titles.length === MOST_TASKS || text.includes('\n')) return 0;
  const isFood = chanceOf(text, language, /^food/) > 0.5;
  const names = namesFor(isFood ? 'food.out' : 'task.add', text, language);
  const among = (ones: string[]) => (name: string) => Math.max(0, ...ones.map((one) => likeness(one, name)));
  const named = names.length ? Math.min(...titles.map(among(names))) : 1;
  // "The eggs are in the fridge, note all that" is for the fridge alone.
  if (answers.some((answer) => !addedIn([answer]).length))
    return named < 0.5 || chanceOf(text, language, /^(?:task|food\.out)/) < 0.1 ? Infinity : 0;
  const known = Math.min(named, ...names.map(among(titles)));
  const pieces = wishesOf(text, language).filter(({ wish }) => isNew(wish));
  const ordered = pieces.filter(({ wish, isListed }) => wish === 'add' && !isListed).length;
  const between = text.slice(text.indexOf(names[0] ?? ''), text.lastIndexOf(names.at(-1) ?? ''));
  const isParted = titles.length > 1 && PAUSE.test(between);
  const orders = ordered && !isParted ? pieces.length : ordered;
  const isSeveral = titles.length > Math.max(1, orders);
  // "Remind me at 5 of the sausages, they are still down in the cellar"
  if (!isSeveral && !isParted && orders > 0 && named >= 0.5) return 0;
  const runs = timeRuns(text, language);
  const bare = runs.reduce((rest, { words }) => rest.replace(words, ''), text);
  const rest = sizeOf(bare) - sizeOf(titles.join(' '));
  const isOneTime = orders > 0 && runs.length < 2 && known >= 0.5;
  // "The wedding is on Saturday, at 11 at the Lotus"
  if (isSeveral && isParted && !isOneTime && !isEachTimed(titles.length, said) && rest > AND_THEN)
    return Infinity;
  return rest - (orders && WORDS_OF_ORDER) + (isSeveral ? 4 : 0) + 5 * (1 - known);
}

/** Whether each of so many things has its day, or its hour, or none has any. */
function isEachTimed(count: number, { text, language }: Said): boolean {
  const times = timeRuns(text, language).map(({ words }) => readTime(words, language));
  const days = times.filter((time) => time?.names === 'day' && !time.before && !time.repeat).length;
  return !times.length || [days, times.length - days].includes(count);
}

/** How much of the shorter of two names is in the longer one, by two letters at a time, as words are inflected. */
function likeness(...names: string[]): number {
  const plain = names.map((name) => name.toLowerCase().replace(/\P{L}/gu, ''));
  const [short = '', long = ''] = plain.sort((one, other) => one.length - other.length);
  const pairs = short.length < 2 ? [short] : [...short].slice(1).map((_, at) => short.slice(at, at + 2));
  return short ? pairs.filter((pair) => long.includes(pair)).length / pairs.length : 0;
}

/** Offers to add things, and else names what it would do by what it would have answered. */
function ask(answers: Answer[], said: Said): Answer {
  const { messageId, language } = said;
  const told = answers.map((answer) => `> ${toldBy(answer, said).replaceAll('\n', '\n> ')}`).join('\n\n');
  const question: Unsure = { area: AREA, text: said.text, messageId, values: { told } };
  const added = addedIn(answers);
  const isOffer =
    answers.every((answer) => addedIn([answer]).length) && !added.some(({ rruleString }) => rruleString);
  const text = isOffer ? offerOf(added, said) : `${TASK_TEXTS[language].unsure}\n\n${told}`;
  return { text: text + yesAndNo(language), metadata: { question } };
}

function offerOf(added: ReturnType<typeof addedIn>, said: Said): string {
  const { language } = said;
  const rows = added.map(({ title = '', startAt, dueAt }): [{ title: string }, string] => {
    const at = startAt ?? dueAt;
    return [{ title }, at ? whenText(Date.parse(at), said) : ''];
  });
  const [[{ title }, when] = [{ title: '' }, ''], ...others] = rows;
  if (others.length)
    return listed(say(TASK_TEXTS[language].offerMany, { count: rows.length }), rows, language);
  return say(IN_PASSING_TEXTS[language]['task.add'], { title, when: when && ` (${when})` });
}

/** What was done, by name. */
const toldBy = ({ text, metadata }: Answer, said: Said): string =>
  metadata?.batchTasksResults ? offerOf(metadata.batchTasksResults, said) : withoutButtons(text);
