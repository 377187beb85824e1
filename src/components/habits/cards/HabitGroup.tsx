import { StyleSheet, Text, View } from 'react-native';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { Habit } from '@/domain/habits/habit';
import { type HabitCardActions, HabitCardViewItem } from './HabitCardViewItem';

interface Props extends HabitCardActions {
  title: string;
  habits: readonly Habit[];
}

export const HABITS_IN_ROW = 2;
/** At least, with the gap. */
export const HABIT_ROW_HEIGHT = 165;

/** Cards under a title, two in a row. */
export function HabitGroup({ title, habits, onPressHabit, ...actions }: Props) {
  const { colors } = useThemeContext();
  const rows = habits.flatMap((habit, index) => (index % 2 ? [] : [[habit, habits[index + 1]]]));
  return (
    <View style={styles.group}>
      <Text role="heading" style={[styles.title, { color: colors.textSecondary }]}>
        {title}
      </Text>
      {rows.map((row) => (
        <View key={row[0]?.id} style={styles.row}>
          {row.map((habit) => (
            <View key={habit?.id ?? 'blank'} style={styles.half}>
              {habit ? <HabitCardViewItem habit={habit} onPress={onPressHabit} {...actions} /> : null}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: SPACE.m },
  title: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
  row: { flexDirection: 'row', gap: SPACE.m },
  half: { flex: 1 },
});
