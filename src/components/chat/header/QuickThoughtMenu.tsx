import { router } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DropdownMenu } from '@/components/ui/header';

/** Leads from a quick thought to all that were written. */
export function QuickThoughtMenu() {
  const { t } = useLocalization();
  return (
    <DropdownMenu
      items={[
        {
          id: 'view-all-thoughts',
          title: t('home.view_all_thoughts'),
          icon: 'sticky-note-o',
          onPress: () => router.push('/quick-thought-history'),
        },
      ]}
    />
  );
}
