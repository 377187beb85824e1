import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { type ClassicGlyph, Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';
import { type SlidingRecord, useSlide } from './useSlide';

export interface SwipeAction {
  icon: ClassicGlyph;
  /** Of the button's ground. */
  color: string;
  /** What a screen reader says. */
  label: string;
  onPress: () => void;
}

interface SwipeableRowProps extends SlidingRecord {
  children: ReactNode;
  /** From left to right. */
  rightActions?: readonly SwipeAction[];
  disabled?: boolean;
  closeOnAction?: boolean;
  actionWidth?: number;
  /** How far the buttons stay inside the row. */
  actionsVerticalMargin?: { top?: number; bottom?: number };
  actionsRightMargin?: number;
}

const NO_ACTIONS: readonly SwipeAction[] = [];

/** A row that slides to the left and uncovers buttons. */
export function SwipeableRow({ rightActions = NO_ACTIONS, disabled = false, ...rest }: SwipeableRowProps) {
  if (disabled || rightActions.length === 0) return rest.children;
  return <SlidingRow rightActions={rightActions} {...rest} />;
}

function SlidingRow({
  children,
  rightActions = NO_ACTIONS,
  closeOnAction = true,
  actionWidth = 46,
  actionsVerticalMargin,
  actionsRightMargin = SPACE.s,
  ...rest
}: SwipeableRowProps) {
  const { colors } = useThemeContext();
  const width = rightActions.length * actionWidth;
  const { gesture, motion, isShut, close } = useSlide({ ...rest, width, room: width + actionsRightMargin });
  const { top = 0, bottom = SPACE.s } = actionsVerticalMargin ?? {};
  const press = (action: SwipeAction) => {
    if (closeOnAction) close();
    // The row has begun to close by then.
    requestAnimationFrame(action.onPress);
  };
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View style={styles.row}>
        {/* Most rows are never moved. */}
        {isShut ? null : (
          <View style={[styles.actions, { top, bottom, right: actionsRightMargin }]}>
            {rightActions.map((action) => (
              <Pressable
                key={action.icon}
                role="button"
                aria-label={action.label}
                onPress={() => press(action)}
                style={({ pressed }) => [
                  styles.action,
                  { width: actionWidth, backgroundColor: action.color },
                  pressed && styles.pressed,
                ]}
              >
                <Glyph name={action.icon} size={20} color="#FFFFFF" />
              </Pressable>
            ))}
          </View>
        )}
        <Animated.View style={[{ backgroundColor: colors.background }, motion]}>
          {children}
          {isShut ? null : (
            <Pressable accessible={false} tabIndex={-1} onPress={close} style={styles.cover} />
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  actions: {
    position: 'absolute',
    flexDirection: 'row',
    borderRadius: RADIUS.card - SPACE.xs,
    overflow: 'hidden',
  },
  action: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  cover: StyleSheet.absoluteFill,
});
