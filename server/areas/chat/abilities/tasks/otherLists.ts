import type { Service } from '../../../../core/area';
import { goalRecords } from '../../../goals/goalRecords';
import { projectRecords } from '../../../goals/projectRecords';
import { habitStore } from '../../../habits/habitStore';
import { cabinetActions } from '../../../household/cabinetActions';
import { fridgeActions } from '../../../household/fridgeActions';
import { bills } from '../../../subscriptions/bills';
import { appTexts } from '../../answers/appTexts';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Said } from '../../assistantTypes';
import { hearOrder } from '../../understanding/orders';
import { TO_CHANGE } from '../../understanding/taskWords';
import { isNamed, matchTitles } from './matchTasks';
import { SEARCH } from './taskAnswer';

/**
 * Tells where something stands that is no task: whoever cancels a subscription by its name hears where that is done. Who
 * says whether it `isBeside` a task of that name wants to be sure, as a task may be called nearly so: then it has its whole
 * name, or its list's word. Beside a task only the subscription counts.
 */
export function otherLists(service: Service) {
  const habits = habitStore(service.db);
  const lists = {
    'navigation.subscription_tracker': bills(service),
    'navigation.fridge': fridgeActions(service),
    'navigation.cabinet': cabinetActions(service).items,
    'navigation.goals': goalRecords(service),
    'projects.title': projectRecords(service),
    'navigation.habits': { list: (userId: string) => habits.active(userId).map((fields) => ({ fields })) },
  };

  return (matter: string, { userId, text, language }: Said, isBeside?: boolean) => {
    const all = Object.entries(lists).flatMap(([place, { list }]) =>
      list(userId).map(({ fields }) => ({ place, title: 'name' in fields ? fields.name : fields.title })),
    );
    // "The habit drink water"
    const name = hearOrder('plan', matter, language)?.what || matter;
    // The household hears what is gone, and the bills what is cancelled or has a new price.
    const own = isBeside ? /subscription/ : /habit|goal|project/;
    const places = TO_CHANGE.test(text) ? new RegExp(`${own.source}|subscription`) : own;
    const named = all.filter(({ place, title }) => places.test(place) && isNamed(name, title));
    const [found] = matchTitles(name, isBeside === undefined ? all : named);
    if (!found) return null;
    const values = { title: found.title, place: appTexts(language)(found.place as 'projects.title') };
    return { text: say(TASK_TEXTS[language][isBeside ? 'besides' : 'elsewhere'], values), tools: [SEARCH] };
  };
}
