import type { Service } from '../../../../core/area';
import { DAY_TEXTS } from '../../answers/dayTexts';
import type { Ability, Answer } from '../../assistantTypes';
import { PRICE } from '../../understanding/dayWords';
import { isLikely, NEW_TO_DO } from '../../understanding/likely';
import { isAsked } from '../../understanding/reserves';
import { isOfShopping, shoppingIn } from '../../understanding/shoppingIn';
import { hearTaskCommand } from '../../understanding/taskCommands';
import { wordsFor } from '../../understanding/words';
import { FIRST_NO } from '../../understanding/yesOrNo';
import type { Areas } from '../areas';
import { saidAfter } from '../saidThen';
import { boughtThing, isSameThing, isThingToBuy } from '../tasks/matchTasks';
import { offerToAddAll } from '../tasks/questions';
import { taskChanger } from '../tasks/taskChanger';
import { thereAlready } from '../tasks/tellTasks';

/**
 * "Got milk n eggs they had no cat litter", where the list has any of them: what is there goes off the list and to its
 * place, and what is wanted stays, or is offered where it is new.
 */
export function shopping(service: Service, { household }: Pick<Areas, 'household'>): Ability {
  const { changeEach } = taskChanger(service);

  return (said) => {
    const { language } = said;
    const text = said.text.replace(FIRST_NO, '');
    if (said.hasPictures || text.length > MOST_SIGNS || !isOfShopping(text) || isAsked(text, language))
      return null;
    const toBuy = said.openTasks().filter(isThingToBuy);
    const names = toBuy.map(({ title }) => boughtThing(title));
    const told = names.length ? shoppingIn(text, names) : null;
    if (!told) return null;
    const listed = (names: string[]) =>
      toBuy.filter(({ title }) => names.some((name) => isSameThing(name, title)));
    const { struck, wanted, isAll } = told;
    const stays = listed(wanted);
    const had = isAll
      ? toBuy.filter((task) => !stays.includes(task)).map(({ title }) => boughtThing(title))
      : told.had;
    const gone = listed([...struck, ...had]);
    if (!gone.length && !stays.length) return null;
    if (struck.length)
      return struck[1] && gone.length === struck.length
        ? changeEach({ command: 'remove' }, gone, said)
        : null;
    const isNew = (name: string) => !stays.some(({ title }) => isSameThing(name, title));
    const missing = wanted.filter(isNew);
    const bought = isAll ? { ...said, text: had.join(', ') } : said;
    const brought = had.length ? household.bring(had, bought) : null;
    const answers: Answer[] = [
      ...(PRICE.test(text) ? [{ text: DAY_TEXTS[language].spent }] : []),
      ...(stays.length ? [thereAlready(stays, said, had.length ? 'stillOpen' : 'alreadyThere')] : []),
      ...(brought ? [brought] : []),
      ...(missing.length ? [offerToAddAll(missing, said)] : []),
    ];
    const all = answers.flatMap(({ earlier = [], ...one }) => [...earlier, one]);
    const last = all.pop();
    return last ? { ...last, earlier: all, isWhole: true } : null;
  };
}

/** Nobody tells of their shopping in more. */
const MOST_SIGNS = 200;

/** "Got the milk and eggs, remind me to call mum at 5": what was bought is no part of what is to be done. */
export function besideShopping(shop: Ability, ability: Ability): Ability {
  return (said) => {
    const { text, language } = said;
    if (text.length > MOST_SIGNS || !isOfShopping(text)) return ability(said);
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
