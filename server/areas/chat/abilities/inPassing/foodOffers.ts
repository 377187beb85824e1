import type { Service } from '../../../../core/area';
import { cabinetActions } from '../../../household/cabinetActions';
import { fridgeActions } from '../../../household/fridgeActions';
import type { Said } from '../../assistantTypes';
import type { Wish } from '../../understanding/examples/meanings';
import { meaningsOf, nameFor } from '../../understanding/meaningOf';
import { isToldDose } from '../../understanding/medicineWords';
import { readTime } from '../../understanding/readTime';
import { groceriesIn, wantedIn } from '../../understanding/thingsIn';
import { householdAbility } from '../household';
import { isNamed, matchTitles } from '../tasks/matchTasks';
import { offerToAddAll } from '../tasks/questions';
import type { Offer, Offers } from './offer';

/** What was bought or is used up. */
export function foodOffers(service: Service): Offers<'food.put' | 'food.eat' | 'food.out'> {
  const household = householdAbility(service);
  const fridge = fridgeActions(service);
  const cabinet = cabinetActions(service);
  const stockOf = (userId: string) =>
    [...fridge.list(userId), ...cabinet.items.list(userId)].map(({ fields }) => ({ title: fields.name }));

  const takeOut = (groceries: string[], said: Said): Offer | null => {
    const stock = stockOf(said.userId);
    // Oat milk isn't the milk, but what is called by another word may be known all the same.
    const named = groceries.filter((name) => stock.some(({ title }) => isNamed(name, title)));
    const what = groceries.length ? named.join(', ') : matchTitles(said.text, stock)[0]?.title;
    return what
      ? {
          values: { name: what },
          words: 'food.eat',
          accept: () => household(said, { command: 'empty', what }),
        }
      : null;
  };

  return {
    'food.put': (said) => {
      const what = groceriesNamed('food.put', said).join(', ');
      // "Got 3 tablets, one before bed"
      if (!what || isToldDose(said.text, said.language)) return null;
      return { values: { name: what }, accept: () => household(said, { command: 'put', what }) };
    },
    'food.eat': (said) => takeOut(groceriesNamed('food.eat', said), said),
    'food.out': (said) => {
      const { text, language, now, zone } = said;
      const missing = nameFor('food.out', text, language);
      const wanted = wantedIn(missing);
      if (wanted.every((name) => stockOf(said.userId).some(({ title }) => isNamed(name, title))))
        return takeOut(wanted, said);
      // What no supplies know of is wanted all the same; "the cat needs its pill on Tuesday" is a thing to do.
      const isWanted =
        groceriesIn(missing).length ||
        (meaningsOf(text, language)[0] === 'food.out' && !readTime(text, language, now, zone));
      return isWanted ? offerToAddAll(wanted, said) : null;
    },
  };
}

const groceriesNamed = (meaning: Wish, { text, language }: Said) =>
  groceriesIn(nameFor(meaning, text, language) || text);
