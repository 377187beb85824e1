/**
 * Picks a voice by sorting voices and locales into the same three families. A chosen voice stays
 * if both families match; otherwise the locale's default takes over. Locales that are neither
 * Chinese nor English, or not given, count as "openai".
 */
type VoiceFamily = 'zh' | 'en' | 'openai';

/** The chosen voice, unless it can't speak the language of the app. */
export function resolveTtsVoice(voice?: string | null, locale?: string): string {
  return voice && familyOfVoice(voice) === familyOfLocale(locale) ? voice : defaultTtsVoice(locale);
}

export function defaultTtsVoice(locale?: string): string {
  switch (familyOfLocale(locale)) {
    case 'zh':
      // "zh-Hant-MO" matches too, as "hant" needn't end the locale.
      return /^zh-(tw$|hk$|hant)/i.test(locale ?? '')
        ? 'zh_female_xiaohe_uranus_bigtts'
        : 'zh_female_vv_uranus_bigtts';
    case 'en':
      return 'en_female_dacey_uranus_bigtts';
    default:
      return 'marin';
  }
}

function familyOfVoice(voice: string): VoiceFamily {
  if (/^(saturn_)?zh_/.test(voice)) return 'zh';
  return voice.startsWith('en_') ? 'en' : 'openai';
}

function familyOfLocale(locale = ''): VoiceFamily {
  const [, family] = /^(zh|en)/i.exec(locale) ?? [];
  return (family?.toLowerCase() as VoiceFamily | undefined) ?? 'openai';
}
