import type { Service } from '../../../../core/area';
import { goalRecords } from '../../../goals/goalRecords';
import { habitStore } from '../../../habits/habitStore';
import { cabinetActions } from '../../../household/cabinetActions';
import { fridgeActions } from '../../../household/fridgeActions';
import { bills } from '../../../subscriptions/bills';
import { appTexts } from '../../answers/appTexts';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Answer, Said } from '../../assistantTypes';
import { matchTitles } from './matchTasks';
import { SEARCH } from './taskAnswer';

/** Tells where something stands that is no task: whoever cancels a subscription by its name hears where that is done. */
export function otherLists(service: Service): (matter: string, said: Said) => Answer | null {
  const subscriptions = bills(service);
  const habits = habitStore(service.db);
  const fridge = fridgeActions(service);
  const cabinet = cabinetActions(service);
  const goals = goalRecords(service);
  const named = (list: { fields: { name: string } }[]) => list.map(({ fields }) => fields.name);

  const namesIn = {
    subscription_tracker: (userId: string) => named(subscriptions.list(userId)),
    habits: (userId: string) => habits.active(userId).map(({ title }) => title),
    fridge: (userId: string) => named(fridge.list(userId)),
    cabinet: (userId: string) => named(cabinet.items.list(userId)),
    goals: (userId: string) => goals.list(userId).map(({ fields }) => fields.title),
  };

  return (matter, { userId, language }) => {
    for (const [screen, names] of Object.entries(namesIn)) {
      const titles = names(userId).map((title) => ({ title }));
      const [found] = matchTitles(matter, titles);
      if (!found) continue;
      const place = appTexts(language)(`navigation.${screen as keyof typeof namesIn}`);
      return { text: say(TASK_TEXTS[language].elsewhere, { title: found.title, place }), tools: [SEARCH] };
    }
    return null;
  };
}
