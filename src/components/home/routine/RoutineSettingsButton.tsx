import { router } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Header } from '@/components/ui/header';

export function RoutineSettingsButton() {
  const { t } = useLocalization();
  return (
    <Header.Button
      iconFamily="rounded"
      icon="settings-outline"
      size={22}
      accessibilityLabel={t('routine.template.title')}
      onPress={() => router.push('/routine-template')}
    />
  );
}
