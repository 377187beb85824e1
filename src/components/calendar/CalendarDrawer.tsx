import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { offStage } from '@/components/ui/keyboard';
import { useOnceIdle } from '@/components/ui/motion';
import { useThemeContext } from '@/components/ui/theme';

interface Props {
  isOpen: boolean;
  height: number;
  /** How far a finger has pulled the drawer out. */
  pulled?: SharedValue<number>;
  drawer: ReactNode;
  children: ReactNode;
}

/** A view with a drawer above it that pushes it down. */
export function CalendarDrawer({ isOpen, height, pulled, drawer, children }: Props) {
  const { colors } = useThemeContext();
  const progress = useSharedValue(isOpen ? 1 : 0);
  const isNeeded = useOnceIdle() || isOpen;
  useEffect(() => {
    progress.set(withTiming(isOpen ? 1 : 0, { duration: 220 }));
  }, [isOpen, progress]);
  const motion = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.min(height, progress.get() * height + (pulled?.get() ?? 0)) }],
  }));
  const look = { backgroundColor: colors.card.background, borderColor: colors.card.border };
  return (
    <View style={styles.area}>
      <Animated.View style={[styles.column, { top: -height }, motion]}>
        <View {...offStage(!isOpen)} style={[styles.drawer, look, { height }]}>
          {isNeeded ? drawer : null}
        </View>
        <View style={styles.view}>{children}</View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  column: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  drawer: { borderBottomWidth: StyleSheet.hairlineWidth, overflow: 'hidden' },
  view: { flex: 1 },
});
