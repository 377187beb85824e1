import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { FOCUS_INSIDE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { type CardPress, useCardPress } from './useCardPress';

export interface CardFrameProps {
  /** What the press surface holds. */
  children: ReactNode;
  /** Absent for a card that only shows, or whose rows are pressed one by one. */
  onPress?: () => void;
  /** Where the card's texts don't say well what it is. */
  label?: string;
  /** At the right of the press surface, as a button can't stand in a button. */
  aside?: ReactNode;
  /** Across the card's foot, such as a list that `aside` opens. */
  below?: ReactNode;
  /** The size while held; 1 for a card that stands still. */
  scaleTo?: number;
  /** For a card that moves by itself, in place of `scaleTo`. */
  press?: CardPress;
  /** The opacity while held. */
  dimTo?: number;
  /** Of the press surface. */
  style?: StyleProp<ViewStyle>;
}

/** The surface of every card under a reply: one tint, one shape, one way to press. */
export function CardFrame({
  children,
  onPress,
  label,
  aside,
  below,
  scaleTo,
  press,
  dimTo = 0.8,
  style,
}: CardFrameProps) {
  const { colors, currentTheme } = useThemeContext();
  const own = useCardPress(scaleTo);
  const { pressStyle, handlePressIn, handlePressOut } = press ?? own;
  const backgroundColor = withAlpha(colors.text, currentTheme === 'dark' ? 0x12 : 0x08);
  const surface = [styles.surface, style];
  return (
    <Animated.View style={[styles.card, { backgroundColor }, pressStyle]}>
      <View style={styles.top}>
        {onPress ? (
          <Pressable
            role="button"
            aria-label={label}
            onPress={onPress}
            onPressIn={handlePressIn}
            onPressOut={handlePressOut}
            style={({ pressed }) => [surface, FOCUS_INSIDE, pressed && { opacity: dimTo }]}
          >
            {children}
          </Pressable>
        ) : (
          <View style={surface}>{children}</View>
        )}
        {aside}
      </View>
      {below}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden' },
  top: { flexDirection: 'row', alignItems: 'center' },
  surface: { flex: 1, paddingHorizontal: 14, paddingVertical: 12, borderRadius: 12 },
});
