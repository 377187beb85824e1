import { isAsk } from './examples/meanings';
import { TO_BUY } from './goodUntilWords';
import { groceryIn } from './groceryWords';
import { ADDED_THERE, TOLD_BY } from './householdWords';
import type { ChatLanguage } from './languageOf';
import { isLikely, isPossible, isSure } from './likely';
import { meaningsOf } from './meaningOf';
import { plainWords } from './plainWords';
import { SIGN } from './thingsIn';
import { TOWN_WEATHER } from './townWords';

type HouseholdWish = keyof typeof TOLD_BY;

/** What people surely say of their food, their supplies and the weather. */
export function hearHouseholdWish(text: string, own: ChatLanguage): HouseholdWish | null {
  const plain = plainWords(text);
  if (ADDED_THERE.test(plain)) return 'food.put';
  if (TOWN_WEATHER.test(plain)) return 'weather.ask';
  const [first = 'talk', ...others] = meaningsOf(plain, own);
  // What was in the fridge isn't there any more, whichever meal it was.
  const wish = first === 'meal.eat' && others.includes('food.eat') ? 'food.eat' : first;
  const isGrocery = groceryIn(text) !== null;
  // How long it is good is said of what is there.
  const isOfFood = isGrocery && !TO_BUY.test(text) && isPossible(plain, own, /^food/);
  if (SIGN.test(text)) return wish === 'food.put' || isOfFood ? 'food.put' : null;
  const alike = wish === 'food.eat' ? /\.eat$|^food\.put/ : new RegExp(`^${wish}`);
  // What is less likely needs a question; "des œufs" alone asks for nothing.
  const isMeant = (isAsk(wish) ? isSure : isLikely)(plain, own, alike);
  // "In the fridge now" tells more of what was named before.
  if (!(wish in TOLD_BY) || !isMeant || (wish === 'food.put' && !isGrocery)) return null;
  return TOLD_BY[wish as HouseholdWish].some((words) => words.test(plain)) ? (wish as HouseholdWish) : null;
}
