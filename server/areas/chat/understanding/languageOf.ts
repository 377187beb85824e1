import { LANGUAGES } from '../../../../src/i18n/languages';

export type ChatLanguage = 'en' | 'de' | 'ja' | 'zh' | 'zh-TW' | 'zh-HK' | 'ko' | 'fr' | 'es' | 'it' | 'vi';

const LATIN: ChatLanguage[] = ['en', 'de', 'fr', 'es', 'it', 'vi'];

let detector: typeof import('eld/extrasmall').eld | undefined;

/** Gets the tables by which the languages are told apart; until then nothing is decided. */
export async function loadLanguages(): Promise<void> {
  detector = (await import('eld/extrasmall')).eld;
}

/**
 * The language that somebody writes in. What doesn't show it stays in the one spoken before, at first their app's;
 * these two are also more likely than others where a few words could be of several.
 */
export function languageOf(
  text: string,
  preferred: string | null | undefined,
  spoken?: ChatLanguage,
): ChatLanguage {
  const own = LANGUAGES.find(({ id }) => id === preferred)?.id as ChatLanguage | undefined;
  const usual = spoken ?? own ?? 'en';
  if (/[\u3040-\u30ff]/.test(text)) return 'ja';
  if (/\p{Script=Hangul}/u.test(text)) return 'ko';
  if (/\p{Script=Han}/u.test(text)) {
    const known = [usual, own].find((language) => language === 'ja' || language?.startsWith('zh-'));
    return known ?? (TRADITIONAL.test(text) ? 'zh-TW' : 'zh');
  }
  // A single word may be a name, or be understood everywhere; a list of them is no sentence either.
  const [sentence = ''] = text.split('\n').sort((a, b) => b.length - a.length);
  if (!detector || !/\p{L}[^\p{L}]*\s[^\p{L}]*\p{L}/u.test(sentence)) return usual;
  const scores = detector.detect(sentence.replaceAll('’', "'")).getScores();
  const likely = (language: ChatLanguage) =>
    (scores[language] ?? 0) * (language === usual ? 1.3 : language === own ? 1.2 : 1);
  // "Chicken salad" and "los geht's" look Spanish.
  const isShort = (sentence.match(/[\p{L}'’]+/gu) ?? []).length < 3;
  const known = isShort && LATIN.includes(usual) ? [usual, own ?? usual] : LATIN;
  const best = known.reduce((best, language) => (likely(language) > likely(best) ? language : best));
  return likely(best) > (isShort ? SURE : 0) ? best : usual;
}

const SURE = 0.67;

const TRADITIONAL = /[們這個為麼嗎說對時會點過還請謝務買東給聽寫開關頭覺]/;
