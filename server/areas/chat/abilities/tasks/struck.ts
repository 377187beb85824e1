import type { Service } from '../../../../core/area';
import { taskActions } from '../../../tasks/taskActions';
import type { Ability, Answer, Said } from '../../assistantTypes';
import { ALL_BUT } from '../../understanding/doseWords';
import { isLikely } from '../../understanding/likely';
import { plainWords } from '../../understanding/plainWords';
import { readTime } from '../../understanding/readTime';
import { hearTaskCommand } from '../../understanding/taskCommands';
import { AWAY_WITH_IT, BUT_THESE, HAVE_IT, STILL_MISSING } from '../../understanding/taskWords';
import { asWord, wordsFor } from '../../understanding/words';
import { behindYes, FIRST_NO } from '../../understanding/yesOrNo';
import { isFresh } from '../areaMemory';
import { FOR_THESE } from '../openOffers';
import { addTasks, type Planned } from './addTasks';
import { boughtThing, isSameTitle, matchTitles, nameAmong, ONLY_THESE } from './matchTasks';
import { idsOn } from './meantTasks';
import { isToAdd, itemsOf, offerItems } from './questions';
import { taskChanger } from './taskChanger';

/** "Not the nappies", "nappies I have": some of several things that were just offered or listed are struck, the others stay. */
export function struck(service: Service): Ability {
  const { changeEach } = taskChanger(service);
  const actions = taskActions(service);

  return (said) => {
    const { question, batchTasksResults } = said.before[0]?.metadata ?? {};
    const isOffered = isToAdd(question) && question.what.length > 1;
    const text = plainWords(said.text).replace(STILL_MISSING, '');
    const away = text.replace(AWAY_WITH_IT, '');
    if (!isFresh(said) || !(isOffered || (batchTasksResults && !question)))
      return away === text || question ? null : strike(away, said);
    const offered = isOffered ? itemsOf(question, said) : [];
    const chosen = onlyThese(offered, said) ?? withTime(offered, said) ?? byYes(offered, said);
    if (chosen?.length) return { ...addTasks(chosen, null, said, actions), isAnswer: true, isWhole: true };
    // "Yes, but not the …" what?
    if (isOffered && EXCEPT.test(behindYes(said.text) ?? ''))
      return { ...offerItems(offered, said), isAnswer: true, isWhole: true };
    const had = text.replace(HAVE_IT, '').trim();
    // "I have to buy nappies", "I had eggs"
    const isEaten = isLikely(said.text, said.language, /^meal\.eat/);
    const isHad = had !== text && !isEaten && !/^(?:to|que|à|da|zu) /i.test(had);
    const others = away === text ? text.replace(BUT_THESE, '') : away;
    const named = isHad ? had : others !== text && others;
    // "All done but the bank" is said of the others.
    if (!named || ALL_BUT.test(text)) return null;
    if (isOffered) {
      const items = itemsOf(question, said).map((item) => ({ ...item, title: item.matter }));
      const gone = nameAmong(named, items);
      const left = items.filter((item) => !gone?.includes(item)).map(({ title, ...item }) => item);
      return gone?.length && left.length
        ? { ...offerItems(left, said), isAnswer: true, isWhole: true }
        : null;
    }
    const ids = idsOn(said.before[0]?.metadata);
    const listed = said.openTasks().filter(({ id }) => ids.includes(String(id)));
    const gone = nameAmong(named, listed) ?? [];
    return gone.length && gone.length < listed.length
      ? changeEach({ command: isHad ? 'finish' : 'remove' }, gone, said)
      : null;
  };

  /** "The milk can go", long after it was put on the list */
  function strike(name: string, said: Said): Answer | null {
    const gone = said.openTasks().filter(({ title }) => isSameTitle(name, boughtThing(title)));
    return gone.length === 1 ? changeEach({ command: 'remove' }, gone, said) : null;
  }
}

/** "Yes but tom at 5", "post aber erst mittwoch": all are wanted, and one of them then. */
function withTime(items: Planned[], { text, language, now, zone }: Said): Planned[] | null {
  const time = readTime(behindYes(text) ?? text, language, now, zone);
  const name = time?.rest.replace(BUT_NOT_YET, '').trim();
  const titled = items.map((item) => ({ item, title: item.matter }));
  const [meant, ...others] = (name && nameAmong(name, titled)) || [];
  if (
    !time ||
    time.isOpen ||
    !meant ||
    others.length ||
    hearTaskCommand(text, language)?.command === 'finish'
  )
    return null;
  return items.map((item) => (item === meant.item ? { ...item, time } : item));
}

/** "Yes except the salt", "yes for mum and the cheese, the rest no": a yes takes what is named with it. */
function byYes(items: Planned[], { text, language }: Said): Planned[] | null {
  const yes = behindYes(text)?.replace(NOT_THE_REST, '').replace(FOR_THESE, '') ?? '';
  if (!yes || readTime(yes, language)) return null;
  const titled = items.map((item) => ({ item, title: item.matter }));
  // "Except milk, I have that"
  const gone = EXCEPT.test(yes) ? matchTitles(yes.replace(EXCEPT, ''), titled) : [];
  const left = gone.length ? titled.filter((one) => !gone.includes(one)) : null;
  return (nameAmong(yes, titled) ?? left)?.map(({ item }) => item) ?? null;
}

const NOT_THE_REST = new RegExp(
  `[\\s,;.、，]+(?:(?:${wordsFor('butThese')}|${wordsFor('aroundPlace')})\\s+)*(?:l['’])?(?:${wordsFor('theRest')}|${wordsFor('theOther')})(?!\\p{Script=Latin}).*$`,
  'iu',
);

const EXCEPT = new RegExp(
  `^(?:${wordsFor('allButLast')})(?!\\p{L})|(?:${wordsFor('butTheseBehind')})$`,
  'iu',
);

const BUT_NOT_YET = new RegExp(asWord('butNotYet').source, 'giu');

/** "Only the eggs", "no, just Tom, tomorrow at 10:30": what of an offer is wanted, one thing perhaps at another time. */
function onlyThese(items: Planned[], { text, language, now, zone }: Said): Planned[] | null {
  const { command, what } = hearTaskCommand(text, language) ?? {};
  const words = (command === 'add' && what ? what : text).replace(FIRST_NO, '');
  if (!ONLY_THESE.test(words)) return null;
  const time = readTime(words, language, now, zone);
  const titled = items.map((item) => ({ item, title: item.matter }));
  const chosen = nameAmong(time?.rest ?? words, titled)?.map(({ item }) => item) ?? [];
  const isClear = chosen.length > 0 && !(time && chosen[1]);
  return isClear ? chosen.map((item) => (time ? { ...item, time } : item)) : null;
}
