import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { MOTION_DURATION, PressableScale } from '@/components/ui/motion';
import { useThemeContext } from '@/components/ui/theme';

interface Props {
  isRevealed: boolean;
  onReveal: () => void;
  onPress: () => void;
}

/** What can't be seen at all is nothing that a screen reader would find. */
const HIDDEN = 0.01;

/** Leads out of the full screen. It waits unseen, until a touch of the screen, a key or a screen reader finds it. */
export function ExitFullscreenButton({ isRevealed, onReveal, onPress }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { top, right } = useSafeAreaInsets();
  const opacity = useSharedValue(HIDDEN);
  useEffect(() => {
    const duration = isRevealed ? MOTION_DURATION.enter : MOTION_DURATION.exit;
    opacity.set(withTiming(isRevealed ? 1 : HIDDEN, { duration }));
  }, [isRevealed, opacity]);
  const shown = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <Animated.View style={[styles.place, { top: top + 12, right: right + 16 }, shown]}>
      <PressableScale
        role="button"
        aria-label={t('focus.exit_fullscreen')}
        hitSlop={10}
        onFocus={onReveal}
        onPress={isRevealed ? onPress : onReveal}
        style={styles.button}
      >
        <Glyph family="rounded" name="contract-outline" size={22} color={colors.textSecondary} />
      </PressableScale>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute' },
  button: { padding: 4, borderRadius: 10 },
});
