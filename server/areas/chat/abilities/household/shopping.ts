import type { Service } from '../../../../core/area';
import { taskActions } from '../../../tasks/taskActions';
import type { StoredTask } from '../../../tasks/taskStore';
import { DAY_TEXTS } from '../../answers/dayTexts';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Ability, Answer, Said } from '../../assistantTypes';
import { DOING } from '../../understanding/correctionWords';
import { FROM_SHOP, PRICE } from '../../understanding/dayWords';
import { groceryIn } from '../../understanding/groceryWords';
import type { ChatLanguage } from '../../understanding/languageOf';
import { isLikely, NEW_TO_DO } from '../../understanding/likely';
import { isAsked } from '../../understanding/reserves';
import { isOfShopping, isOfShoppingList, shoppingIn } from '../../understanding/shoppingIn';
import { FOR_SUM } from '../../understanding/shoppingWords';
import { hearTaskCommand } from '../../understanding/taskCommands';
import { withAmount } from '../../understanding/toDosIn';
import { wordsFor } from '../../understanding/words';
import { FIRST_NO } from '../../understanding/yesOrNo';
import type { Areas } from '../areas';
import { saidAfter } from '../saidThen';
import { addTasks } from '../tasks/addTasks';
import { boughtThing, calledToBuy, isThingToBuy } from '../tasks/matchTasks';
import { idsOn } from '../tasks/meantTasks';
import { isToAdd, itemsOf, offerToAddAll } from '../tasks/questions';
import { taskChanger } from '../tasks/taskChanger';
import { thereAlready } from '../tasks/tellTasks';

/**
 * "Got milk n eggs they had no cat litter", "add bananas and take off the bread": what is there goes off the list and to its
 * place, what is wanted stays, or is offered where it is new, and what is to go on the list or off it does. What says the same
 * of all its things, and of none on the list, the others hear as well.
 */
export function shopping(service: Service, { household }: Pick<Areas, 'household'>): Ability {
  const { changeEach } = taskChanger(service);
  const actions = taskActions(service);

  return (said) => {
    const { language } = said;
    const text = said.text.replace(FIRST_NO, '');
    // To some "was" is "what".
    if (said.hasPictures || (isAsked(text, language) && !FROM_SHOP.test(text))) return null;
    const toBuy = said.openTasks().filter(isThingToBuy);
    const told = toldOf(text, toBuy, language);
    if (!told) return null;
    const { struck, wanted, added, isAll, isThose, isPlain } = told;
    // "Carnival on the 12th, Lou wants to be a pirate": what is left of a sentence is no name.
    if (wanted.some((name) => / {2}/.test(name))) return null;
    const listed = (names: string[]) => {
      const meant = names.flatMap((name) => calledToBuy(name, toBuy, language));
      return toBuy.filter((task) => meant.includes(task));
    };
    const stays = listed([...wanted, ...added]);
    const those = isThose ? spokenOf(said, toBuy) : [];
    if (isThose && !those.length) return null;
    const others = isAll ? toBuy.map(({ title }) => boughtThing(title)) : those;
    const isLeft = (name: string) => !listed([name]).some((task) => stays.includes(task));
    const had = [...told.had, ...others.filter(isLeft)];
    const away = listed(struck);
    // What somebody has brought from the shop is theirs, whatever the list knew of.
    const isKnown = FROM_SHOP.test(text) || away.length + listed(had).length + stays.length > 0;
    const isNews = wanted.length + added.length > 0;
    if (!isKnown && (isPlain || isAll || !isNews)) return null;
    if (isPlain && added.length) return null;
    // "Take off the bread", where no list knows it
    if (away.length < struck.length) return null;
    const isNew = (name: string) => !calledToBuy(name, stays, language).length;
    const own = { ...said, isAlone: false };
    // On the list "Paint" would be nothing to buy, beside flour pecorino is.
    const isOfFood = [...wanted, ...added, ...told.had, ...struck].some(groceryIn);
    const toGet = (name: string) =>
      isOfFood || (/ /.test(name) && !isNoun(name, text, language))
        ? withAmount(name, text)
        : say(TASK_TEXTS[language].toBuy, { title: name });
    const put = added.filter(isNew).map(toGet);
    const missing = wanted.filter(isNew).map(toGet);
    const bought = isAll || isThose ? { ...said, text: had.join(', ') } : said;
    const brought = had.length ? household.bring(had, bought) : null;
    const answers: Answer[] = [
      ...(PRICE.test(text) || text.search(FOR_SUM) >= 0 ? [{ text: DAY_TEXTS[language].spent }] : []),
      ...(stays.length ? [thereAlready(stays, said, had.length ? 'stillOpen' : 'alreadyThere')] : []),
      ...(away.length ? [changeEach({ command: 'remove' }, away, said)] : []),
      ...(brought ? [brought] : []),
      ...(put.length ? [addTasks(put, null, own, actions)] : []),
      ...(missing.length ? [offerToAddAll(missing, said)] : []),
    ];
    const all = answers.flatMap(({ earlier = [], ...one }) => [...earlier, one]);
    const last = all.pop();
    return last ? { ...last, earlier: all, isWhole: true, isEachHeard: true, isAnswer: isThose } : null;
  };
}

