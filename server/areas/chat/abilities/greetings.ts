import type { CheckinConfig } from '../../../../src/domain/home/ritual';
import { pushes } from '../../../../src/domain/socket/protocol';
import type { Service } from '../../../core/area';
import { ritualSettings } from '../../home/ritualSettings';
import { GREETING_TEXTS } from '../answers/greetingTexts';
import { say } from '../answers/say';
import type { Ability, Said, ToolUse } from '../assistantTypes';
import { hearGreetingCommand } from '../understanding/greetingCommands';
import { takenBack } from './areaMemory';

/** Changes when and in which tone the assistant greets the user. */
export function greetingAbility({ db }: Service): Ability {
  const settings = ritualSettings(db);

  function change({ userId, push }: Said, changes: Partial<CheckinConfig>): CheckinConfig {
    const config = settings.changeCheckin(userId, changes);
    push(pushes.ritualsUpdate, { payload: { event: 'checkin_config', config } });
    return config;
  }

  return (said) => {
    const texts = GREETING_TEXTS[said.language];
    const undone = takenBack<{ config: CheckinConfig }>(AREA, said, ({ config }) => change(said, config));
    if (undone) return undone;
    const wish = hearGreetingCommand(said.text, said.language);
    if (!wish) return null;
    if (Object.keys(wish).length === 0) return { text: texts.askWhen };
    const before = settings.checkinOf(said.userId);
    const { enabled, hours, style = 'warm', frequency = 'daily', frequencyDays = 2 } = change(said, wish);
    const rhythm = say(texts.rhythms[frequency] ?? '', { days: frequencyDays });
    const times = hours.map((hour) => `${hour}:00`).join(' / ');
    return {
      text: enabled ? say(texts.set, { rhythm, times, tone: texts.tones[style] }) : texts.off,
      metadata: { undo: { area: AREA, config: before } },
      tools: [SAVE],
    };
  };
}

const AREA = 'greetings';
const SAVE: ToolUse = { name: 'updateCheckinConfig', kind: 'write', ms: 300 };
