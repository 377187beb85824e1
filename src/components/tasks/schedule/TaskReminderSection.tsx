import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FeatureTip, FeatureTipButton, FoldHeading, useFeatureTipState } from '@/components/ui/form';
import { FaultText } from '@/components/ui/form/FaultText';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import {
  type ReminderRow,
  relativeToKey,
  reminderLabel,
  reminderWithoutTime,
  updateReminderAt,
} from '@/domain/tasks/reminders';
import type { Span } from '@/domain/tasks/scheduleEditor';
import { ReminderItem } from './ReminderItem';
import { ReminderTag } from './ReminderTag';

interface TaskReminderSectionProps {
  reminders: ReminderRow[];
  onRemindersChange: (reminders: ReminderRow[]) => void;
  initialExpanded?: boolean;
  /** What they count from. */
  span: Span;
  isRepeating: boolean;
}

/** The reminders of a task. The owner keeps the list. */
export function TaskReminderSection(props: TaskReminderSectionProps) {
  const { reminders, onRemindersChange, initialExpanded = false, span, isRepeating } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [isOpen, setIsOpen] = useState(initialExpanded);
  const [edited, setEdited] = useState<number | null>(null);
  const tip = useFeatureTipState('task_reminder');
  const [first] = reminders;

  const change = (index: number) => (fields: Partial<ReminderRow>) =>
    onRemindersChange(updateReminderAt(reminders, index, (copy) => ({ ...copy, ...fields })));
  const lost = reminderWithoutTime(reminders, span, isRepeating);
  const add = () => {
    const relative_to = span.start && !span.due ? 'start_at' : 'due_at';
    onRemindersChange([...reminders, { value: 10, unit: 'minutes', relative_to }]);
    setEdited(reminders.length);
  };
  const remove = (index: number) => {
    onRemindersChange(reminders.filter((_, at) => at !== index));
    setEdited(null);
  };
  return (
    <View>
      <FoldHeading
        icon="bell-o"
        title={t('task_form.reminder_section_title')}
        isOpen={isOpen}
        onToggle={() => setIsOpen(!isOpen)}
        accessory={tip.loaded ? <FeatureTipButton onPress={tip.toggle} /> : null}
        summaryText={first && reminderLabel(first, t)}
        summary={first && !isOpen ? <ReminderTag reminder={first} /> : null}
      />
      {lost ? (
        <FaultText style={[styles.fault, { color: colors.status.error }]}>
          {t('task_form.reminder_without_time', { time: t(relativeToKey(lost.relative_to)) })}
        </FaultText>
      ) : null}
      {isOpen ? (
        <View style={styles.body}>
          {tip.loaded ? (
            <FeatureTip
              tipKey="task_reminder"
              tips={[t('tips.task_reminder_0'), t('tips.task_reminder_1'), t('tips.task_reminder_2')]}
              visible={tip.expanded}
              onDismiss={tip.collapse}
            />
          ) : null}
          {reminders.map((reminder, index) => (
            <ReminderItem
              // biome-ignore lint/suspicious/noArrayIndexKey: a reminder is known by its place
              key={index}
              reminder={reminder}
              index={index}
              isEditing={index === edited}
              onEdit={() => setEdited(index)}
              onSave={() => setEdited(null)}
              onRemove={() => remove(index)}
              onValueChange={(value) => change(index)({ value })}
              onUnitChange={(unit) => change(index)({ unit })}
              onRelativeChange={(relative_to) => change(index)({ relative_to })}
            />
          ))}
          <AddButton text={t('task_form.reminder_add_button')} onPress={add} />
        </View>
      ) : null}
    </View>
  );
}

function AddButton({ text, onPress }: { text: string; onPress: () => void }) {
  const { blue } = useThemeContext().colors.accent;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.add, pressed && { opacity: 0.6 }]}
    >
      <Glyph name="plus" size={13} color={blue} />
      <Text style={[styles.addText, { color: blue }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  fault: { fontSize: TEXT_SIZE.small, lineHeight: 18, marginLeft: 30, paddingBottom: SPACE.s },
  body: { gap: SPACE.m, paddingTop: SPACE.xs, paddingBottom: SPACE.m },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: SPACE.s,
    minHeight: TOUCH_HEIGHT,
    paddingHorizontal: SPACE.xs,
    borderRadius: RADIUS.button,
    ...FOCUS_INSIDE,
  },
  addText: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
});
