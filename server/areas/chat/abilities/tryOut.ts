import type { Service } from '../../../core/area';
import type { Answer, Said } from '../assistantTypes';
import { shareTasks } from './tasks/meantTasks';

/**
 * Nothing has happened when an attempt answers null: its changes are taken back, and no device hears of them. A turn is a
 * transaction already.
 */
export const tryOut =
  ({ db }: Service) =>
  (said: Said, attempt: (said: Said) => Answer | null): Answer | null => {
    const pushed: Parameters<Said['push']>[] = [];
    // What was read of the records meanwhile goes with them.
    const request = { ...said.request };
    shareTasks(said.request, request);
    db.exec('SAVEPOINT attempt');
    const answer = attempt({ ...said, request, push: (...news) => pushed.push(news) });
    db.exec(answer ? 'RELEASE attempt' : 'ROLLBACK TO attempt; RELEASE attempt');
    if (!answer) return null;
    shareTasks(request, said.request);
    for (const news of pushed) said.push(...news);
    return answer;
  };
