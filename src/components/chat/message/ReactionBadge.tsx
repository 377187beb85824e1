import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { MOTION_SPRING, useReduceMotion } from '@/components/ui/motion';
import { useThemeContext } from '@/components/ui/theme';
import { clock } from '@/platform/clock';

interface ReactionBadgeProps {
  emoji: string;
  /** When the reaction came: a new one pops in. */
  createdAt?: string;
}

/** The assistant's reaction, at the foot of the user's bubble. */
export function ReactionBadge({ emoji, createdAt = '' }: ReactionBadgeProps) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const still = useReduceMotion();
  const [isFresh] = useState(() => !still && clock.now() - Date.parse(createdAt) < FRESH_MS);
  const scale = useSharedValue(isFresh ? 0 : 1);

  useEffect(() => {
    if (isFresh) scale.set(withSpring(1, { ...MOTION_SPRING.pop, reduceMotion: ReduceMotion.System }));
  }, [isFresh, scale]);

  const pop = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  return (
    <Animated.View
      accessible
      role="img"
      aria-label={t('chat.reaction.a11y', { emoji })}
      style={[
        styles.badge,
        { backgroundColor: colors.card.background, borderColor: BORDER[currentTheme] },
        pop,
      ]}
    >
      <Text allowFontScaling={false} style={styles.emoji}>
        {emoji}
      </Text>
    </Animated.View>
  );
}

const FRESH_MS = 15_000;
const BORDER = { light: 'rgba(0,0,0,0.08)', dark: 'rgba(255,255,255,0.12)' };

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    left: -10,
    bottom: -12,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 26,
    height: 26,
    borderRadius: 13,
    borderWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 5,
    boxShadow: '0 1px 3px rgba(0,0,0,0.12)',
    pointerEvents: 'none',
  },
  emoji: { fontSize: 14, lineHeight: 18 },
});
