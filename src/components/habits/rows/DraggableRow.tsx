import { memo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { adjustable, takeFocus } from '@/components/ui/keyboard';
import { type DragScroll, type RowSlots, useSlottedRow } from '@/components/ui/list';
import { SCREEN_EDGE } from '@/components/ui/theme';
import { HabitRowContent, type HabitRowProps } from './HabitRowContent';

interface Props extends HabitRowProps {
  slots: RowSlots;
  page: DragScroll;
  /** Its place in the list, from 0. */
  place: number;
  onDrop: (ids: number[]) => void;
  onHeight: (height: number) => void;
}

/** A row that stands in its slot, and that its handle takes to another one. */
export const DraggableRow = memo(function DraggableRow({
  slots,
  page,
  place,
  onDrop,
  onHeight,
  ...row
}: Props) {
  const { t } = useLocalization();
  const { habit, colors, editMode } = row;
  const { gesture, motion, step } = useSlottedRow(slots, {
    id: habit.id,
    place,
    page,
    onDrop: (ids) => onDrop(ids.map(Number)),
  });
  const isMovedByKey = useRef(false);
  const moveByKey = () => {
    isMovedByKey.current = true;
    row.onLongPress();
  };
  const takeHandle = (handle: View | null) => {
    if (handle && isMovedByKey.current) takeFocus(handle);
    isMovedByKey.current = false;
  };
  return (
    <Animated.View
      onLayout={place === 0 ? ({ nativeEvent }) => onHeight(nativeEvent.layout.height) : undefined}
      style={[styles.row, motion]}
    >
      <HabitRowContent
        {...row}
        onMoveByKey={moveByKey}
        dragHandle={
          editMode ? (
            <GestureDetector gesture={gesture} touchAction="none" userSelect="none" enableContextMenu={false}>
              <View
                ref={takeHandle}
                {...adjustable({
                  label: `${t('health.cards_page.drag')}: ${habit.title}`,
                  value: place + 1,
                  onStep: (by) => step(-Math.sign(by)),
                })}
                hitSlop={{ top: 10, bottom: 10, left: 10, right: 6 }}
                style={styles.handle}
              >
                <Glyph family="rounded" name="reorder-three-outline" size={26} color={colors.textSecondary} />
              </View>
            </GestureDetector>
          ) : undefined
        }
      />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: { position: 'absolute', top: 0, left: SCREEN_EDGE, right: SCREEN_EDGE },
  handle: { alignItems: 'center', justifyContent: 'center', minHeight: 40 },
});
