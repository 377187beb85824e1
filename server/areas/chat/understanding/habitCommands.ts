import type { ChatLanguage } from './languageOf';
import { hearOrder, type Nouns } from './orders';
import { type Rhythm, rhythmIn } from './rhythmIn';

export interface HabitCommand {
  command: 'add' | 'list' | 'check';
  /** The words for the habit. */
  what: string;
  /** How often and when. */
  rhythm?: Rhythm['habit'];
  language: ChatLanguage;
}

/** What people say of their habits, as far as they call them so, and of checking in. */
export function hearHabitCommand(text: string, own: ChatLanguage): HabitCommand | null {
  // "A daily habit"
  const { habit: rhythm, rest } = rhythmIn(text, own);
  const checkIn = hearOrder(CHECK_IN, rest, own);
  const order = checkIn ?? hearOrder(HABIT, rest, own);
  if (!order || (order.before && order.after)) return null;
  const { verb, language } = order;
  const what = order.before || order.after;
  if (checkIn) return what && !verb ? { command: 'check', what, language } : null;
  if (!what) return !verb || verb === 'show' ? { command: 'list', what, language } : null;
  if (verb === 'make') return { command: 'add', what, rhythm, language };
  return verb === 'check' ? { command: 'check', what, language } : null;
}

const HABIT: Nouns = {
  en: 'habits?',
  de: 'gewohnheit(?:en)?|routinen?',
  fr: 'habitudes?',
  es: 'hábitos?',
  it: 'abitudin[ei]',
  vi: 'thói quen',
  ja: '習慣',
  ko: '습관',
  ...{ zh: '习惯|習慣', 'zh-TW': '习惯|習慣', 'zh-HK': '习惯|習慣' },
};

const CHINESE_CHECK_IN = '打卡|[签簽]到';
const CHECK_IN: Nouns = {
  en: 'check(?: me)?[- ]?in(?:to)?',
  de: 'einchecken|eingecheckt|check-in',
  fr: 'check-in|pointage',
  es: 'check-in',
  it: 'check-in',
  vi: 'điểm danh|check-in',
  ja: 'チェックイン(?:した|しました|して|する)?',
  ko: '(?:체크인|출석)(?:해|했어요?|할래)?',
  ...{ zh: CHINESE_CHECK_IN, 'zh-TW': CHINESE_CHECK_IN, 'zh-HK': CHINESE_CHECK_IN },
};
