import { type ComponentProps, type ReactElement, startTransition, useDeferredValue, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useDragScroll, useRowSlots } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE, TEXT_SIZE, type ThemeColors } from '@/components/ui/theme';
import type { Habit, HabitHeatmaps } from '@/domain/habits/habit';
import { impact } from '@/platform/haptics';
import { DraggableRow } from './DraggableRow';

const ROW_GAP = 12;
/** More rows than any phone shows at once. */
const SCREENFUL = 7;
const NO_ORDER: readonly number[] = [];

interface Props {
  habits: readonly Habit[];
  heatmaps: HabitHeatmaps;
  colors: ThemeColors;
  /** The rows can be moved; the screen ends it. */
  editMode: boolean;
  hintText?: string;
  onEnterEditMode: () => void;
  onPressHabit: (habit: Habit) => void;
  onIncrement: (habitId: number) => void;
  onDecrement: (habitId: number) => void;
  /** The order in which the rows stand after each drop. */
  onReorder: (habitIds: number[]) => void;
  refreshControl: ComponentProps<typeof ScrollView>['refreshControl'];
  ListEmptyComponent?: ReactElement;
}

/** The habits with their heat maps, one below the other in the user's own order. */
export function DraggableHabitList({ habits, heatmaps, colors, editMode, ...props }: Props) {
  const { hintText, onEnterEditMode, onPressHabit, onIncrement, onDecrement, onReorder } = props;
  const scrollEnd = useScrollEnd();
  const { page, scrollProps } = useDragScroll();
  const slots = useRowSlots(
    habits.map(({ id }) => id),
    { isKept: editMode },
  );
  /** Where they stand while they are being moved: the habits themselves keep their order until that is over. */
  const [order, setOrder] = useState<readonly number[]>(NO_ORDER);
  const placeOf = (id: number) => (editMode ? order.indexOf(id) : -1);
  const drop = (ids: number[]) => {
    startTransition(() => setOrder(ids));
    onReorder(ids);
  };
  /** All rows are as high as the first one. */
  const [pitch, setPitch] = useState(0);
  // Where they stand is known with the first one; those below the screen come when there is time.
  const hasTimeForAll = useDeferredValue(pitch > 0, false);
  const count = hasTimeForAll ? habits.length : pitch > 0 ? SCREENFUL : 1;
  const measure = (height: number) => {
    if (height <= 0) return;
    slots.pitch.set({ x: 0, y: height + ROW_GAP });
    setPitch(height + ROW_GAP);
  };
  const enterEditMode = () => {
    impact('medium');
    setOrder(NO_ORDER);
    onEnterEditMode();
  };
  if (habits.length === 0 && props.ListEmptyComponent) {
    return (
      <ScrollView refreshControl={props.refreshControl} contentContainerStyle={styles.empty}>
        {props.ListEmptyComponent}
      </ScrollView>
    );
  }
  return (
    <ScrollView
      {...scrollProps}
      // The finger moves rows then.
      scrollEnabled={!editMode}
      refreshControl={props.refreshControl}
      contentContainerStyle={[styles.content, { paddingBottom: scrollEnd }]}
    >
      {editMode && hintText ? (
        <Text style={[styles.hint, { color: colors.textSecondary }]}>{hintText}</Text>
      ) : null}
      <View style={{ height: pitch * habits.length }}>
        {habits.slice(0, count).map((habit, place) => (
          <DraggableRow
            key={habit.id}
            habit={habit}
            heatmap={heatmaps[habit.id]}
            colors={colors}
            editMode={editMode}
            onPress={onPressHabit}
            onLongPress={enterEditMode}
            onIncrement={onIncrement}
            onDecrement={onDecrement}
            slots={slots}
            page={page}
            place={placeOf(habit.id) < 0 ? place : placeOf(habit.id)}
            onDrop={drop}
            onHeight={measure}
          />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  empty: { flexGrow: 1 },
  content: { paddingTop: SPACE.s },
  hint: {
    marginHorizontal: SCREEN_EDGE,
    marginBottom: SPACE.m,
    fontSize: TEXT_SIZE.small,
    textAlign: 'center',
  },
});
