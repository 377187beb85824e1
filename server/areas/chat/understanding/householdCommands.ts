import { isAsk } from './examples/meanings';
import { TO_BUY } from './goodUntilWords';
import { groceryIn } from './groceryWords';
import { GONE } from './householdWords';
import type { ChatLanguage } from './languageOf';
import { chanceOf, meaningsOf } from './meaningOf';
import { plainWords } from './plainWords';
import { SIGN } from './thingsIn';

const WISHES = ['food.put', 'food.eat', 'food.out', 'food.ask', 'weather.ask'] as const;
export type HouseholdWish = (typeof WISHES)[number];

/** So likely is what needs no question; "des œufs" alone asks for nothing. */
const SURE = 0.6;
const SURE_TO_ASK = 0.8;

/** What people surely say of their food, their supplies and the weather; about the rest `inPassing` asks. */
export function hearHouseholdWish(text: string, own: ChatLanguage): HouseholdWish | null {
  const plain = plainWords(text);
  const [first = 'talk', ...others] = meaningsOf(plain, own);
  // What was in the fridge isn't there any more, whichever meal it was.
  const wish = first === 'meal.eat' && others.includes('food.eat') ? 'food.eat' : first;
  const isGrocery = groceryIn(text) !== null;
  // How long it is good is said of what is there.
  if (SIGN.test(text)) return wish === 'food.put' || (isGrocery && !TO_BUY.test(text)) ? 'food.put' : null;
  const isSure =
    chanceOf(plain, own, wish === 'food.eat' ? /\.eat$/ : new RegExp(`^${wish}`)) >
    (isAsk(wish) ? SURE_TO_ASK : SURE);
  // "In the fridge now" tells more of what was named before, and what is low isn't out.
  const isOther = (wish === 'food.put' && !isGrocery) || (wish === 'food.out' && !GONE.test(plain));
  return (isSure && !isOther && WISHES.find((one) => one === wish)) || null;
}
