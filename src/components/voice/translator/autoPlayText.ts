import type { AutoPlayMode, TranslatorLanguages } from '@/domain/voice/translation';
import { languageLabel } from '@/domain/voice/translation';
import type { Translate } from '@/i18n';

/** Which translations are read aloud, in the words of the chip and its choices. */
export function autoPlayText(mode: AutoPlayMode, languages: TranslatorLanguages, t: Translate): string {
  if (mode === 'off') return t('translator.auto_play_off');
  if (mode === 'both') return t('translator.auto_play_both');
  return t('translator.auto_play_into', { lang: languageLabel(languages[mode]) });
}
