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
export function otherLists(service: Service) {
  const habits = habitStore(service.db);
  const lists = {
    subscription_tracker: bills(service),
    fridge: fridgeActions(service),
    cabinet: cabinetActions(service).items,
    goals: goalRecords(service),
  };

  return (matter: string, { userId, language }: Said): Answer | null => {
    const records = Object.entries(lists).flatMap(([screen, { list }]) =>
      list(userId).map(({ fields }) => ({ screen, title: 'name' in fields ? fields.name : fields.title })),
    );
    const own = habits.active(userId).map(({ title }) => ({ screen: 'habits', title }));
    const [found] = matchTitles(matter, [...records, ...own]);
    if (!found) return null;
    const place = appTexts(language)(`navigation.${found.screen as keyof typeof lists | 'habits'}`);
    return { text: say(TASK_TEXTS[language].elsewhere, { title: found.title, place }), tools: [SEARCH] };
  };
}
