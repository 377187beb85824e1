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
import type { Answer, Said } from '../../assistantTypes';
import { hearOrder } from '../../understanding/orders';
import { TO_CHANGE } from '../../understanding/taskWords';
import { isNamed, matchTitles } from './matchTasks';
import { SEARCH } from './taskAnswer';

/**
 * Tells where something stands that is no task: whoever cancels a subscription by its name hears where that is done. Where
 * it has to be `isSure`, a task may be called nearly so: then it has its whole name, or its list's word.
 */
export function otherLists(service: Service) {
  const habits = habitStore(service.db);
  const lists = {
    'navigation.subscription_tracker': bills(service),
    'navigation.fridge': fridgeActions(service),
    'navigation.cabinet': cabinetActions(service).items,
    'navigation.goals': goalRecords(service),
    'projects.title': projectRecords(service),
  };

  return (matter: string, { userId, text, language }: Said, isSure = false): Answer | null => {
    const all = Object.entries(lists).flatMap(([place, { list }]) =>
      list(userId).map(({ fields }) => ({ place, title: 'name' in fields ? fields.name : fields.title })),
    );
    all.push(...habits.active(userId).map(({ title }) => ({ place: 'navigation.habits', title })));
    // "The habit drink water"
    const name = hearOrder('plan', matter, language)?.what || matter;
    // The household hears what is gone, and the bills what is cancelled or has a new price.
    const places = TO_CHANGE.test(text) ? /habit|goal|project|subscription/ : /habit|goal|project/;
    const sure = all.filter(({ place, title }) => places.test(place) && isNamed(name, title));
    const [found] = matchTitles(name, isSure ? sure : all);
    if (!found) return null;
    const place = appTexts(language)(found.place as 'projects.title');
    return { text: say(TASK_TEXTS[language].elsewhere, { title: found.title, place }), tools: [SEARCH] };
  };
}
