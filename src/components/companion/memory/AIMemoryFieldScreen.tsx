import { Stack } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OneRecordScreen } from '@/components/shell/OneRecordScreen';
import { useToast } from '@/components/ui/toast';
import { PROFILE_TEXT_MAX_LENGTH, type ProfileField } from '@/domain/companion/knowledge';
import { useCustomProfile } from '@/hooks/companion/useCustomProfile';
import { failureText } from '@/services/failureText';
import { saveProfileField } from '@/sync/companion/customProfile';
import { LongTextForm } from '../LongTextForm';
import { PROFILE_TEXTS } from './profileTexts';

/** One of the texts about the user. It opens once it is known what is written there already. */
export function AIMemoryFieldScreen({ field }: { field: ProfileField }) {
  const { t } = useLocalization();
  const toast = useToast();
  const { profile, ...load } = useCustomProfile();
  const { title, hint } = PROFILE_TEXTS[field];
  if (!profile) {
    return (
      <>
        <Stack.Screen options={{ title: t(title) }} />
        <OneRecordScreen load={load} onRefresh={load.refresh}>
          {() => null}
        </OneRecordScreen>
      </>
    );
  }
  return (
    <LongTextForm
      title={t(title)}
      hint={t(hint)}
      maxLength={PROFILE_TEXT_MAX_LENGTH}
      draftKey={`profile-${field}`}
      stored={profile[field]}
      save={(text) => saveProfileField(field, text)}
      onFailure={(error) => toast.showError(t('errors.api.save_failed'), failureText(error))}
    />
  );
}
