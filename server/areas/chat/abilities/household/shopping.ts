import type { Service } from '../../../../core/area';
import { HOUR_MS } from '../../../../core/wallClock';
import { taskActions } from '../../../tasks/taskActions';
import type { StoredTask } from '../../../tasks/taskStore';
import { DAY_TEXTS } from '../../answers/dayTexts';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Ability, Answer, Said } from '../../assistantTypes';
import { isCommonWord } from '../../understanding/commonWords';
import { ALSO, DOING } from '../../understanding/correctionWords';
import { FROM_SHOP, PRICE } from '../../understanding/dayWords';
import { groceriesIn, groceryIn } from '../../understanding/groceryWords';
import { hearHouseholdWish } from '../../understanding/householdCommands';
import type { ChatLanguage } from '../../understanding/languageOf';
import { isLikely, NEW_TO_DO } from '../../understanding/likely';
import { asTitle } from '../../understanding/matterOf';
import { readTime } from '../../understanding/readTime';
import { isAsked } from '../../understanding/reserves';
import { isOfShopping, isOfShoppingList, rowIn, shoppingIn } from '../../understanding/shoppingIn';
import { AT_A_SHOP, FOR_SUM, HAD, LEFT_SOMEWHERE, WHO_WANTS } from '../../understanding/shoppingWords';
import { hearTaskCommand } from '../../understanding/taskCommands';
import { withAmount } from '../../understanding/toDosIn';
import { asWord, wordsFor } from '../../understanding/words';
import { FIRST_NO } from '../../understanding/yesOrNo';
import { hasActed, isButton, isFresh } from '../areaMemory';
import type { Areas } from '../areas';
import { saidAfter } from '../saidThen';
import { addTasks } from '../tasks/addTasks';
import { boughtThing, calledToBuy, isNamed, isSameThing, isThingToBuy } from '../tasks/matchTasks';
import { doneTasks, idsOn } from '../tasks/meantTasks';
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
  const findDone = doneTasks(service.db);
  /** Whoever isn't sure that they were heard tells twice what they have bought. */
  const boughtLately = ({ userId, now }: Said) =>
    findDone.all(userId).filter((task) => isThingToBuy(task) && Number(task.completedAt) > now - LATELY_MS);

  return (said) => {
    // "Yes, forget all of it" is tapped under another question.
    if (isButton(said)) return null;
    const { language } = said;
    const text = said.text.replace(FIRST_NO, '');
    // To some "was" is "what".
    if (said.hasPictures || (isAsked(text, language) && !FROM_SHOP.test(text))) return null;
    const toBuy = said.openTasks().filter(isThingToBuy);
    const more = goingOn(text, toBuy, said);
    if (more) return { ...addTasks(more, null, { ...said, isToBuy: true }, actions), isWhole: true };
    if (!isOfShoppingList(text)) return null;
    const lately = boughtLately(said);
    const told = toldOf(text, [...toBuy, ...lately], language);
    if (!told) return null;
    const { struck, wanted, added, isAll, isThose, isPlain } = told;
    // "Carnival on the 12th, Lou wants to be a pirate": what is left of a sentence is no name.
    if (wanted.some((name) => / {2}/.test(name))) return null;
    // "All but the milk" may answer what was asked of the whole list.
    if (isAll && said.before[0]?.metadata.question && text.search(HAD) < 0) return null;
    const listed = (names: string[]) => {
      const meant = names.flatMap((name) => calledToBuy(name, toBuy, language));
      return toBuy.filter((task) => meant.includes(task));
    };
    const stays = listed([...wanted, ...added]);
    // "Was at the shop, got everything"
    const isOfShop = FROM_SHOP.test(text) || AT_A_SHOP.test(text);
    const isAllOfIt = isAll || (isThose && isOfShop && !stays.length);
    const those = isThose && !isAllOfIt ? spokenOf(said, toBuy) : [];
    if (isThose && !isAllOfIt && !those.length && !stays.length) return null;
    const wasBought = (name: string) =>
      !listed([name]).length &&
      (calledToBuy(name, lately, language).length > 0 ||
        lately.filter(({ title }) => isNamed(name, title)).length === 1);
    const twice = [...told.had, ...struck].filter(wasBought);
    // "Forgot the card", after "got everything"
    const isMissed = wanted.some(wasBought);
    const others = isAllOfIt ? toBuy.map(({ title }) => boughtThing(title)) : those;
    const isLeft = (name: string) => !listed([name]).some((task) => stays.includes(task));
    const had = [...told.had.filter((name) => !twice.includes(name)), ...others.filter(isLeft)];
    const away = listed(struck);
    // What somebody has brought from the shop is theirs, whatever the list knew of.
    // "And took rice pudding along", said right after
    const isOnTheWay =
      lately.some(({ completedAt }) => Number(completedAt) > said.now - HOUR_MS / 2) &&
      told.had.every(groceryIn) &&
      !hearHouseholdWish(text, language);
    const isKnown =
      isOnTheWay ||
      isMissed ||
      FROM_SHOP.test(text) ||
      away.length + listed(had).length + stays.length + twice.length > 0;
    const isNews = wanted.length + added.length > 0;
    if (!isKnown && ((isPlain && !said.isSure) || isAll || !isNews)) return null;
    if (isPlain && added.length && !PUT_DOWN.test(text)) return null;
    // "Take off the bread", where no list knows it
    if (away.length < struck.filter((name) => !twice.includes(name)).length) return null;
    const isNew = (name: string) => !calledToBuy(name, stays, language).length;
    const own = { ...said, isAlone: false, isToBuy: true };
    // On the list "Paint" would be nothing to buy, beside flour pecorino is.
    const isOfFood = [...wanted, ...added, ...told.had, ...struck].some(groceryIn);
    // "She wants a badger now" and "stretched, no breakfast yet" are no errands.
    if (!isOfFood && !isKnown && !isLikely(text, language, NEW_TO_DO)) return null;
    const toGet = (name: string) =>
      isOfFood || (/ /.test(name) && !isNoun(name, text, language))
        ? withAmount(name, text)
        : say(TASK_TEXTS[language].toBuy, { title: name });
    const put = added.filter(isNew).map(toGet);
    const isFirst = (name: string, at: number) => wanted.findIndex((one) => isSameThing(one, name)) === at;
    const missing = wanted.filter(isFirst).filter(isNew).map(toGet);
    const isMaybe = MAYBE.test(text);
    const sure = isMaybe ? put : [...put, ...missing];
    const bought = isAll || isThose ? { ...said, text: had.join(', ') } : said;
    const brought = had.length ? household.bring(had, bought) : null;
    const answers: Answer[] = [
      ...(PRICE.test(text) || text.search(FOR_SUM) >= 0 ? [{ text: DAY_TEXTS[language].spent }] : []),
      ...(stays.length ? [thereAlready(stays, said, had.length ? 'stillOpen' : 'alreadyThere')] : []),
      ...(away.length ? [changeEach({ command: 'remove' }, away, said)] : []),
      ...(brought ? [brought] : []),
      ...(sure.length ? [addTasks(sure, null, own, actions)] : []),
      ...(isMaybe && missing.length ? [offerToAddAll(missing, said)] : []),
    ];
    if (twice.length && !answers.length) {
      const title = twice.map(asTitle).join(', ');
      answers.push({ text: say(TASK_TEXTS[language].alreadyDone, { title }) });
    }
    const all = answers.flatMap(({ earlier = [], ...one }) => [...earlier, one]);
    const last = all.pop();
    return last ? { ...last, earlier: all, isWhole: true, isEachHeard: true, isAnswer: isThose } : null;
  };
}

