import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeInDown, ReduceMotion } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { MOTION_DURATION, PressableScale } from '@/components/ui/motion';
import { readableOn, useThemeContext } from '@/components/ui/theme';

interface Props {
  accentColor: string;
  onStart: () => void;
  onCancel: () => void;
}

export function StageButtons({ accentColor, onStart, onCancel }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const color = readableOn(accentColor);
  return (
    <View style={styles.footer}>
      <Animated.View
        entering={FadeInDown.duration(MOTION_DURATION.enter).reduceMotion(ReduceMotion.Never)}
        style={styles.wide}
      >
        <PressableScale
          role="button"
          scaleTo={0.97}
          haptic="light"
          onPress={onStart}
          style={[styles.start, { backgroundColor: accentColor }]}
        >
          <Glyph name="play" size={15} color={color} />
          <Text style={[styles.startText, { color }]}>{t('focus.dialogs.pep_talk.start_button')}</Text>
        </PressableScale>
      </Animated.View>
      <Pressable
        role="button"
        hitSlop={{ top: 8, bottom: 8, left: 16, right: 16 }}
        onPress={onCancel}
        style={({ pressed }) => [styles.cancel, pressed && styles.pressed]}
      >
        <Text style={[styles.cancelText, { color: colors.textSecondary }]}>{t('common.cancel')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { minHeight: 110, alignItems: 'center', justifyContent: 'flex-end', gap: 14 },
  wide: { alignSelf: 'stretch' },
  start: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: 16,
    paddingVertical: 16,
  },
  startText: { fontSize: 17, fontWeight: '700' },
  cancel: { borderRadius: 8 },
  pressed: { opacity: 0.6 },
  cancelText: { fontSize: 15 },
});
