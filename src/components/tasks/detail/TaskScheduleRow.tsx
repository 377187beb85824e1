import { Pressable, StyleSheet, Text, View } from 'react-native';
import { FocusButton } from '@/components/focus/FocusButton';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TaskTimeDisplay } from '@/components/tasks/TaskTimeDisplay';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, SPACE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { getTaskOverdueDays } from '@/domain/tasks/overdue';
import type { Task } from '@/domain/tasks/task';

interface Props {
  task: Task;
  onPress: () => void;
  onStartFocus: () => void;
  onBackOnTrack?: () => void;
}

/** When a task happens, and the way to begin with it now. */
export function TaskScheduleRow({ task, onPress, onStartFocus, onBackOnTrack }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const isDone = task.status === 'COMPLETED';
  const isLate = !!task.recurrenceMasterId && getTaskOverdueDays(task) >= 2;
  return (
    <>
      <View style={styles.row}>
        <Pressable
          role="button"
          hitSlop={6}
          onPress={onPress}
          style={({ pressed }) => [styles.time, pressed && { opacity: 0.6 }]}
        >
          {task.startAtLocal || task.dueAtLocal ? (
            <TaskTimeDisplay task={task} isCompleted={isDone} tagTextSize={15} />
          ) : (
            <View style={[styles.none, { borderColor: withAlpha(colors.textSecondary, 0x80) }]}>
              <Glyph name="plus-circle" size={15} color={colors.textSecondary} />
              <Text style={[styles.noneText, { color: colors.textSecondary }]}>
                {t('task_form.schedule_add_due')}
              </Text>
            </View>
          )}
        </Pressable>
        {isDone ? null : <FocusButton onPress={onStartFocus} />}
      </View>
      {isLate && onBackOnTrack ? <BackOnTrackButton onPress={onBackOnTrack} /> : null}
    </>
  );
}

function BackOnTrackButton({ onPress }: { onPress: () => void }) {
  const { t } = useLocalization();
  const { primary } = useThemeContext().colors.button;
  return (
    <Pressable
      role="button"
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [
        styles.late,
        { borderColor: withAlpha(primary, 0x40), backgroundColor: withAlpha(primary, 0x14) },
        pressed && { opacity: 0.6 },
      ]}
    >
      <Glyph name="history" size={14} color={primary} />
      <Text style={[styles.lateText, { color: primary }]}>{t('tasks.detail.back_on_track')}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SPACE.m },
  time: { flexShrink: 1, borderRadius: 18, ...FOCUS_INSIDE },
  none: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingHorizontal: 14,
    paddingVertical: SPACE.s,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 18,
  },
  noneText: { flexShrink: 1, fontSize: 15, lineHeight: 21 },
  late: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: SPACE.s,
    minHeight: 40,
    paddingHorizontal: 14,
    paddingVertical: SPACE.s,
    borderWidth: 1,
    borderRadius: RADIUS.pill,
  },
  lateText: { flexShrink: 1, fontSize: 14, fontWeight: '600' },
});
