import { StyleSheet, View } from 'react-native';
import { TaskRepeatSection } from '@/components/tasks/repeat';
import { TaskReminderSection, TaskScheduleSection } from '@/components/tasks/schedule';
import { useThemeContext } from '@/components/ui/theme';
import type { ScheduleField } from '@/domain/tasks/scheduleEditor';
import type { TaskFormValues } from '@/domain/tasks/taskForm';
import type { TaskForm } from '@/hooks/tasks/useTaskFormState';
import { FormCard } from './FormCard';

interface Props
  extends Pick<
    TaskFormValues,
    'startAt' | 'dueAt' | 'timezone' | 'isAllDay' | 'reminders' | 'recurrenceRule'
  > {
  setters: TaskForm['setters'];
  onScheduleChange: TaskForm['changeSchedule'];
  timeValidationError: string | null;
  onClearScheduleValue: (field: ScheduleField) => void;
}

/** When a task happens, and under it when it reminds and repeats. */
export function TaskTimingCards(props: Props) {
  const { startAt, dueAt, setters, onScheduleChange } = props;
  const { divider } = useThemeContext().colors;
  return (
    <>
      <FormCard>
        <TaskScheduleSection
          startAt={startAt}
          dueAt={dueAt}
          timezone={props.timezone}
          isAllDay={props.isAllDay}
          timeValidationError={props.timeValidationError}
          onStartAtChange={(date, startAtModified) => onScheduleChange({ startAt: date, startAtModified })}
          onDueAtChange={(date, dueAtModified) => onScheduleChange({ dueAt: date, dueAtModified })}
          onTimezoneChange={(timezone) => onScheduleChange({ timezone })}
          onIsAllDayChange={setters.setIsAllDay}
          onClearScheduleValue={props.onClearScheduleValue}
        />
      </FormCard>
      <FormCard>
        <TaskReminderSection
          reminders={props.reminders}
          onRemindersChange={setters.setReminders}
          span={{ start: startAt, due: dueAt }}
          isRepeating={!!props.recurrenceRule}
        />
        <View style={[styles.divider, { backgroundColor: divider }]} />
        <TaskRepeatSection
          recurrenceRule={props.recurrenceRule}
          onRecurrenceRuleChange={setters.setRecurrenceRule}
          startAt={startAt}
          dueAt={dueAt}
          timezone={props.timezone}
        />
      </FormCard>
    </>
  );
}

const styles = StyleSheet.create({ divider: { height: StyleSheet.hairlineWidth } });