/** "And a card", "joghurt auch", right after something to be bought went on the list: the row goes on. */
function goingOn(text: string, toBuy: StoredTask[], said: Said): string[] | null {
  const { language, before } = said;
  const rest = text.replace(ALSO, '').trim();
  const { added = [] } = Object(before[0]?.metadata.undo);
  const isRow = rest !== text && isFresh(said) && toBuy.some(({ id }) => added.includes(id));
  const names = isRow && !isOfShopping(text) && !readTime(text, language) ? rowIn(rest, language) : [];
  return names.length ? names.map((name) => withAmount(name, rest)) : null;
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
  const isShort = text.length <= MOST_SIGNS && isOfShoppingList(text) && !isOtherOrder(text, language);
  const names = toBuy.flatMap(({ title }) => callsOf(boughtThing(title), language));
  return isShort ? shoppingIn(text.replace(BEFORE_TOLD, ''), names, language) : null;
}

/** "The shoes" are the new ones, "the bags" the bin bags, and "les vis" those of 5 x 60; of oat milk the milk is another thing. */
function callsOf(name: string, language: ChatLanguage): string[] {
  const words = name.replace(FIRST_ARTICLE, '').split(' ');
  const parts = words
    .slice(1)
    .map((_, at) =>
      /^(?:fr|es|it|vi)/.test(language) ? words.slice(0, at + 1).join(' ') : words.slice(at + 1).join(' '),
    );
  const isName = (part: string) =>
    part.length > 2 &&
    groceriesIn(part)[0] !== part &&
    !part.split(' ').every((word) => isCommonWord(word.toLowerCase()));
  return [name, words.join(' '), ...parts.filter(isName)];
}

