import type { Service } from '../../../core/area';
import { IN_PASSING_TEXTS } from '../answers/inPassingTexts';
import { say, withoutButtons, yesAndNo } from '../answers/say';
import { TASK_TEXTS } from '../answers/taskTexts';
import { whenText } from '../answers/timeTexts';
import type { Ability, Answer, Said } from '../assistantTypes';
import { SAME_DAY } from '../understanding/hourWords';
import { CAME } from '../understanding/householdWords';
import type { ChatLanguage } from '../understanding/languageOf';
import { isLeftOver } from '../understanding/leftOver';
import { chanceOf, chanceOfNames, readPlan } from '../understanding/meaningOf';
import { timeRuns } from '../understanding/readTime';
import { hearTaskCommand, isReminder } from '../understanding/taskCommands';
import { signsOf, timesIn } from '../understanding/time/composeTime';
import { sizeOf } from '../understanding/toDosIn';
import { yesOrNo } from '../understanding/yesOrNo';
import { afterYes, type Unsure } from './afterYes';
import { hasActed, isTakingBack } from './areaMemory';
import { MOST_TASKS } from './tasks/addTasks';
import { listed } from './tasks/tellTasks';
import { tryOut } from './tryOut';

const AREA = 'whole';

/**
 * The check that wishes pass, one or several. What was said may hold more than what was done with it: "delete everything
 * except the dentist", "is that too early?". Then nothing has happened, and a yes is asked for.
 */
export function onlyWhole(service: Service, ability: Ability): Ability {
  const attempt = tryOut(service);

  return afterYes(AREA, (said) => {
    if (said.isSure || yesOrNo(said.text) !== null || isTakingBack(said)) return ability(said);
    let unsure: Answer[] = [];
    const done = attempt(said, (trying) => {
      const answer = ability(trying);
      const all = answer ? [...(answer.earlier ?? []), answer] : [];
      if (!all.some(hasActed)) return answer;
      const doubt = doubtIn(said, all);
      const isWhole = answer?.isWhole ?? !isLeftOver(said, all.map((one) => toldBy(one, said)).join('\n'));
      if (isWhole && !doubt) return answer;
      // What sounds like something else is for those who hear it in passing.
      if (doubt !== 'other') unsure = all;
      return null;
    });
    return unsure.length ? ask(unsure, said) : done;
  });
}

/** The tasks that were made, by one or many. */
const addedIn = (answers: Answer[]) =>
  answers.flatMap(({ action, metadata }) =>
    /TASKS?_CREATED$/.test(action?.type ?? '') ? (metadata?.batchTasksResults ?? metadata?.task ?? []) : [],
  );

/** Why the examples doubt what was added: it sounds like no thing to do ("other"), or like other things ("names"). */
function doubtIn({ text, written, language, before }: Said, answers: Answer[]): 'other' | 'names' | null {
  const titles = new Set(addedIn(answers).map(({ title }) => title));
  const count = titles.size;
  // "The capon and half a log cake, to be eaten by Wednesday": what isn't sure of is asked.
  const isPut = answers.some(({ tools }) => tools?.some(({ name }) => /Fridge/.test(name)));
  if (isPut && chanceOfNames('food.put', text, language) < 0.85 && sizeOf(text) > 12) return 'names';
  const isAsked = [before[0], ...answers].some((one) => one?.metadata?.question);
  if (!count || count === MOST_TASKS || text.includes('\n') || isAsked) return null;
  // "I've bought plasters, add them to the cabinet"
  if (!answers.every((one) => addedIn([one]).length)) return null;
  if (CAME.test(text) && chanceOf(text, language, /^food\.put/) > 0.5) return 'other';
  const isFood = chanceOf(text, language, /^food/) > 0.5;
  const chance = chanceOfNames(isFood ? 'food.out' : 'task.add', text, language);
  const runs = timeRuns(text, language);
  const told = [...titles, ...runs.map(({ words }) => words)].join(' ');
  const left = sizeOf(text) - sizeOf(told);
  if (left < 1 || (isOwnName([...titles].join(''), language) && sizeOf(text) < 10)) return null;
  // Right after something else, "and on that day at 7 take the cake along" hangs on what it was.
  const signs = signsOf(timesIn(text, language));
  const isOrder = isReminder(text) || hearTaskCommand(text, language)?.command === 'add';
  const isOwn = isOrder && !/b/.test(signs) && !SAME_DAY.test(written);
  const isOfLast = !!before[0]?.metadata.undo && !isOwn && (!isFood || !!runs.length) && sizeOf(text) > 5;
  const isTimed = /[cCPb]/.test(signs);
  // With each thing and hour it is likelier that a reason or another's time was taken for theirs.
  const isLong = left > (count > 1 && isTimed ? 2 : 6 / Math.max(1, runs.length));
  const sure = count > 1 && isTimed ? readPlan('task.add', text, language).chance : chance;
  const isVague = sizeOf(text) > 8 && sure < (count < 2 ? 0.25 : isTimed ? 0.85 : 0.5);
  return isOfLast || isLong || isVague ? 'names' : null;
}

/** "💊", and what the assistant itself calls it */
const isOwnName = (title: string, language: ChatLanguage): boolean =>
  title === TASK_TEXTS[language].wakeUp || !/\p{L}/u.test(title);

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
