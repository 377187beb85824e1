import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { PriorityTag } from './PriorityTag';
import type { RecurringTaskItemProps } from './RecurringTaskItem';
import { RecurringTaskTag } from './RecurringTaskTag';
import { RoundButton } from './RoundButton';
import { useDeleteButton } from './useDeleteButton';

export function RecurringTaskCard({ task, onEdit, onDelete, onPress }: RecurringTaskItemProps) {
  const { colors } = useThemeContext();
  const { primary } = colors.button;
  const { pressDelete, dialog } = useDeleteButton(task, onDelete);
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background, borderColor: colors.card.border }]}>
      <Pressable
        accessibilityRole="button"
        disabled={!onPress}
        onPress={() => onPress?.(task)}
        style={({ pressed }) => [styles.body, pressed && styles.pressed]}
      >
        <View style={[styles.sign, { borderColor: primary, backgroundColor: withAlpha(primary, 0x20) }]}>
          <Glyph name="refresh" size={18} color={primary} />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={[styles.title, { color: colors.text }]}>
            {task.title}
          </Text>
          {task.description ? (
            <Text numberOfLines={2} style={[styles.description, { color: colors.textSecondary }]}>
              {task.description}
            </Text>
          ) : null}
          <View style={styles.tags}>
            <RecurringTaskTag rruleString={task.rruleString} referenceDate={task.startAt ?? task.dueAt} />
            <PriorityTag priority={task.priority} />
          </View>
        </View>
      </Pressable>
      <View style={styles.buttons}>
        <RoundButton action="edit" size={32} title={task.title} onPress={() => onEdit?.(task)} />
        <RoundButton action="delete" size={32} title={task.title} onPress={pressDelete} />
      </View>
      {dialog}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginBottom: SPACE.s,
    paddingRight: SPACE.m,
    borderRadius: 12,
    borderWidth: 1,
  },
  body: { flex: 1, flexDirection: 'row', gap: SPACE.m, padding: SPACE.m, ...FOCUS_INSIDE },
  pressed: { opacity: 0.8 },
  sign: {
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: TEXT_SIZE.field, fontWeight: '600' },
  description: { fontSize: TEXT_SIZE.small, lineHeight: 18 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  buttons: { justifyContent: 'center', gap: SPACE.s },
});
