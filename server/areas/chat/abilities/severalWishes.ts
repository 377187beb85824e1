import { notAll } from '../answers/notAll';
import type { Ability, Answer, Said } from '../assistantTypes';
import { signGoodUntil } from '../understanding/goodUntil';
import type { ChatLanguage } from '../understanding/languageOf';
import { chanceOf } from '../understanding/meaningOf';
import { readTime, type SpokenTime } from '../understanding/readTime';
import { isAsked } from '../understanding/reserves';
import { hearTaskCommand, isReminder } from '../understanding/taskCommands';
import { ABOUT_TEXT, LETTER } from '../understanding/tellingWords';
import { subjectIn } from '../understanding/topicOf';
import { isNew, type Piece, wishesOf } from '../understanding/wishesOf';
import { EXCLAIMED } from '../understanding/wishWords';
import { withHours } from '../understanding/withHour';
import { isButton } from './areaMemory';
import { firstOf } from './firstOf';
import { saidAfter } from './saidThen';
import { smallTalk } from './smallTalk';
import { listIn, MOST_TASKS, manyAdded } from './tasks/addTasks';
import { timeAfter } from './tasks/goingOn';
import { idsOn } from './tasks/meantTasks';
import type { Question } from './tasks/question';
import { offerToAddAll } from './tasks/questions';

/**
 * Lets abilities answer each thing that somebody wants in one message, after a word on what else they say; `aside` asks
 * whether something of that is meant for their lists, and `together` whether it is one wish after all.
 */
export function severalWishes(aside: Ability, together: Ability, ...abilities: Ability[]): Ability {
  const ability = firstOf(...abilities);
  return (asked) => {
    if (ABOUT_TEXT.test(asked.text) || LETTER.test(asked.text)) return null;
    const { language, now, zone } = asked;
    const signed = signGoodUntil(asked.text.replace(EXCLAIMED, ''), language, now, zone);
    const text = withHours(signed, language);
    const wishes = wishesOf(text, language);
    const [first] = wishes;
    // `wishesOf` leaves "remember that" out.
    const said = { ...asked, text: first && wishes.length === 1 ? first.text : text };
    const question = said.before[0]?.metadata.question as Question | undefined;
    // "The yoga teacher is ill, cancelled" tells of what is there, and of nothing new.
    const isNews =
      !question && wishes.every(({ wish }) => !wish || /^(?:area|list)$/.test(wish) || isNew(wish));
    const isPlain = wishes.every(({ wish }) => !wish || wish === 'mention');
    const known = isNews && chanceOf(asked.text, language, OF_OWN) > (isPlain ? 0.1 : 0.5) && aside(asked);
    if (known && idsOn(known.metadata).length) return known;
    // "Yes, forget it all" must not take something off a list.
    // What else is in their head may be anything.
    const isWhole = question?.command === 'unload' || isButton(asked) || listIn(said.text, wishes, language);
    const isAlone = said.isAlone !== false && wishes.filter(({ wish }) => wish).length === 1;
    const whole = { ...said, pieces: wishes };
    const isOne = wishes.length === 1;
    if (!first || isWhole || (isOne && !first.isListed)) return ability(whole);
    // "Buy milk, note that" is meant for the list, "the rent is 900 now, note that" may be for another one.
    if (isOne && first.wish) return ability({ ...whole, isListed: true });
    if (isOne) return ability(whole) ?? aside(said) ?? offerToAddAll([said.text], said);

    const one = together(said);
    if (one) return one;
    const answers: Answer[] = [];
    const talk: string[] = [];
    let isAllHeard = true;
    let { sharedTime = timeOfAll(said, wishes), timeBefore }: Said = said;
    let toldTime: SpokenTime | undefined;
    for (const piece of wishes) {
      const { text, wish, isListed } = piece;
      const isGoingOn = isListed || wish === 'mention';
      const isHeard = wish || (question && piece === first);
      isAllHeard = !isHeard || answers.length < MOST_TASKS;
      if (!isAllHeard) break;
      const shared = isGoingOn ? { sharedTime } : isReminder(text) && toldTime && { sharedTime: toldTime };
      const own = { text, isAlone, isListed, timeBefore, pieces: [piece], ...shared };
      // "When is my lunch with Sarah? Can you make it 1pm?"
      const heard = isHeard ? ability : isAsked(text, language) ? aside : null;
      const answer = heard?.(saidAfter(answers, { ...said, ...own })) ?? null;
      const time = readTime(text, language, now, zone);
      // "We leave at 5, remind me to pack the dummy"
      if (time) toldTime = !isHeard && !time.isOpen && time.at > now ? time : undefined;
      if (time && !time.isOpen) timeBefore = timeAfter(time, { timeBefore, zone });
      if (time) sharedTime = isTimeFirst(piece, time, language) ? time : undefined;
      // What one wish did in two places has two answers.
      if (answer) answers.push(...(answer.earlier ?? []), { ...answer, earlier: [] });
      else talk.push(text);
    }
    if (answers.length === 0) return null;
    // "The bathroom is clean, and remind me to buy bleach"
    const isAsking = ({ metadata }: Answer) => !!metadata?.question;
    const told = answers.some(isAsking) ? [] : talk.flatMap((text) => aside({ ...said, text }) ?? []);
    // "The milk is finished, put it on the list" doesn't tick off what was just put there.
    const isOther = ({ metadata }: Answer) =>
      (metadata?.question as Question | undefined)?.command !== 'add' &&
      !answers.some((done) => idsOn(done.metadata).some((id) => idsOn(metadata).includes(id)));
    answers.push(...told.filter((answer) => isAsking(answer) && isOther(answer)).slice(0, 1));
    const added = answers.flatMap(({ action, metadata }) =>
      action?.type === 'TASK_CREATED' && metadata?.task ? metadata.task : [],
    );
    // Three things and more are added by one word.
    if (added.length > 2 && added.length === answers.length)
      answers.splice(0, answers.length, manyAdded(added, said));
    // What is asked back stands last, where the next words answer it.
    answers.sort((a, b) => Number(isAsking(a)) - Number(isAsking(b)));
    const [head, ...others] = answers as [Answer, ...Answer[]];
    // What is still to be asked about stands alone.
    const word = head.isWhole === false ? [] : wordOn(talk.join(' '), said);
    const all = [{ ...head, text: [...word, head.text].join('\n\n') }, ...others];
    const last = all.at(-1) as Answer;
    return { ...(isAllHeard ? last : notAll(last, said.language)), earlier: all.slice(0, -1) };
  };
}

