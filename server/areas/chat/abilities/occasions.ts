import type { Service } from '../../../core/area';
import { MODE_TEXTS } from '../answers/modeTexts';
import { fresh, say } from '../answers/say';
import { SMALL_TALK } from '../answers/smallTalk';
import { TASK_TEXTS } from '../answers/taskTexts';
import type { Ability, Answer, Said } from '../assistantTypes';
import { ODD_NUMBER, PARTICLE } from '../understanding/amountWords';
import { isCooked } from '../understanding/groceryWords';
import { asTitle, matterOf } from '../understanding/matterOf';
import { WHAT_TO_EAT, WHAT_WITH } from '../understanding/mealWords';
import { chanceOf, namesFor } from '../understanding/meaningOf';
import { plainWords } from '../understanding/plainWords';
import { LEAVE_IT } from '../understanding/reserveWords';
import { partsOfPhrase } from '../understanding/withoutAccents';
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

/** Of "-10 minutes" and "1e3 eggs" nothing is done that nobody said. */
export const oddNumber = (said: Said): Answer | null =>
  ODD_NUMBER.test(said.text) && chanceOf(said.text, said.language, /^(?:focus|water|bill|food|meal)/) > 0.5
    ? { text: fresh(SMALL_TALK[said.language].unheard, said) }
    : null;

/** Keeps ideas coming while the chat is in its mode for them. */
export function brainstorm(said: Said): Answer | null {
  const { request, language } = said;
  if (request.chatMode !== 'brainstorm') return null;
  const texts = MODE_TEXTS[language];
  const text = request.isModeEntry ? texts.brainstorm : fresh(texts.ideas, said);
  return { text, metadata: { chatMode: 'brainstorm' } };
}

/** Who doesn't know what to eat gets an idea, of the food they name or of what has to be eaten first. */
export function mealIdea(service: Service): Ability {
  const { fridge } = stocks(service);
  return (said) => {
    const { text, language } = said;
    const plain = plainWords(text);
    const isHungry = partsOfPhrase(WHAT_TO_EAT, plain);
    const isAsked = isHungry ?? partsOfPhrase(WHAT_WITH, plain);
    const named = isAsked ? namesFor('food.ask', text, language).filter(isCooked) : [];
    if (!isHungry && !named.length) return null;
    const good = fridge.items(said).filter(({ countdown }) => (countdown?.days ?? 0) >= 0);
    const kept = good.map(({ name }) => name).filter(isCooked);
    const foods = named.length ? named : kept.slice(0, 2);
    const names = foods.map((name) => matterOf(name, language).replace(PARTICLE, ''));
    const food = asTitle(new Intl.ListFormat(language).format(names));
    const { hungry, fromFood } = SMALL_TALK[language];
    return { text: food ? say(fromFood, { food }) : fresh(hungry, said), metadata: { topic: 'hungry' } };
  };
}
