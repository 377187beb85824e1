import { CHECKIN_STYLES, type CheckinConfig, type CheckinStyle } from '../../../../src/domain/home/ritual';
import type { Service } from '../../../core/area';
import { ritualSettings } from '../../home/ritualSettings';
import { appTexts } from '../answers/appTexts';
import { GREETING_TEXTS } from '../answers/greetingTexts';
import { quickReplies, say } from '../answers/say';
import type { Answer, Said, ToolUse } from '../assistantTypes';
import { hearGreetingCommand, wantsOtherTone } from '../understanding/greetingCommands';
import type { ChatLanguage } from '../understanding/languageOf';
import { askedBy } from './areaMemory';

const SAVE: ToolUse = { name: 'updateCheckinConfig', kind: 'write', ms: 300 };

/** Changes when and in which tone the assistant greets the user. */
export function greetingTalk({ db }: Service) {
  const settings = ritualSettings(db);

  function hear(said: Said): Answer | null {
    const { userId, text: words, language, push } = said;
    const texts = GREETING_TEXTS[language];
    const tone = askedBy<{ command: 'tone' }>('greetings', said) && toneCalled(words, language);
    if (!tone && wantsOtherTone(words)) {
      const labels = CHECKIN_STYLES.map((style) => ({ label: toneName(style, language) }));
      return { text: texts.askTone + quickReplies(labels), metadata: { question: { area: 'greetings' } } };
    }
    const wish = tone ? { style: tone, enabled: true } : hearGreetingCommand(words, language);
    if (!wish) return null;
    if (Object.keys(wish).length === 0) return { text: texts.askWhen };
    const metadata = { undo: { area: 'greetings', config: settings.checkinOf(userId) } };
    const config = settings.changeCheckin(userId, wish, push);
    const { enabled, hours, style = 'warm', frequency = 'daily', frequencyDays = 2 } = config;
    const rhythm = say(texts.rhythms[frequency] ?? '', { days: frequencyDays });
    const times = hours.map((hour) => `${hour}:00`).join(' / ');
    const text = enabled ? say(texts.set, { rhythm, times, tone: texts.tones[style] }) : texts.off;
    return { text, metadata, tools: [SAVE] };
  }

  const undo = ({ config }: { config: CheckinConfig }, { userId, push }: Said) =>
    settings.changeCheckin(userId, config, push);

  return { hear, undo };
}

/** As the app's own screen has them. */
const toneName = (style: CheckinStyle, language: ChatLanguage): string =>
  appTexts(language)(`rituals.preset.style_${style}`);

const toneCalled = (words: string, language: ChatLanguage): CheckinStyle | undefined =>
  CHECKIN_STYLES.find((style) => toneName(style, language).toLowerCase() === words.toLowerCase());
