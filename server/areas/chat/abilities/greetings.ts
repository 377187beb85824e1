import type { CheckinConfig } from '../../../../src/domain/home/ritual';
import type { Service } from '../../../core/area';
import { ritualSettings } from '../../home/ritualSettings';
import { GREETING_TEXTS } from '../answers/greetingTexts';
import { say } from '../answers/say';
import type { Answer, Said, ToolUse } from '../assistantTypes';
import { hearGreetingCommand } from '../understanding/greetingCommands';

const SAVE: ToolUse = { name: 'updateCheckinConfig', kind: 'write', ms: 300 };

/** Changes when and in which tone the assistant greets the user. */
export function greetingTalk({ db }: Service) {
  const settings = ritualSettings(db);

  function hear({ userId, text: words, language, push }: Said): Answer | null {
    const texts = GREETING_TEXTS[language];
    const wish = hearGreetingCommand(words, language);
    if (!wish) return null;
    if (Object.keys(wish).length === 0) return { text: texts.askWhen };
    const metadata = { undo: { area: 'greetings', config: settings.checkinOf(userId) } };
    const config = settings.changeCheckin(userId, wish, push);
    const { enabled, hours, style = 'warm', frequency = 'daily', frequencyDays = 2 } = config;
    const rhythm = say(texts.rhythms[frequency] ?? '', { days: frequencyDays });
    const times = hours.map((hour) => `${hour}:00`).join(' / ');
    const text = enabled ? say(texts.set, { rhythm, times, tone: texts.tones[style] }) : texts.off;
    return { text, metadata, tools: [SAVE], isWhole: !enabled || undefined };
  }

  const undo = ({ config }: { config: CheckinConfig }, { userId, push }: Said) =>
    settings.changeCheckin(userId, config, push);

  return { hear, undo };
}
