import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ZenFocusPill } from '@/components/focus/ZenFocusPill';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { navigationFallbacks, replaceBackByPolicy } from '@/components/ui/navigation';
import { GlassButton } from '@/components/ui/whatsNext';
import type { TaskBreakdownPalette } from './breakdownPalette';

export function BreakdownHeader({ palette }: { palette: TaskBreakdownPalette }) {
  const { t } = useLocalization();
  const router = useRouter();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top + 12 }]}>
      <GlassButton
        round
        size="medium"
        variant="regular"
        icon="chevron-back"
        accessibilityLabel={t('common.back')}
        textColor={palette.button.text}
        fallbackBg={palette.softSurface}
        onPress={() => replaceBackByPolicy(router, undefined, navigationFallbacks.taskDetail)}
      />
      <ZenFocusPill />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingBottom: 8,
  },
});
