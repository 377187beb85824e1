import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ChoiceDialog } from '@/components/tasks/detail/ChoiceDialog';
import { TaskBadge } from '@/components/tasks/detail/TaskBadge';
import { TaskDescriptionCard } from '@/components/tasks/detail/TaskDescriptionCard';
import { type TaskScheduleChange, TaskScheduleEditorModal } from '@/components/tasks/schedule';
import { PrioritySelector } from '@/components/tasks/selectors/PrioritySelector';
import { TaskTimeDisplay } from '@/components/tasks/TaskTimeDisplay';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { getLocalizedRepeatSummary } from '@/domain/tasks/repeatSummary';
import { PRIORITY_CONFIG, type Task, type TaskPriority } from '@/domain/tasks/task';
import { ReminderList } from './ReminderList';

interface RecurringTemplateInfoCardProps {
  task: Task;
  activeInstance: Task | undefined;
  onActiveInstancePress: (instance: Task) => void;
  onPriorityChange: (priority: TaskPriority) => void;
  onDescriptionChange: (description: string) => void;
  onScheduleChange: (change: Partial<TaskScheduleChange>) => void;
}

/** What a series is about, how often it comes, and when next. */
export function RecurringTemplateInfoCard(props: RecurringTemplateInfoCardProps) {
  const { task, activeInstance, onDescriptionChange } = props;
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const [editor, setEditor] = useState<'priority' | 'schedule' | null>(null);
  const { purple, orange } = colors.accent;
  const priority = PRIORITY_CONFIG[task.priority] ?? PRIORITY_CONFIG.MEDIUM;
  const referenceDate = task.startAt ?? task.dueAt;
  const summary = getLocalizedRepeatSummary({ recurrenceRule: task.rruleString, locale, t, referenceDate });
  const surface = { backgroundColor: colors.card.background };
  const close = () => setEditor(null);
  return (
    <View>
      <View style={[styles.card, surface]}>
        <View style={styles.heading}>
          <View style={[styles.mark, { backgroundColor: withAlpha(purple, 0x1c) }]}>
            <Glyph name="repeat" size={14} color={purple} />
          </View>
          <Text role="heading" style={[styles.title, { color: colors.text }]}>
            {task.title}
          </Text>
        </View>
        <View style={styles.badges}>
          <TaskBadge icon="repeat" text={summary} color={purple} onPress={() => setEditor('schedule')} />
          <TaskBadge
            text={t(priority.labelKey)}
            color={priority.color}
            onPress={() => setEditor('priority')}
          />
        </View>
        {activeInstance?.startAtLocal || activeInstance?.dueAtLocal ? (
          <Pressable
            role="button"
            onPress={() => props.onActiveInstancePress(activeInstance)}
            style={({ pressed }) => [styles.next, pressed && { opacity: 0.6 }]}
          >
            <Text style={[styles.nextLabel, { color: colors.textSecondary }]}>
              {t('recurring.detail.next_instance')}
            </Text>
            <TaskTimeDisplay task={activeInstance} isCompleted={false} tagTextSize={15} />
          </Pressable>
        ) : null}
      </View>
      <TaskDescriptionCard
        title={task.title}
        description={task.description}
        draftKey={`description:${task.clientId || task.id}`}
        onDescriptionChange={onDescriptionChange}
      />
      <Pressable
        role="button"
        onPress={() => setEditor('schedule')}
        style={({ pressed }) => [styles.card, styles.reminders, surface, pressed && { opacity: 0.7 }]}
      >
        <View style={styles.heading}>
          <Glyph name="bell-o" size={16} color={orange} />
          <Text style={[styles.remindersTitle, { color: colors.text }]}>
            {t('task_form.reminder_section_title')}
          </Text>
          <Glyph name="chevron-right" size={12} color={colors.textSecondary} />
        </View>
        {task.reminders?.length ? (
          <ReminderList reminders={task.reminders} />
        ) : (
          <Text style={[styles.none, { color: colors.textSecondary }]}>
            {t('task_form.reminder_empty_state')}
          </Text>
        )}
      </Pressable>
      <ChoiceDialog visible={editor === 'priority'} title={t('task_form.priority_label')} onClose={close}>
        <PrioritySelector
          value={task.priority}
          onChange={(chosen) => {
            props.onPriorityChange(chosen);
            close();
          }}
        />
      </ChoiceDialog>
      {editor === 'schedule' ? (
        <TaskScheduleEditorModal
          visible
          task={task}
          onClose={close}
          onSave={(change) => {
            props.onScheduleChange(change);
            close();
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACE.m, marginBottom: SPACE.m, padding: 20, borderRadius: RADIUS.paper },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  mark: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 20, lineHeight: 27, fontWeight: '700' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  next: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: SPACE.s,
    minHeight: 40,
    borderRadius: RADIUS.button,
    ...FOCUS_INSIDE,
  },
  nextLabel: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
  reminders: { paddingVertical: SPACE.l, ...FOCUS_INSIDE },
  remindersTitle: { flex: 1, fontSize: TEXT_SIZE.field, fontWeight: '600' },
  none: { fontSize: 14 },
});
