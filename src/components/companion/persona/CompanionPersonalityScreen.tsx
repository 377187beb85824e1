/*
 * Gives the shared long-text form what it needs to edit one field of the signed-in user: the
 * stored text, the length limit, a key for the draft and the call that saves. A failure shows up
 * as an error toast.
 */
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { PERSONALITY_MAX_LENGTH } from '@/domain/companion/companion';
import { useAuthStore } from '@/store/account/auth';
import { saveCompanionField } from '@/sync/companion/persona';
import { LongTextForm } from '../LongTextForm';

/** In the user's own words, how the companion is to speak and to treat them. */
export function CompanionPersonalityScreen() {
  const { t } = useLocalization();
  const toast = useToast();
  // Selects a plain string, so changes to other fields of the user don't render this screen anew;
  // no user and no text both give an empty string.
  const stored = useAuthStore(({ user }) => user?.companionPersonality ?? '');
  return (
    <LongTextForm
      title={t('companion.personality.title')}
      hint={t('companion.personality.hint')}
      footer={t('companion.personality.footer_hint')}
      maxLength={PERSONALITY_MAX_LENGTH}
      draftKey="companion-personality"
      stored={stored}
      save={(text) => saveCompanionField('companionPersonality', text)}
      onFailure={() => toast.showError(t('companion.error_title'), t('companion.error_generic'))}
    />
  );
}
