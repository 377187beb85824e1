import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { useReduceMotion } from '@/components/ui/motion';
import { useThemeContext } from '@/components/ui/theme';

interface JumpToLatestButtonProps {
  /** Above the list's foot. */
  bottom: number;
  onPress: () => void;
  isReplying: boolean;
  hasUnseen: boolean;
}

/** Brings the reader back to the newest message, and says what goes on there. */
export function JumpToLatestButton({ bottom, onPress, isReplying, hasUnseen }: JumpToLatestButtonProps) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const news = isReplying ? t('chat.ux.ai_replying') : hasUnseen ? t('chat.ux.new_messages') : '';
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={[t('chat.scroll_to_latest'), news].filter(Boolean).join(', ')}
      style={({ pressed }) => [
        styles.button,
        currentTheme === 'dark' ? styles.darkBorder : styles.shadow,
        { bottom, backgroundColor: colors.card.background, opacity: pressed ? 0.7 : 1 },
      ]}
    >
      <Glyph family="rounded" name="arrow-down" size={20} color={colors.text} />
      {isReplying ? <ReplyDots /> : null}
      {hasUnseen && !isReplying ? (
        <View
          style={[
            styles.unseen,
            { backgroundColor: colors.primary, boxShadow: `0 0 0 2px ${colors.card.background}` },
          ]}
        />
      ) : null}
    </Pressable>
  );
}

/** A wave that runs through three dots while the assistant writes. */
function ReplyDots() {
  const { colors } = useThemeContext();
  const isFocused = useIsFocused();
  const isMoving = !useReduceMotion() && isFocused;
  const progress = useSharedValue(RESTING);
  useEffect(() => {
    if (!isMoving) return;
    progress.set(0);
    progress.set(withRepeat(withTiming(1, { duration: 1200, easing: Easing.linear }), -1));
    return () => {
      cancelAnimation(progress);
      progress.set(RESTING);
    };
  }, [isMoving, progress]);
  return (
    <View style={[styles.pill, { backgroundColor: colors.card.background }]}>
      {OFFSETS.map((offset) => (
        <ReplyDot key={offset} offset={offset} progress={progress} color={colors.textSecondary} />
      ))}
    </View>
  );
}

function ReplyDot(props: { offset: number; progress: SharedValue<number>; color: string }) {
  const { offset, progress, color } = props;
  const wave = useAnimatedStyle(() => {
    const phase = (progress.value + offset) % 1;
    return { opacity: 0.35 + 0.65 * (phase < 0.5 ? 2 * phase : 2 * (1 - phase)) };
  });
  return <Animated.View style={[styles.dot, { backgroundColor: color }, wave]} />;
}

const RESTING = 0.25;
const OFFSETS = [0, 2 / 3, 1 / 3];

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 16,
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  shadow: { boxShadow: '0 2px 8px rgba(0, 0, 0, 0.08)' },
  darkBorder: { borderWidth: StyleSheet.hairlineWidth, borderColor: 'rgba(255,255,255,0.12)' },
  pill: {
    position: 'absolute',
    bottom: -6,
    flexDirection: 'row',
    gap: 2,
    borderRadius: 6,
    paddingHorizontal: 5,
    paddingVertical: 4,
    pointerEvents: 'none',
  },
  dot: { width: 4, height: 4, borderRadius: 2 },
  unseen: {
    position: 'absolute',
    top: 1,
    right: 1,
    width: 10,
    height: 10,
    borderRadius: 5,
    pointerEvents: 'none',
  },
});
