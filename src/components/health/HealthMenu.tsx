import { router } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DropdownMenu } from '@/components/ui/header';

/** What else belongs to the health screen, at the end of its header. */
export function HealthMenu() {
  const { t } = useLocalization();
  return (
    <DropdownMenu
      accessibilityLabel={t('health.menu.more')}
      items={[
        {
          id: 'customize',
          title: t('health.menu.customize'),
          icon: 'sliders',
          onPress: () => router.push('/health-cards'),
        },
        {
          id: 'connect',
          title: t('health.menu.connect'),
          icon: 'heartbeat',
          onPress: () => router.push('/activity'),
        },
      ]}
    />
  );
}
