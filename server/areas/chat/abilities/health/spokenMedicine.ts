import { HOUR_MS } from '../../../../core/wallClock';
import type { Said } from '../../assistantTypes';
import { isLikely } from '../../understanding/likely';
import { nameFor } from '../../understanding/meaningOf';
import { withKind } from '../../understanding/medicineKind';
import { hearMedicine } from '../../understanding/medicineWords';
import { isAsked } from '../../understanding/reserves';
import { hearTaskCommand } from '../../understanding/taskCommands';
import { titleOf } from '../../understanding/titleOf';
import { asWord } from '../../understanding/words';
import { yesOrNo } from '../../understanding/yesOrNo';
import { isFresh } from '../areaMemory';
import { isNamed } from '../tasks/matchTasks';
import { isAny } from './isCalled';

/** The medicine of which somebody has just spoken, with its dose where they said it: "took my medikinet, 20mg". */
export function spokenMedicine(said: Said): { name: string; dosage?: string } | null {
  const { before, language } = said;
  let last = '';
  // Neither a reminder nor another word makes talk of last evening a new one.
  const own = before.filter((one) => one.isUser && isFresh({ ...said, before: [one] }, HOUR_MS));
  for (const { text } of own.slice(0, 8)) {
    if (yesOrNo(text) !== null || hearTaskCommand(text, language)?.command === 'undo') continue;
    // "Remind me to take it" may be said of whatever else was spoken of since.
    if (!isLikely(text, language, /^dose/)) break;
    // "Did I take my sertraline?" speaks of one's own, "can I take ibuprofen with it?" of any.
    const isOther = isAsked(text, language) && !TOOK.test(text);
    const called = isOther ? '' : withKind(nameFor('dose.take', text, language), text);
    if (isAny(called)) continue;
    const name = titleOf(called, { written: text, language });
    if (last && !isNamed(name, last)) break;
    last ||= name;
    const { dosage } = hearMedicine(text, language, called).words;
    if (dosage) return { name: last, dosage };
  }
  return last ? { name: last } : null;
}

const TOOK = asWord('took');
