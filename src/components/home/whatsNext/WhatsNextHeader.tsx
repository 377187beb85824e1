import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { GlassButton } from '@/components/ui/whatsNext';
import { whatsNextStyles as styles } from '@/components/ui/whatsNext/whatsNextStyles';
import { useGoBack } from '@/hooks/shell/useGoBack';

const SURFACE = { light: 'rgba(255, 255, 255, 0.7)', dark: 'rgba(255, 255, 255, 0.08)' };

export function WhatsNextHeader({ showTitle = true }: { showTitle?: boolean }) {
  const goBack = useGoBack();
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top + 12 }]}>
      <GlassButton
        round
        variant="regular"
        size="medium"
        icon="chevron-back"
        accessibilityLabel={t('common.back')}
        textColor={colors.text}
        fallbackBg={SURFACE[currentTheme]}
        onPress={goBack}
      />
      {showTitle ? (
        <Text role="heading" numberOfLines={1} style={[styles.headerTitle, { color: colors.text }]}>
          {t('home.whats_next')}
        </Text>
      ) : null}
      <View style={styles.headerSpacer} />
    </View>
  );
}
