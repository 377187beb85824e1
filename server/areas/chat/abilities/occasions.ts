import type { Service } from '../../../core/area';
import { DISH_TEXTS } from '../answers/dishTexts';
import { MODE_TEXTS } from '../answers/modeTexts';
import { fresh, say } from '../answers/say';
import { SMALL_TALK } from '../answers/smallTalk';
import { TASK_TEXTS } from '../answers/taskTexts';
import type { Ability, Answer, Said } from '../assistantTypes';
import { ODD_NUMBER, TOO_MUCH } from '../understanding/amountWords';
import { DISH_WORDS, OTHER_DIET, WITHOUT_IT } from '../understanding/mealWords';
import { chanceOf } from '../understanding/meaningOf';
import { plainWords } from '../understanding/plainWords';
import { LEAVE_IT } from '../understanding/reserveWords';
import { stocks } from './household/stocks';

/** Praises a focus session that has just ended. */
export function praise({ request, language }: Said): Answer | null {
  const session = request.focusCompletionContext;
  if (!session) return null;
  const texts = MODE_TEXTS[language];
  const title = session.taskTitle ?? session.habitTitle ?? '';
  const minutes = Math.max(1, Math.round(session.focusDurationSeconds / 60));
  return { text: say(title ? texts.focused : texts.focusedFreely, { title, minutes }), reaction: '💪' };
}

/** "Don't delete the dentist" is no wish to be asked about: a yes would do what nobody wants. */
export const leftAlone = ({ text, language }: Said): Answer | null =>
  LEAVE_IT.test(plainWords(text)) ? { text: TASK_TEXTS[language].leftAlone } : null;

/** Of "-10 minutes", "0 eggs", "1e3 eggs" and "10000 kg of rice" nothing is done that nobody said. */
export function oddNumber(said: Said): Answer | null {
  const { text, language, before } = said;
  const isOdd =
    (ODD_NUMBER.test(text) || TOO_MUCH.test(text)) &&
    (before.some(({ metadata }) => metadata.meal || metadata.medication) ||
      chanceOf(text, language, /^(?:focus|water|bill|food|meal)/) > 0.25);
  return isOdd ? { text: fresh(SMALL_TALK[language].unheard, said) } : null;
}

/** Keeps ideas coming while the chat is in its mode for them. */
export function brainstorm(said: Said): Answer | null {
  const { request, language } = said;
  if (request.chatMode !== 'brainstorm') return null;
  const texts = MODE_TEXTS[language];
  const text = request.isModeEntry ? texts.brainstorm : fresh(texts.ideas, said);
  return { text, metadata: { chatMode: 'brainstorm' } };
}

/** Who doesn't know what to eat gets an idea, of the food they name or of what is in their fridge. */
export function mealIdea(service: Service): Ability {
  const { fridge } = stocks(service);
  return (said) => {
    const { language, before } = said;
    // "But no onions"
    const isMore = before[0]?.metadata.topic === 'hungry' && said.text.search(WITHOUT_IT) >= 0;
    const text = isMore ? `${before[1]?.text}, ${said.text}` : said.text;
    if (!isMore && chanceOf(text, language, /^meal\.idea/) < 0.3) return null;
    const { dishes, fits, none } = DISH_TEXTS[language];
    const metadata = { topic: 'hungry' };
    if (OTHER_DIET.test(`${before.find(({ isUser }) => isUser)?.text} ${text}`))
      return { text: none, metadata };
    const leftOut = text.match(WITHOUT_IT)?.join().toLowerCase() ?? '';
    const unwanted = leftOut.match(DISH_WORDS) ?? [];
    const dishesOf = (food: string) =>
      Object.entries(dishes).flatMap(([dish, needs]) => {
        const parts = needs.split(' + ').map((one) => new RegExp(`(?<!\\p{Script=Latin})(?:${one})`, 'iu'));
        const isUnwanted = unwanted.some((word) => dish.toLowerCase().includes(word));
        return !isUnwanted && parts.every((part) => part.test(food) && !part.test(leftOut)) ? dish : [];
      });
    const good = fridge.items(said).filter(({ countdown }) => (countdown?.days ?? 0) >= 0);
    const named = dishesOf(text.replace(WITHOUT_IT, ' '));
    const fitting = named.length ? named : dishesOf(good.map(({ name }) => name).join());
    if (!fitting.length) return { text: fresh(SMALL_TALK[language].hungry, said), metadata };
    const or = new Intl.ListFormat(language, { type: 'disjunction' });
    return { text: say(fits, { dishes: or.format(fitting.slice(0, 2)) }), metadata };
  };
}
