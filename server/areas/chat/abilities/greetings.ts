import { CHECKIN_STYLES, type CheckinConfig, type CheckinStyle } from '../../../../src/domain/home/ritual';
import type { Service } from '../../../core/area';
import { ritualSettings } from '../../home/ritualSettings';
import { appTexts } from '../answers/appTexts';
import { GREETING_TEXTS } from '../answers/greetingTexts';
import { say } from '../answers/say';
import type { Answer, Said, ToolUse } from '../assistantTypes';
import { hearGreetingCommand, wantsOtherTone } from '../understanding/greetingCommands';
import type { ChatLanguage } from '../understanding/languageOf';
import type { SpokenTime } from '../understanding/readTime';
import { type Deed, withDeeds } from './deeds';

const SAVE: ToolUse = { name: 'updateCheckinConfig', kind: 'write', ms: 300 };

/** Changes when and in which tone the assistant greets the user. */
export function greetingTalk({ db }: Service) {
  const settings = ritualSettings(db);

  function hear(said: Said): Answer | null {
    const { text: words, language } = said;
    const texts = GREETING_TEXTS[language];
    // "Another tone: playful"
    const [order = '', name = ''] = words.split(': ');
    const tone = wantsOtherTone(order) ? toneCalled(name, language) : undefined;
    if (!tone && wantsOtherTone(words)) {
      const tones = CHECKIN_STYLES.map((style) => toneName(style, language));
      const buttons = tones.map((tone): [string, Deed] => [tone, { does: 'say', text: `${words}: ${tone}` }]);
      return withDeeds({ text: texts.askTone }, Object.fromEntries(buttons));
    }
    const wish = tone ? { style: tone, enabled: true } : hearGreetingCommand(words, language);
    if (!wish) return null;
    return Object.keys(wish).length === 0 ? { text: texts.askWhen } : change(wish, said);
  }

  function change(wish: Partial<CheckinConfig>, { userId, language, push }: Said): Answer {
    const texts = GREETING_TEXTS[language];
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

  const move = (_way: object, { clock }: SpokenTime, said: Said) =>
    clock === undefined ? null : change({ hours: [Math.floor(clock / 60)] }, said);

  return { hear, undo, move };
}

/** As the app's own screen has them. */
const toneName = (style: CheckinStyle, language: ChatLanguage): string =>
  appTexts(language)(`rituals.preset.style_${style}`);

const toneCalled = (words: string, language: ChatLanguage): CheckinStyle | undefined =>
  CHECKIN_STYLES.find((style) => toneName(style, language).toLowerCase() === words.toLowerCase());
