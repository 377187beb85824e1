import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { type ClassicGlyph, Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';
import { noClickOfDrag } from './noClickOfDrag';

export interface SwipeAction {
  icon: ClassicGlyph;
  /** Of the button's ground. */
  color: string;
  /** What a screen reader says. */
  label: string;
  onPress: () => void;
}

interface SwipeableRowProps {
  children: ReactNode;
  /** Whose row it is: a list uses its rows again for other records, and another one's row begins shut. */
  rowKey?: string | number;
  /** From left to right. */
  rightActions?: readonly SwipeAction[];
  disabled?: boolean;
  closeOnAction?: boolean;
  actionWidth?: number;
  /** How far the buttons stay inside the row. */
  actionsVerticalMargin?: { top?: number; bottom?: number };
  actionsRightMargin?: number;
  /** Gets what shuts this row, which stays the same function as long as the row is there. */
  onWillOpen?: (close: () => void) => void;
  onDidClose?: (close: () => void) => void;
}

const NO_ACTIONS: readonly SwipeAction[] = [];
const DRAG_BEGINS = 8;
const OPENS_AFTER = 32;

/** A row that slides to the left and uncovers buttons. */
export function SwipeableRow({ rightActions = NO_ACTIONS, disabled = false, ...rest }: SwipeableRowProps) {
  if (disabled || rightActions.length === 0) return rest.children;
  return <SlidingRow rightActions={rightActions} {...rest} />;
}

function SlidingRow({
  children,
  rowKey,
  rightActions = NO_ACTIONS,
  closeOnAction = true,
  actionWidth = 46,
  actionsVerticalMargin,
  actionsRightMargin = SPACE.s,
  onWillOpen,
  onDidClose,
}: SwipeableRowProps) {
  const { colors } = useThemeContext();
  const row = useRef<SwipeableMethods>(null);
  const close = useCallback(() => row.current?.close(), []);
  const [isOpening, setIsOpening] = useState(false);
  const isMoved = useRef(false);
  const width = rightActions.length * actionWidth;

  // biome-ignore lint/correctness/useExhaustiveDependencies(rowKey): another record's row begins shut.
  useEffect(
    () => () => {
      if (isMoved.current) row.current?.reset();
      isMoved.current = false;
      setIsOpening(false);
      onDidClose?.(close);
    },
    [rowKey, onDidClose, close],
  );
  const beginToMove = () => {
    isMoved.current = true;
    setIsOpening(true);
    noClickOfDrag();
  };

  const press = (action: SwipeAction) => {
    if (closeOnAction) close();
    // The row has begun to close by then.
    requestAnimationFrame(action.onPress);
  };
  const { top = 0, bottom = SPACE.s } = actionsVerticalMargin ?? {};
  const renderActions = () => (
    <View
      style={[
        styles.actions,
        { width, marginTop: top, marginBottom: bottom, marginRight: actionsRightMargin },
      ]}
    >
      {/* A row that is shut has only the room for its buttons. */}
      {isOpening
        ? rightActions.map((action) => (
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
          ))
        : null}
    </View>
  );

  return (
    <Swipeable
      ref={row}
      friction={1}
      rightThreshold={Math.min(OPENS_AFTER, width / 2)}
      dragOffsetFromRightEdge={DRAG_BEGINS}
      dragOffsetFromLeftEdge={DRAG_BEGINS}
      overshootLeft={false}
      overshootRight={false}
      renderRightActions={renderActions}
      onSwipeableOpenStartDrag={beginToMove}
      onSwipeableCloseStartDrag={noClickOfDrag}
      onSwipeableWillOpen={() => onWillOpen?.(close)}
      onSwipeableClose={() => {
        setIsOpening(false);
        onDidClose?.(close);
      }}
      childrenContainerStyle={{ backgroundColor: colors.background }}
    >
      {children}
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', borderRadius: RADIUS.card - SPACE.xs, overflow: 'hidden' },
  action: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
});
