import { router } from 'expo-router';
import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { useWhileInFront } from '@/hooks/shell/useWhileInFront';
import { i18n } from '@/i18n';
import { clock } from '@/platform/clock';

const LEAVE_AFTER_MS = 500;

/** The language picked on the screen, until it is saved or the screen is left. */
export function useLanguageChoice() {
  const { appLanguage, setLanguage } = useLocalization();
  const { showSuccess, showError } = useToast();
  const [choice, setChoice] = useState({ picked: appLanguage, stored: appLanguage });
  const [hasFailed, setFailed] = useState(false);
  // A language that another device has just set moves the check mark here too.
  if (choice.stored !== appLanguage) setChoice({ picked: appLanguage, stored: appLanguage });
  const whileInFront = useWhileInFront();
  const canSave = choice.picked !== appLanguage || hasFailed;

  const save = async () => {
    if (!canSave) return;
    setFailed(false);
    const result = await setLanguage(choice.picked);
    if (!result) return;
    setFailed(result === 'failed');
    // Read after the switch, so that the user reads them in the new language.
    const { t } = i18n;
    if (result === 'failed') {
      showError(t('language.save_failed'), t('language.save_failed_desc'));
      return;
    }
    showSuccess(
      t('language.save_success'),
      result === 'synced' ? t('language.save_success_desc') : undefined,
    );
    clock.setTimeout(() => whileInFront(() => router.canGoBack() && router.back()), LEAVE_AFTER_MS);
  };

  const pick = (picked: string) => setChoice({ picked, stored: appLanguage });
  return { picked: choice.picked, canSave, pick, save };
}