/** What was just offered or spoken of, of all that is to be bought. */
function spokenOf(said: Said, toBuy: StoredTask[]): string[] {
  const { metadata } = said.before[0] ?? {};
  const ids = idsOn(metadata);
  const there = toBuy.filter(({ id }) => ids.includes(String(id))).map(({ title }) => boughtThing(title));
  const offered = isToAdd(metadata?.question) ? itemsOf(metadata.question, said) : [];
  return [...there, ...offered.map(({ matter }) => boughtThing(matter))];
}

/** "Hoover stairs" may be something to do, "a birthday card" is a thing, and so are several words of German without a verb. */
const isNoun = (name: string, text: string, language: ChatLanguage): boolean =>
  language === 'de' ? !DOING.test(name) : ENDS_ON_ARTICLE.test(text.split(name)[0] ?? '');

const ENDS_ON_ARTICLE = /(?<!\p{L})(?:an?|some|the|des|une?|un[ao]s?|một) +$/iu;

/** Null where anything else is told, too. */
function toldOf(text: string, toBuy: StoredTask[], language: ChatLanguage) {
  const isShort = text.length <= MOST_SIGNS && isOfShoppingList(text);
  // "The shoes" are the new ones.
  const names = toBuy.flatMap(({ title }) => {
    const name = boughtThing(title);
    return name === title || groceryIn(name) ? name : [name, name.replace(/^.+ /, '')];
  });
  return isShort ? shoppingIn(text, names, language) : null;
}

/** Nobody tells of their shopping in more. */
const MOST_SIGNS = 200;

/** "Got the milk and eggs, remind me to call mum at 5": what was bought is no part of what is to be done. */
export function besideShopping(shop: Ability, ability: Ability): Ability {
  return (said) => {
    const { text, language } = said;
    if (text.length > MOST_SIGNS || !isOfShopping(text)) return ability(said);
    if (toldOf(text, said.openTasks().filter(isThingToBuy), language)) return ability(said);
    const ends = [...text.matchAll(AND_ALSO)].map(({ index, 0: pause }) => [index, index + pause.length]);
    for (const [end, start] of ends.reverse()) {
      const rest = text.slice(start);
      const isOrder = hearTaskCommand(rest, language) || isLikely(rest, language, NEW_TO_DO);
      const done = isOrder && !isOfShopping(rest) ? shop({ ...said, text: text.slice(0, end) }) : null;
      if (!done) continue;
      const next = ability(saidAfter([done], { ...said, text: rest, written: rest, whole: rest }));
      return next
        ? { ...next, earlier: [...(done.earlier ?? []), { ...done, earlier: [] }, ...(next.earlier ?? [])] }
        : done;
    }
    return ability(said);
  };
}

/** Where another thing to do may begin. */
const AND_ALSO = new RegExp(
  `[,;.!]\\s+(?:(?:${wordsFor('and')}|also|auch|aussi)\\s+)?|\\s+(?:${wordsFor('and')})\\s+`,
  'giu',
);
