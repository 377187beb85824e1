import { dueTime } from '../../../tasks/dueTime';
import type { StoredTask } from '../../../tasks/taskStore';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import { whenText } from '../../answers/timeTexts';
import type { Answer, Said } from '../../assistantTypes';
import { askWhich } from './changeTask';
import { about } from './checkTask';
import { SEARCH } from './taskAnswer';
import { line, MOST } from './tellTasks';

/** Tells when something is: "When is my dentist appointment?" */
export function tellWhen(meant: StoredTask[], said: Said): Answer | null {
  const [task] = meant;
  if (!task) return null;
  const timeOf = (one: StoredTask) => one.startAt ?? dueTime(one, said.zone);
  if (meant.length > 1) {
    const lines = meant.slice(0, MOST).map((one) => {
      const at = timeOf(one);
      return line(one, at === null ? '' : whenText(at, said));
    });
    return { text: lines.join('\n'), tools: [SEARCH] };
  }
  const at = timeOf(task);
  if (at === null) return askWhich({ command: 'move', time: null }, meant, said);
  const { plannedFor } = TASK_TEXTS[said.language];
  return about(task, say(plannedFor, { title: '{title}', when: whenText(at, said) }));
}
