import type { Said } from '../../assistantTypes';
import { firstPart } from '../../understanding/focusCommands';
import { asTitle, matterOf } from '../../understanding/matterOf';
import { nameFor } from '../../understanding/meaningOf';
import { hearTaskCommand } from '../../understanding/taskCommands';
import { asWhole } from '../../understanding/words';

/** "The dentist is done, next appointment on the 14th" says before it whose appointment that is. */
export function withSubject(name: string, { whole, before, language }: Said, rest = name): string {
  const matter = rest.split(/[,;.!?]\s+/).at(-1) ?? '';
  if (!ONLY_APPOINTMENT.test(matter)) return name;
  const told = firstPart(whole.slice(0, Math.max(0, whole.toLowerCase().indexOf(matter.toLowerCase()))));
  const what = hearTaskCommand(told, language)?.what || nameFor('task.finish', told, language);
  const subject = told ? matterOf(what, language) : before[0]?.metadata.taskTitle;
  return subject ? `${asTitle(subject)}: ${matter}` : matter;
}

const ONLY_APPOINTMENT = asWhole('onlyAppointment');
