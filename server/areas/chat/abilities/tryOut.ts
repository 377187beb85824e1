import type { Service } from '../../../core/area';
import type { Answer, Said } from '../assistantTypes';
import { shareTasks } from './tasks/meantTasks';

/** Nothing has happened when an attempt answers null: its changes are taken back, and no device hears of them. */
export function tryOut({ db }: Service) {
  const run = db.transaction((said: Said, attempt: (said: Said) => Answer | null): Answer => {
    const pushed: Parameters<Said['push']>[] = [];
    // What was read of the records meanwhile goes with them.
    const request = { ...said.request };
    shareTasks(said.request, request);
    const answer = attempt({ ...said, request, push: (...news) => pushed.push(news) });
    if (!answer) throw new TakenBack();
    shareTasks(request, said.request);
    for (const news of pushed) said.push(...news);
    return answer;
  });

  return (...attempt: Parameters<typeof run>): Answer | null => {
    try {
      return run(...attempt);
    } catch (error) {
      if (error instanceof TakenBack) return null;
      throw error;
    }
  };
}

class TakenBack extends Error {}