const OF_OWN = /^task\.(?:finish|remove|move)$/;

/** "I have to buy stamps, call the bank and wash the car on Tuesday": the day of the last is that of all. */
function timeOfAll({ text, language, now, zone }: Said, wishes: Piece[]): SpokenTime | undefined {
  const times = wishes.flatMap((one) => readTime(one.text, language, now, zone) ?? []);
  const isRow = wishes.every(({ wish }) => wish === 'mention') && !/[.!?]\s+\p{L}/u.test(text);
  const last = times.length === 1 && isRow && wishes.at(-1)?.text.includes(times[0]?.rest ?? '\n');
  return last && times[0]?.names === 'day' && !times[0].isOpen ? times[0] : undefined;
}

/** Whether a reminder's time, or a day, stands before what there is to do: what follows has it, too. */
function isTimeFirst({ text, wish }: Piece, time: SpokenTime, language: ChatLanguage): boolean {
  const matter = time.rest.split(' ').at(-1) ?? '';
  // "Remind me at 5, …" names nothing yet.
  const isBare = !hearTaskCommand(time.rest, language);
  const isLast = !isBare && readTime(text.slice(text.lastIndexOf(matter)), language);
  return !time.isOpen && (isReminder(text) || (wish === 'mention' && time.names === 'day')) && !isLast;
}

function wordOn(text: string, said: Said): string[] {
  const topic = subjectIn(text, said.language);
  const answer = smallTalk({ ...said, text, whole: text });
  return !topic || topic === 'wondering' || answer.metadata?.question ? [] : [answer.text];
}
