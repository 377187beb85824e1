import type { Service } from '../../../../core/area';
import { SELECT_TASKS, type StoredTask } from '../../../tasks/taskStore';
import { userDays, weekOf } from '../../../tasks/userDay';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import { dayText } from '../../answers/timeTexts';
import type { Answer, Said } from '../../assistantTypes';
import { readTime } from '../../understanding/readTime';
import { SEARCH } from './taskAnswer';
import { isWeek, line, MOST } from './tellTasks';

/** Tells what somebody has done today, or on the day or in the week that they ask for. */
export function taskReviewer({ db }: Pick<Service, 'db'>) {
  const dayOf = userDays(db);
  const findDone = db.prepare<[string], StoredTask>(`
    ${SELECT_TASKS} WHERE user_id = ? AND status = 'COMPLETED' AND NOT is_template
    ORDER BY completed_at DESC LIMIT 200`);

  return (said: Said): Answer => {
    const { userId, text, language, now, zone } = said;
    const texts = TASK_TEXTS[language];
    const day = dayOf(userId);
    const at = readTime(text, language, now, zone)?.at ?? now;
    const asked = day.of(at);
    const done = findDone.all(userId).filter(({ completedAt }) => {
      const date = day.of(completedAt ?? 0);
      return isWeek(text) ? weekOf(date) === weekOf(day.of(now)) : date === asked;
    });
    const when = isWeek(text) ? texts.thisWeek : dayText(at, said);
    const lines = done.slice(0, MOST).map((task) => line(task, ''));
    if (done.length > MOST) lines.push(`\n${say(texts.more, { count: done.length - MOST })}`);
    return {
      text: done.length ? `${say(texts.reviewed, { when })}\n\n${lines.join('\n')}` : texts.nothingDone,
      tools: [SEARCH],
    };
  };
}