const FIRST_ARTICLE =
  /^(?:the|some|an?|die|der|das|den|ein\p{L}*|du|des|de la|les?|la|une?|el|l[ao]s|un[ao]?s?|il|lo|gli|i) |^(?:de )?l['’]/iu;

/** "Mark “buy flowers” as urgent" */
const isOtherOrder = (text: string, language: ChatLanguage): boolean =>
  !/^(?:add|finish|report|remove|undefined)$/.test(`${hearTaskCommand(text, language)?.command}`);

/** "Wait no, (there are eggs)" */
const BEFORE_TOLD =
  /^(?:(?:yeah|yep|yes|ja|jo|jaa|oui|ouais|s[ií]|wait|hang on|no+|nah|ok(?:ay)?|oh|ah|ach|argh?|shit|damn|ne+|nein|doch|halt|stimmt|mist|merde|mince|zut|bon|ben|putain|attends|non|mierda|espera|aspetta)[\s,.!]+)+/iu;

const LATELY_MS = 16 * HOUR_MS;

const MAYBE = asWord('maybe');

/** "Put down hoover bags" writes them down, which is heard here alone. */
const PUT_DOWN = /^(?:and )?put (?:me )?down /i;

/** Nobody tells of their shopping in more. */
const MOST_SIGNS = 200;

/**
 * "Got the milk and eggs, remind me to call mum at 5": what was bought is no part of what is to be done. Whatever else is told of
 * what stands on the list, as that it was too dear, leaves it there.
 */
export function besideShopping(service: Service, shop: Ability, ability: Ability): Ability {
  const actions = taskActions(service);
  return (said) => {
    const { text, language } = said;
    if (text.length > MOST_SIGNS || isButton(said)) return ability(said);
    const saying = (part: string) => ({ ...said, text: part, written: part, whole: part });
    const [row = ''] = /^[^,;.!?\n]+/.exec(text) ?? [];
    const names = isFresh(said) && said.before[0]?.metadata.question ? [] : bareRow(row, language);
    if (names.length) {
      const done = addTasks(names, null, { ...said, isToBuy: true }, actions);
      const rest = text.slice(row.length).replace(/^[\s,;.!?]+/, '');
      return rest ? together([done, ability(saidAfter([done], saying(rest)))]) : done;
    }
    if (!isOfShopping(text)) return ability(said);
    const toBuy = said.openTasks().filter(isThingToBuy);
    if (toldOf(text, toBuy, language)) return ability(said);
    const pauses = [...text.matchAll(AND_ALSO)].map(({ index, 0: pause }) => [index, index + pause.length]);
    const parts = pauses.flatMap(([end, start]) => {
      const [first, last] = [text.slice(0, end), text.slice(start)];
      return [
        { own: first, rest: last },
        { own: last, rest: first, isLast: true },
      ];
    });
    for (const { own, rest, isLast } of parts.sort((a, b) => b.own.length - a.own.length)) {
      const told = toldOf(own, toBuy, language);
      if (!isNewsOf(told, own)) continue;
      const isOfList = isOfShopping(rest) || toldNames(rest, toBuy, language);
      const isOrder = hearTaskCommand(rest, language) || isLikely(rest, language, NEW_TO_DO);
      // "I need milk and a meeting with Tom" is one row.
      const isOne = told?.isPlain && told.wanted.length > 0 && !isLast && !TELLS_MORE.test(rest);
      const done = isOne || (isOfList && isOrder) ? null : shop({ ...said, text: own, isSure: true });
      if (!done) continue;
      const next = isOfList ? null : ability(saidAfter([done], saying(rest)));
      // Why that was so needs no answer.
      if (!next || !(hasActed(next) || next.metadata?.question || next.tools)) return done;
      return together(isLast ? [next, done] : [done, next]);
    }
    return ability(said);
  };
}

/** "(I forgot the milk), I'm not going back": no other thing of the row stands there. */
const TELLS_MORE =
  /^(?:i|we|they|he|she|it|that|mine|ich|wir|sie|es|er|das|meine[rs]?|je|on|ils?|elles?|yo|io)(?!\p{L})|^[jc]['’]/iu;

function together(answers: (Answer | null)[]): Answer {
  const all = answers.flatMap((one) => (one ? [...(one.earlier ?? []), { ...one, earlier: [] }] : []));
  return { ...(all.at(-1) as Answer), earlier: all.slice(0, -1) };
}

/** "Milk brown bread rashers dog food": nobody parts them, and nobody tells so of a meal. */
function bareRow(text: string, language: ChatLanguage): string[] {
  if (groceriesIn(text).length < 3 || isOfShoppingList(text) || isLikely(text, language, /^(?:meal|water)/))
    return [];
  return readTime(text, language) ? [] : rowIn(text, language).map((name) => withAmount(name, text));
}

/** What only tells of something new to be bought, the others hear as well. */
const isNewsOf = (told: ReturnType<typeof toldOf>, text: string) =>
  !!told &&
  (told.isAll ||
    told.isThose ||
    told.had.length + told.struck.length > 0 ||
    // "The car needs a service"
    (told.wanted.length > 0 &&
      ((text.search(WHO_WANTS) < 0 && !LEFT_SOMEWHERE.test(text)) || told.wanted.every(groceryIn))));

/** Whether words name something that is to be bought. */
const toldNames = (text: string, toBuy: StoredTask[], language: ChatLanguage): boolean =>
  toBuy.some(({ title }) => callsOf(boughtThing(title), language).some((name) => isNamed(name, text)));

/** Where another thing to do may begin. */
const AND_ALSO = new RegExp(
  `[,;.!]\\s+(?:(?:${wordsFor('and')}|also|auch|aussi)\\s+)?|\\s+(?:${wordsFor('and')})\\s+`,
  'giu',
);
