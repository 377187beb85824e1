import type { Service } from '../../../../core/area';
import type { Ability } from '../../assistantTypes';
import { ALL_BUT } from '../../understanding/doseWords';
import { plainWords } from '../../understanding/plainWords';
import { BUT_THESE, HAVE_IT } from '../../understanding/taskWords';
import { isFresh } from '../areaMemory';
import { nameAmong } from './matchTasks';
import { idsOn } from './meantTasks';
import { isToAdd, itemsOf, offerItems } from './questions';
import { taskChanger } from './taskChanger';

/** "Not the nappies", "nappies I have": some of several things that were just offered or listed are struck, the others stay. */
export function struck(service: Service): Ability {
  const { changeEach } = taskChanger(service);

  return (said) => {
    const { question, batchTasksResults } = said.before[0]?.metadata ?? {};
    const isOffered = isToAdd(question) && question.what.length > 1;
    if (!isFresh(said) || !(isOffered || (batchTasksResults && !question))) return null;
    const text = plainWords(said.text);
    const had = text.replace(HAVE_IT, '').trim();
    // "I have to buy nappies"
    const isHad = had !== text && !/^(?:to|que|à|da|zu) /i.test(had);
    const named = isHad ? had : BUT_THESE.test(text) && text.replace(BUT_THESE, '');
    // "All done but the bank" is said of the others.
    if (!named || ALL_BUT.test(text)) return null;
    if (isOffered) {
      const items = itemsOf(question, said).map((item) => ({ ...item, title: item.matter }));
      const gone = nameAmong(named, items);
      const left = items.filter((item) => !gone?.includes(item)).map(({ title, ...item }) => item);
      return gone?.length && left.length ? { ...offerItems(left, said), isAnswer: true } : null;
    }
    const ids = idsOn(said.before[0]?.metadata);
    const listed = said.openTasks().filter(({ id }) => ids.includes(String(id)));
    const gone = nameAmong(named, listed) ?? [];
    return gone.length && gone.length < listed.length
      ? changeEach({ command: isHad ? 'finish' : 'remove' }, gone, said)
      : null;
  };
}
