import type { Service } from '../../../../core/area';
import { SELECT_TASKS, type StoredTask } from '../../../tasks/taskStore';
import { userDays } from '../../../tasks/userDay';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Answer, Said } from '../../assistantTypes';
import { SEARCH } from './taskAnswer';
import { daysAsked, line, listed } from './tellTasks';

/** Tells what somebody has done today, or on the day or in the week that they ask for. */
export function taskReviewer({ db }: Pick<Service, 'db'>) {
  const dayOf = userDays(db);
  const findDone = db.prepare<[string], StoredTask>(`
    ${SELECT_TASKS} WHERE user_id = ? AND status = 'COMPLETED' AND NOT is_template
    ORDER BY completed_at DESC LIMIT 200`);

  return (said: Said): Answer => {
    const texts = TASK_TEXTS[said.language];
    const asked = daysAsked(said, dayOf(said.userId));
    const done = findDone.all(said.userId).filter(({ completedAt }) => asked.has(completedAt ?? 0));
    const lines = done.map((task) => line(task, ''));
    const text = `${say(texts.reviewed, { when: asked.when })}\n\n${listed(lines, said.language)}`;
    return { text: done.length ? text : texts.nothingDone, tools: [SEARCH] };
  };
}
