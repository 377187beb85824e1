import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { MOTION_DURATION } from '@/components/ui/motion';
import { RADIUS, useThemeContext } from '@/components/ui/theme';

interface FormTipProps {
  tips: string[];
  visible: boolean;
  onDismiss: () => void;
}

/** A form's tips, until the user closes them. */
export function FormTip({ tips, visible, onDismiss }: FormTipProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  if (!visible || tips.length === 0) return null;
  return (
    <Animated.View
      entering={FadeIn.duration(MOTION_DURATION.enter)}
      exiting={FadeOut.duration(MOTION_DURATION.exit)}
      style={[styles.card, { backgroundColor: colors.card.background }]}
    >
      <Glyph family="rounded" name="chatbubble-ellipses-outline" size={18} color={colors.textSecondary} />
      <View style={styles.tips}>
        {tips.map((tip) => (
          <Text key={tip} style={[styles.tip, { color: colors.textSecondary }]}>
            {tip}
          </Text>
        ))}
      </View>
      <Pressable
        role="button"
        aria-label={t('common.close')}
        hitSlop={12}
        onPress={onDismiss}
        style={({ pressed }) => [styles.close, pressed && { opacity: 0.5 }]}
      >
        <Glyph family="rounded" name="close" size={18} color={colors.textSecondary} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 10,
    marginTop: 12,
    marginHorizontal: 16,
    padding: 14,
    borderRadius: RADIUS.card,
  },
  tips: { flex: 1, gap: 6 },
  close: { borderRadius: 9 },
  tip: { fontSize: 12, lineHeight: 17 },
});
