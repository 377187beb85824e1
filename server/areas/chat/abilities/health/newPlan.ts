import { scheduleSummary } from '../../../../../src/domain/health/scheduleSummary';
import type { Service } from '../../../../core/area';
import { planRecords } from '../../../health/planRecords';
import { appTexts } from '../../answers/appTexts';
import { DAY_TEXTS } from '../../answers/dayTexts';
import { say, yesAndNo } from '../../answers/say';
import type { Ability } from '../../assistantTypes';
import { ANY_MEDICINE } from '../../understanding/doseWords';
import { isLikely } from '../../understanding/likely';
import { nameFor } from '../../understanding/meaningOf';
import { hearMedicine } from '../../understanding/medicineWords';
import { hearTaskCommand, isReminder } from '../../understanding/taskCommands';
import { titleOf } from '../../understanding/titleOf';
import { afterYes, type Unsure } from '../afterYes';
import { matchTitles } from '../tasks/matchTasks';

const AREA = 'newPlan';

/**
 * "Add medikinet, 20 mg every morning": a medicine that is told with its name, its dose and its times is entered after a yes,
 * which is given to the whole plan. Whatever is missing or more than a plan holds is for the screen.
 */
export function newPlan(service: Service): Ability {
  const plans = planRecords(service);
  return afterYes(AREA, (said) => {
    const { text, language, userId, messageId } = said;
    const { command, what } = hearTaskCommand(text, language) ?? {};
    const isOrder = command === 'add' && !isReminder(text);
    if (!/\d/.test(text) || !(isOrder || (!command && isLikely(text, language, /^dose\.plan/)))) return null;
    const called = nameFor('dose.plan', text, language);
    const { words, isOpen, isForDay, wish } = hearMedicine((isOrder && what) || text, language, called);
    const { dosage, times, name: more = '' } = words;
    const isWhole = called && dosage && times && !isOpen && !isForDay && (!wish || wish === 'add');
    const held = plans.list(userId).map((plan) => ({ title: plans.told(plan).name }));
    // "Take 2 pills every morning" names none, and what else was said may be more than a plan holds.
    if (
      !isWhole ||
      ANY_MEDICINE.test(called) ||
      more.split(' ').length > 2 ||
      matchTitles(called, held).length
    )
      return null;
    const fields = { ...words, name: titleOf(called, said), kind: 'medication' };
    const plan = plans.input.parse(fields);
    const name = [plan.name, plan.dosage, plan.note, scheduleSummary({ ...plan, id: 0 }, appTexts(language))]
      .filter(Boolean)
      .join(' · ');
    if (said.isSure) {
      const { id } = plans.create(userId, plan);
      const tools = [{ name: 'manageMedicationPlans', kind: 'write' as const, ms: 400 }];
      return { text: `${name} 💊`, metadata: { undo: { area: 'health', plan: id } }, tools };
    }
    const question: Unsure = { area: AREA, text, messageId, values: { name } };
    return { text: say(DAY_TEXTS[language].newPlan, { name }) + yesAndNo(language), metadata: { question } };
  });
}
