import type { Ability, Said } from '../assistantTypes';
import { madeInto } from '../understanding/madeInto';
import { isFresh } from './areaMemory';
import type { Areas } from './areas';
import { atOnce } from './inPassing/offer';
import { offeredItems } from './tasks/questions';

/** "Make it a habit": an order for what was just offered, done or spoken of, whatever that was to be before. */
export const namedBefore =
  ({ habits, goals }: Areas): Ability =>
  (said) => {
    const thing = madeInto(said.text);
    if (!thing || !isFresh(said)) return null;
    for (const text of namesOf(said)) {
      const named = { ...said, text, written: text, whole: text };
      const made = atOnce(
        thing === 'habit' ? habits.offers['habit.add'](named) : goals.offers['goal.add'](named),
      );
      if (made) return { ...made, isAnswer: true, isWhole: true };
    }
    return null;
  };

/** Whole sentences first, as they tell how often or until when. */
function namesOf(said: Said): string[] {
  const { question, taskTitle, habitTitle } = said.before[0]?.metadata ?? {};
  const { text: asked, values } = Object(question);
  const own = said.before.find(({ isUser }) => isUser)?.text;
  const [item] = offeredItems(question, said);
  return [asked, item?.matter, values?.title, taskTitle, habitTitle, own].filter(Boolean);
}
