import { router } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Header } from '@/components/ui/header';

/** Leads from the insights to the sessions that they are made of. */
export function FocusHistoryButton() {
  const { t } = useLocalization();
  return (
    <Header.Button
      icon="history"
      accessibilityLabel={t('focus.history.title')}
      onPress={() => router.push('/focus-history')}
    />
  );
}
