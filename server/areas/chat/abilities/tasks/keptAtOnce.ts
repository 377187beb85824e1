import type { Service } from '../../../../core/area';
import { taskActions } from '../../../tasks/taskActions';
import type { StoredTask } from '../../../tasks/taskStore';
import type { Ability, Answer, Said } from '../../assistantTypes';
import { ALSO } from '../../understanding/correctionWords';
import { groceryIn } from '../../understanding/groceryWords';
import { CAME, LEFT, USED } from '../../understanding/householdWords';
import { isLeftOver, isUnsure } from '../../understanding/leftOver';
import { isLikely, isPossible, isSure, NEW_TO_DO } from '../../understanding/likely';
import { readTime, timeRuns } from '../../understanding/readTime';
import { isAsked } from '../../understanding/reserves';
import { LEFT_OUT, NOT, reservesOf, STAYS } from '../../understanding/reserveWords';
import { hearTaskCommand, isReminder } from '../../understanding/taskCommands';
import { TO_BUY } from '../../understanding/taskWords';
import { thingsFor } from '../../understanding/thingsIn';
import { OUTSIDE_BRACKETS, PAUSES } from '../../understanding/wishWords';
import { asWord } from '../../understanding/words';
import { yesOrNo } from '../../understanding/yesOrNo';
import { hasActed, isFresh, UNDO } from '../areaMemory';
import { leftOpen } from '../lateAnswers';
import { addedIn, plannedAs } from '../onlyWhole';
import { smallTalk } from '../smallTalk';
import { tryOut } from '../tryOut';
import { addTasks, BETWEEN_FEASTS, itemIn, type Planned } from './addTasks';
import { askWhich } from './changeTask';
import { isOver } from './goingOn';
import { boughtThing, isNamed, isSameTitle } from './matchTasks';
import { isToAdd, offeredItems, offerItems } from './questions';
import { putRight } from './taskAnswer';

/**
 * Hardly anybody taps a yes for each thing that comes to mind, and what only waits for one is missing on the list by the
 * evening. So what is plainly to be done goes there at once, and off it by a word.
 */
export function keptAtOnce(service: Service, ability: Ability): Ability {
  const actions = taskActions(service);
  const attempt = tryOut(service);
  return (said) => asOffer(said) ?? keep(ability(said), said);

  function keep(answer: Answer | null, said: Said): Answer | null {
    const { question, waiting } = answer?.metadata ?? {};
    const { asksTime, asksIfDone } = Object(question);
    const items = asksTime || asksIfDone ? [] : allInRow(offeredItems(question, said), said);
    if (answer && !question && !hearTaskCommand(said.text, said.language))
      return { ...answer, ...keptOf(answer, said) };
    if (!answer || !items.length || !isPlain(said, items) || isLeftOver(said, answer.text)) return answer;
    // Its reminders stand only in the sentence.
    const isAll = items.length === offeredItems(question, said).length;
    const whole = isToAdd(question) || answer.earlier?.length || !isAll ? null : attempt(said, asSure);
    const done = whole ?? addTasks(items, items[1] ? null : (items[0]?.time ?? null), said, actions);
    const earlier = [...(answer.earlier ?? []), ...(done.earlier ?? [])];
    const kept = { text: answer.text, question };
    return { ...done, metadata: { ...done.metadata, waiting, kept }, earlier };
  }

  /** "Just the first two", "not the milk" and "yes but tom at 5" say what of it is wanted, as if it had only been offered. */
  function asOffer(said: Said): Answer | null {
    const [last, ...older] = said.before;
    const { text, question } = Object(last?.metadata.kept);
    if (!last || !question || !isFresh(said)) return null;
    if (yesOrNo(said.text)) return leftOpen(said) ?? smallTalk(said);
    // "Bought milk" is said of what is on the list.
    if (isLikely(said.text, said.language, DEED)) return null;
    const names = offeredItems(question, said).map(({ matter }) => matter);
    const more = andMore(names, said);
    if (more.length) {
      const added = addTasks(more, null, { ...said, isToBuy: true }, actions);
      // "And no bread actually" may take it off, "there's no bread left" doesn't: so they are asked.
      const parts = said.text.split(PAUSES).filter(Boolean);
      const denied = parts.filter(
        (part) => (NOT.test(part) || part.search(LEFT_OUT) >= 0) && !STAYS.test(part),
      );
      const isDenied = ({ title }: StoredTask) => denied.some((part) => isNamed(boughtThing(title), part));
      const gone = said.openTasks().filter(isDenied);
      return gone.length ? { ...askWhich({ command: 'remove' }, gone, said), earlier: [added] } : added;
    }
    return attempt(said, (trying) => {
      const undone = ability({ ...trying, ...UNDO });
      if (!undone?.metadata?.undoneMessageId) return null;
      const answer = ability({
        ...trying,
        before: [{ ...last, text, metadata: { question, waiting: last.metadata.waiting } }, ...older],
      });
      const { batchTasksResults: were = [] } = last.metadata;
      if (!answer || !isChoice(answer, names, were, said)) return null;
      if (answer.earlier?.length) return answer;
      // All of it went off the list for that, and who says "undo" next wants it there again.
      const { redo } = undone.metadata;
      const isNo = !hasActed(answer);
      const undo = isNo ? redo : { each: [answer.metadata?.undo, redo] };
      const isChosen = !isNo && addedIn([answer]).length < names.length;
      const metadata = { ...answer.metadata, undo, isChosen };
      const told = isNo ? undone.text : (putRight(answer, were, said) ?? answer.text);
      return { ...answer, text: told, metadata };
    });
  }

  function asSure(said: Said): Answer | null {
    const done = ability({ ...said, isSure: true });
    const all = done ? [...(done.earlier ?? []), done] : [];
    return all.every((one) => addedIn([one])[0]) ? done : null;
  }
}

