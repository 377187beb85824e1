import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { Task } from '@/domain/tasks/task';
import { priorityLook } from './priorityLook';
import { RecurringTaskTag } from './RecurringTaskTag';
import { RoundButton } from './RoundButton';

export interface RecurringTaskItemProps {
  /** The template of a series. */
  task: Task;
  /** Of the card. */
  onEdit?: (task: Task) => void;
  onPress?: (task: Task) => void;
  /** A line whose caller draws the card around it. */
  grouped?: boolean;
}

export function RecurringTaskCard({ task, onEdit, onPress }: RecurringTaskItemProps) {
  const { colors, currentTheme } = useThemeContext();
  const { icon, color } = priorityLook(task.priority);
  const tint = withAlpha(color, currentTheme === 'dark' ? 0x40 : 0x20);
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }]}>
      <Pressable
        accessibilityRole="button"
        disabled={!onPress}
        onPress={() => onPress?.(task)}
        style={({ pressed }) => [styles.body, pressed && styles.pressed]}
      >
        <View style={[styles.sign, { backgroundColor: withAlpha(colors.button.primary, 0x20) }]}>
          <Glyph name="refresh" size={20} color={colors.button.primary} />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
            {task.title}
          </Text>
          <RecurringTaskTag rruleString={task.rruleString} referenceDate={task.startAt ?? task.dueAt} />
        </View>
        {task.priority === 'MEDIUM' ? null : (
          <View style={[styles.priority, { backgroundColor: tint }]}>
            <Glyph name={icon} size={10} color={color} />
          </View>
        )}
      </Pressable>
      <RoundButton action="edit" size={32} title={task.title} hitSlop={10} onPress={() => onEdit?.(task)} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    marginBottom: SPACE.s,
    paddingRight: SPACE.m,
    borderRadius: 12,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.06)',
  },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    padding: SPACE.m,
    ...FOCUS_INSIDE,
  },
  pressed: { opacity: 0.8 },
  sign: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: TEXT_SIZE.body, fontWeight: '500' },
  priority: { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
});
