import type { Service } from '../../../../core/area';
import { planRecords } from '../../../health/planRecords';
import { taskActions } from '../../../tasks/taskActions';
import { DAY_TEXTS } from '../../answers/dayTalkTexts';
import { HEALTH_TEXTS } from '../../answers/healthTexts';
import { say, yesAndNo } from '../../answers/say';
import type { Ability, Answer } from '../../assistantTypes';
import { firstPart } from '../../understanding/focusCommands';
import { matterOf } from '../../understanding/matterOf';
import { hearTaskCommand } from '../../understanding/taskCommands';
import { afterYes, type Unsure } from '../afterYes';
import { changeTask } from '../tasks/changeTask';
import { matchTitles } from '../tasks/matchTasks';
import { isCalled } from './isCalled';
import { dailyRemindersOf } from './remindOfMedicine';
import { planText } from './tellPlan';

const AREA = 'planStop';

/** "Remove the zoloft, my doctor stopped it": after a yes its plan goes with its reminders, so that neither asks for a dose again. */
export function planStop(service: Service): Ability {
  const plans = planRecords(service);
  const actions = taskActions(service);

  return afterYes(AREA, (said) => {
    const { text, language, userId, messageId, now } = said;
    const { command, what = '' } = hearTaskCommand(text, language) ?? {};
    const name = command === 'remove' ? matterOf(firstPart(what), language) : '';
    const held = name ? plans.list(userId).filter(({ fields }) => isCalled(name, fields.name)) : [];
    // "Buy zoloft" is a thing of its own.
    const once = said.openTasks().filter(({ rrule }) => !rrule);
    if (!held.length || matchTitles(name, once)[0]) return null;
    const told = held.map((plan) => planText(plans.told(plan), language));
    if (!said.isSure) {
      const values = { name: told.length > 1 ? ['', ...told].join('\n- ') : `${told}` };
      const question: Unsure = { area: AREA, text, messageId, now, values };
      const asked = say(DAY_TEXTS[language].stoppedPlan, values).replace(/\s+\n/, '\n');
      return { text: asked + yesAndNo(language), metadata: { question }, isWhole: true };
    }
    const reminders = new Set(held.flatMap(({ fields }) => dailyRemindersOf(fields.name, said)));
    const earlier = [...reminders].map((task) =>
      changeTask({ command: 'remove', scope: 'future' }, [task], said, actions),
    );
    const done = held.map((plan, at): Answer => {
      plans.remove(plan);
      const undo = { area: 'health', plan: plan.id, planWas: plan.fields };
      const tools = [{ name: 'manageMedicationPlans', kind: 'write' as const, ms: 400 }];
      return { text: `${HEALTH_TEXTS[language].planGone}\n${told[at]}`, metadata: { undo }, tools };
    });
    return { ...(done.pop() as Answer), earlier: [...earlier, ...done] };
  });
}
