import { useLocalization } from '@/components/shell/LocalizationProvider';
import { i18n } from '@/i18n';
import { useSavedChoice } from './useSavedChoice';

/** The language picked on the screen, until it is saved or the screen is left. */
export function useLanguageChoice() {
  const { appLanguage, setLanguage } = useLocalization();
  return useSavedChoice({
    stored: appLanguage,
    save: setLanguage,
    section: 'language',
    describe: (_, isInAccount) => (isInAccount ? i18n.t('language.save_success_desc') : undefined),
  });
}