type Added = ReturnType<typeof addedIn>;

/** Whether an answer takes some of the things that were kept, or takes them in another way. */
function isChoice(answer: Answer, names: string[], were: Added, { text, language }: Said): boolean {
  const all = [...(answer.earlier ?? []), answer];
  const isOfIt = addedIn(all).some(({ title = '' }) => names.some((name) => isSameTitle(name, title)));
  // "Delete all my tasks" is an order of its own, and has to be asked about.
  const isOrder = all.some((one) => hasActed(one) && !addedIn([one])[0]);
  // "Add milk and butter" is no answer to it, and takes nothing off the list; and nothing of it is only offered again.
  const isMeant = answer.isAnswer && ((isOfIt && hasActed(answer)) || yesOrNo(text) === false);
  if (!isMeant || isOrder || isToAdd(answer.metadata?.question)) return false;
  // "Move both to the 8th" is no choice of them: they would stay as they were.
  return !readTime(text, language) || timesOf(addedIn(all)) !== timesOf(were);
}

const timesOf = (all: Added): string =>
  JSON.stringify(all.map(({ title, startAt, dueAt, rruleString }) => [title, startAt, dueAt, rruleString]));

const DEED = /^(?:task\.finish|habit\.done|food\.(?:put|eat)|meal|water|dose)/;

/** "Milk, eggs, bread" is put on the list by itself, and "just the eggs" is said to that as to an offer. */
function keptOf(answer: Answer, said: Said): Pick<Answer, 'metadata'> | null {
  const added = answer.earlier?.length ? [] : addedIn([answer]);
  if (!added[1] || answer.metadata?.kept) return null;
  const items = added.map((task) => plannedAs(task, said));
  // Nobody is offered what is on the list, and there they are by now.
  const isOlder = ({ id }: StoredTask) => !added.some(({ taskId }) => taskId === String(id));
  const { text, metadata } = offerItems(items, {
    ...said,
    openTasks: () => said.openTasks().filter(isOlder),
  });
  return { metadata: { ...answer.metadata, kept: { text, question: metadata?.question } } };
}

/** "Maybe call the plumber" */
const MAYBE = asWord('maybe');

/** "In my head: tax return, ring mum, that noise in the van": whoever lists things behind a colon means each of them. */
function allInRow(items: Planned[], said: Said): Planned[] {
  const parts = (/^[^:\n]{3,40}:\s+([^:\n]+)$/u.exec(said.text)?.[1] ?? '').split(IN_ROW).filter(Boolean);
  const row = parts.map((part) => itemIn(part, said));
  // "The washing's been in the machine since yesterday" isn't due then.
  const isLater = ({ time }: Planned) => !isOver(time, said.now);
  return items[1] && row[items.length]
    ? row.map((one) => (isLater(one) ? one : { ...one, time: null }))
    : items;
}

const IN_ROW = new RegExp(`${OUTSIDE_BRACKETS},\\s+`, 'u');

/** "Oh and milk and those small yoghurts", said right after something to buy: the list goes on. */
function andMore(names: string[], { text, language }: Said): string[] {
  const rest = text.replace(ALSO, '');
  const isMore = rest !== text && names.some(groceryIn) && !!groceryIn(rest);
  return isMore && !CAME.test(text) && !isAsked(text, language) && !readTime(text, language)
    ? thingsFor('food.out', rest, language).map(({ name }) => name)
    : [];
}

/** What others wrote: summarize "Call mom at 5." */
const QUOTED = /[“”«»「」]|"[^"]{10,}"/;

/** Whether nothing in the words is a doubt, a condition or a choice, and each time that was told has its thing. */
function isPlain({ text, language, now, zone }: Said, items: Planned[]): boolean {
  const time = readTime(text, language, now, zone);
  // "And bread"
  const isMore = text.search(ALSO) === 0 && items.every(({ matter }) => groceryIn(matter));
  return (
    (isSure(text, language, NEW_TO_DO) || isMore) &&
    !MAYBE.test(text) &&
    !QUOTED.test(text) &&
    !isAsked(text, language) &&
    !isUnsure(text) &&
    text.search(reservesOf(language)) < 0 &&
    !BETWEEN_FEASTS.test(text) &&
    !isPossible(text, language, /^focus/) &&
    !time?.isWrong &&
    !time?.isOpen &&
    // Who wants to be reminded is asked when.
    (!isReminder(text) || items.every((item) => item.time)) &&
    // "One pack of butter left" wants none yet.
    !LEFT.test(text) &&
    !USED.test(text) &&
    (items.length < 2 || timeRuns(text, language).length <= items.length) &&
    // "She wants a badger now" is no errand, unless its user speaks of buying.
    items.every(({ matter }) => boughtThing(matter) === matter || groceryIn(matter) || TO_BUY.test(text)) &&
    // "No more work" puts none on the list.
    (!isLikely(text, language, /^food\.out/) || items.some(({ matter }) => groceryIn(matter)))
  );
}
