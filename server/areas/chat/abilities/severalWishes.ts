import { notAll } from '../answers/notAll';
import type { Ability, Answer, Said } from '../assistantTypes';
import { signGoodUntil } from '../understanding/goodUntil';
import { isLikely, isPossible } from '../understanding/likely';
import { readTime } from '../understanding/readTime';
import { isAsked } from '../understanding/reserves';
import { subjectIn } from '../understanding/topicOf';
import { isNew, type Piece, wishesOf } from '../understanding/wishesOf';
import { withHours } from '../understanding/withHour';
import { wordsFor } from '../understanding/words';
import { isButton } from './areaMemory';
import { saidAfter } from './saidThen';
import { smallTalk } from './smallTalk';
import { listIn, MOST_TASKS, manyAdded } from './tasks/addTasks';
import { timeAfter } from './tasks/goingOn';
import { idsOn } from './tasks/meantTasks';
import { offerToAddAll } from './tasks/questions';
import { withWord } from './withWord';

/**
 * Lets abilities answer each thing that somebody wants in one message, after a word on what else they say; `aside` asks
 * whether something of that is meant for their lists, and `together` whether it is one wish after all.
 */
export function severalWishes(aside: Ability, together: Ability, ability: Ability): Ability {
  // "When is my lunch with Sarah? Can you make it 1pm?"
  const hearerOf = ({ text, wish }: Piece, { before, language }: Said) =>
    wish || before[0]?.metadata.question ? ability : isAsked(text, language) ? aside : null;
  return (asked) => {
    if (ABOUT_TEXT.test(asked.text)) return null;
    const { language, now, zone } = asked;
    const plain = asked.text.replace(EXCLAIMED, '').replace(OH_AND, ', ');
    const text = withHours(signGoodUntil(plain, language, now, zone), language);
    const wishes = wishesOf(text, language);
    const [first, other] = wishes;
    const news = tellsNews(asked, wishes) ? aside(asked) : null;
    if (idsOn(news?.metadata)[0]) return news;
    // `wishesOf` leaves "remember that" out.
    const said = { ...asked, text: first && !other ? first.text : text };
    const whole = { ...said, pieces: wishes };
    // "Yes, forget it all" must not take something off a list.
    if (!first || isButton(asked) || listIn(said.text, wishes, language)) return ability(whole);
    if (other) return together(said) ?? answerEach(said, wishes);
    // "Buy milk, note that" is meant for the list, "the rent is 900 now, note that" may be for another one.
    if (first.wish || !first.isListed) return ability({ ...whole, isListed: first.isListed });
    return ability(whole) ?? aside(said) ?? offerToAddAll([said.text], said);
  };

  function answerEach(said: Said, wishes: Piece[]): Answer | null {
    const { language, now, zone } = said;
    const isAlone = said.isAlone !== false && wishes.filter(({ wish }) => wish).length === 1;
    const answers: Answer[] = [];
    const talk: string[] = [];
    let { timeBefore, context } = said;
    for (const piece of wishes.slice(0, MOST_TASKS)) {
      const { text, isListed } = piece;
      const own = { text, isAlone, isOfTurn: false, isListed, timeBefore, pieces: [piece], context };
      const answer = hearerOf(piece, said)?.(saidAfter(answers, { ...said, ...own }));
      const time = readTime(text, language, now, zone);
      if (time && !time.isOpen) timeBefore = timeAfter(time, { timeBefore, zone });
      context = text;
      // What one wish did in two places has two answers.
      if (answer) answers.push(...(answer.earlier ?? []), { ...answer, earlier: [] });
      else talk.push(text);
    }
    if (!answers[0]) return null;
    // "The bathroom is clean, and remind me to buy bleach"
    const told = answers.some(isAsking) ? [] : talk.flatMap((text) => aside({ ...said, text }) ?? []);
    const all = [...answers, ...told.filter((one) => isOther(one, answers)).slice(0, 1)];
    const rest = talk.join(' ');
    const word = subjectIn(rest, language) ? smallTalk({ ...said, text: rest, whole: rest }).text : '';
    const { earlier, ...last } = inOne(all, said);
    return withWord(word, { ...(wishes.length > MOST_TASKS ? notAll(last, language) : last), earlier });
  }
}

/** "The yoga teacher is ill, cancelled" tells of what is there, and of nothing new. */
function tellsNews({ text, language, before, isAnother }: Said, wishes: Piece[]): boolean {
  const isOrder = ({ wish }: Piece) => wish && !/^(?:area|list)$/.test(wish) && !isNew(wish);
  const isPlain = wishes.every(({ wish }) => !wish || wish === 'mention');
  const isNews = !before[0]?.metadata.question && !isAnother && !wishes.some(isOrder);
  return isNews && (isPlain ? isPossible : isLikely)(text, language, OF_OWN);
}

const isAsking = ({ metadata }: Answer) => !!metadata?.question;

/** "The dentist is done. Next appointment on july 14 at 8" */
function isOther({ metadata }: Answer, answers: Answer[]): boolean {
  // "Finished the slides, now email them to Nora" is said of nothing that was just added.
  if (idsOn(metadata).some((id) => answers.some((one) => idsOn(one.metadata).includes(id)))) return false;
  const { command, time } = Object(metadata?.question);
  return !!metadata?.question && (command !== 'add' || (time?.names === 'both' && time.clock !== undefined));
}

/** Three things and more are added by one word. What is asked back stands last, where the next words answer it. */
function inOne(answers: Answer[], said: Said): Answer {
  const added = answers.flatMap(({ action, metadata }) =>
    action?.type === 'TASK_CREATED' ? (metadata?.task ?? []) : [],
  );
  if (added.length > 2 && added.length === answers.length) return { ...manyAdded(added, said), earlier: [] };
  const earlier = [...answers].sort((a, b) => Number(isAsking(a)) - Number(isAsking(b)));
  return { ...(earlier.pop() as Answer), earlier };
}

const OF_OWN = /^task\.(?:finish|remove|move)$/;

/** "Summarize this: …" */
const ABOUT_TEXT = new RegExp(
  `^(?:(?:${wordsFor('please')}) |[请請])?(?:${wordsFor('aboutText')})[^:：\\n"“„«「]{0,40}[:：\\n"“„«「]`,
  'iu',
);

/** "Stop, buy bread" is one thing to do, and so is "oh" no other; "ok so:" stands above several. */
const EXCLAIMED = new RegExp(
  `^(?:(?:${wordsFor('leadsOver')})[\\s,]*)+[:：]\\s*|(?<=^|[,;]\\s*)(?:${wordsFor('exclaims')})(?:\\s*[,!.…、]+\\s*|\\s+(?=(?:and|und|et|y|e|và)[\\s,]))(?=\\S)`,
  'giu',
);

/** "Gym friday at 7 oh and dog food" */
const OH_AND = /(?<=[\p{L}\d]) (?:oh|ah|ach|ay) (?=(?:and|und|et|y|e|và) )/giu;
