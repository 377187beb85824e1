import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import {
  DialogButtons,
  DialogFrame,
  dialogStyles,
  getDialogTheme,
  PillButton,
} from '@/components/ui/dialogs';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { PRIORITY_CONFIG, type Task, type TaskMutationInput, type TaskPriority } from '@/domain/tasks/task';

interface Props {
  task: Task;
  onSave: (changes: TaskMutationInput) => void;
  onClose: () => void;
}

const PRIORITIES = [
  ['LOW', 'task_form.priority.low'],
  ['MEDIUM', 'task_form.priority.medium'],
  ['HIGH', 'task_form.priority.high'],
  ['URGENT', 'task_form.priority.urgent'],
] as const;

/** Changes what a task is called and how much it matters. */
export function TaskEditDialog({ task, onSave, onClose }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const palette = getDialogTheme(currentTheme === 'dark');
  const [title, setTitle] = useState(task.title);
  const [priority, setPriority] = useState<TaskPriority>(task.priority);
  const isChanged = title.trim() !== task.title || priority !== task.priority;
  const save = () => {
    if (isChanged) onSave({ title: title.trim(), priority });
    onClose();
  };
  /** Only the buttons decide on what was typed. */
  const leave = () => {
    if (!isChanged) onClose();
  };
  const buttons = (
    <DialogButtons>
      <PillButton kind="secondary" text={t('common.cancel')} onPress={onClose} />
      <PillButton text={t('common.save')} disabled={!title.trim()} onPress={save} />
    </DialogButtons>
  );
  return (
    <DialogFrame
      visible
      label={t('task_form.title_edit')}
      onRequestClose={leave}
      onBackdropPress={leave}
      footer={buttons}
    >
      <Text accessibilityRole="header" style={[dialogStyles.title, styles.heading, { color: colors.text }]}>
        {t('task_form.title_edit')}
      </Text>
      <TextInput
        multiline
        value={title}
        onChangeText={setTitle}
        accessibilityLabel={t('task_form.task_title')}
        placeholder={t('task_form.task_title_placeholder')}
        placeholderTextColor={palette.placeholder}
        style={[
          dialogStyles.field,
          styles.field,
          { backgroundColor: palette.field, borderColor: palette.fieldBorder, color: colors.text },
        ]}
      />
      <Text style={[styles.label, { color: colors.textSecondary }]}>{t('task_form.priority_label')}</Text>
      <View accessibilityRole="radiogroup" aria-label={t('task_form.priority_label')} style={styles.choices}>
        {PRIORITIES.map(([value, label]) => {
          const isChosen = value === priority;
          return (
            <Pressable
              key={value}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => setPriority(value)}
              style={[
                styles.choice,
                { borderColor: isChosen ? palette.accent : palette.fieldBorder },
                isChosen && { backgroundColor: palette.field },
              ]}
            >
              <View style={[styles.dot, { backgroundColor: PRIORITY_CONFIG[value].color }]} />
              <Text style={[styles.choiceText, { color: colors.text }]}>{t(label)}</Text>
            </Pressable>
          );
        })}
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 0, marginBottom: SPACE.l },
  field: { margin: SPACE.xs, minHeight: 72, textAlignVertical: 'top' },
  label: { fontSize: TEXT_SIZE.small, marginTop: SPACE.l, marginBottom: SPACE.s },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: TOUCH_HEIGHT,
    borderWidth: 1.5,
    borderRadius: RADIUS.pill,
    paddingHorizontal: 14,
  },
  choiceText: { fontSize: TEXT_SIZE.body },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
