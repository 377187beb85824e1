import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';

/** Beside a message that waits for the network. One that gets through at once needs no word about it. */
export function SendingMark() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <Animated.View
      entering={FadeIn.delay(800)}
      role="img"
      aria-label={t('auth.email_code.sending')}
      style={styles.mark}
    >
      <Glyph family="rounded" name="time-outline" size={18} color={colors.textSecondary} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ mark: { alignItems: 'flex-end', justifyContent: 'center', height: 28 } });
