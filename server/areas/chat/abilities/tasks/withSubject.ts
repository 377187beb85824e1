import type { Said } from '../../assistantTypes';
import { firstPart } from '../../understanding/focusCommands';
import { isLikely } from '../../understanding/likely';
import { asTitle, matterOf } from '../../understanding/matterOf';
import { nameFor } from '../../understanding/meaningOf';
import { hearTaskCommand } from '../../understanding/taskCommands';
import { asWritten } from '../../understanding/titleOf';
import { asWhole } from '../../understanding/words';

/** "The dentist is done, next appointment on the 14th" says before it whose appointment that is. */
export function withSubject(name: string, said: Said, rest = name): string {
  const { whole, before, language, context } = said;
  const matter = rest.split(/[,;.!?]\s+/).at(-1) ?? '';
  if (!ONLY_APPOINTMENT.test(matter)) return name;
  const written = asWritten(matter, said).toLowerCase();
  const own = firstPart(whole.slice(0, Math.max(0, whole.toLowerCase().indexOf(written))));
  // "Was at the eye doctor's with mum", and then "the next appointment is on the 6th"
  const last = before.find(({ isUser }) => isUser)?.text ?? '';
  const told = own || context || (isLikely(last, language, /^task\.finish/) ? last : '');
  const what = hearTaskCommand(told, language)?.what || nameFor('task.finish', told, language);
  const subject = told ? matterOf(what, language) : before[0]?.metadata.taskTitle;
  const appointment = matterOf(matter, language);
  return subject ? `${asTitle(subject)}: ${appointment}` : appointment;
}

const ONLY_APPOINTMENT = asWhole('onlyAppointment');
