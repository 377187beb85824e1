import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { TaskRepeatSection } from '@/components/tasks/repeat';
import { TaskReminderSection, TaskScheduleSection } from '@/components/tasks/schedule';
import { useThemeContext } from '@/components/ui/theme';
import { firstDayOf, ruleOnDay } from '@/domain/tasks/ruleOnDay';
import type { ScheduleField, Span } from '@/domain/tasks/scheduleEditor';
import type { TaskFormValues } from '@/domain/tasks/taskForm';
import type { TaskForm } from '@/hooks/tasks/useTaskFormState';
import { FormCard } from './FormCard';

interface Props
  extends Pick<
    TaskFormValues,
    'startAt' | 'dueAt' | 'timezone' | 'isAllDay' | 'reminders' | 'recurrenceRule'
  > {
  setters: TaskForm['setters'];
  timeValidationError: string | null;
  onClearScheduleValue: (field: ScheduleField) => void;
}

/** When a task happens, and under it when it reminds and repeats. */
export function TaskTimingCards(props: Props) {
  const { startAt, dueAt, setters } = props;
  const { divider } = useThemeContext().colors;
  const follow = useFollowingRule(props);
  return (
    <>
      <FormCard>
        <TaskScheduleSection
          startAt={startAt}
          dueAt={dueAt}
          timezone={props.timezone}
          isAllDay={props.isAllDay}
          timeValidationError={props.timeValidationError}
          onStartAtChange={(date, modified) => {
            setters.setStartAt(date);
            follow({ start: date });
            if (modified) setters.setStartAtModified(true);
          }}
          onDueAtChange={(date, modified) => {
            setters.setDueAt(date);
            follow({ due: date });
            if (modified) setters.setDueAtModified(true);
          }}
          onTimezoneChange={(zone) => {
            setters.setTimezone(zone);
            follow({ zone });
          }}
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

/**
 * Takes the rule along when the series begins on another day. Start and end may change at once, and a day that was cleared
 * counts until there is another one.
 */
function useFollowingRule({ startAt: start, dueAt: due, timezone: zone, setters }: Props) {
  const schedule = useRef({ start, due, zone, day: firstDayOf({ start, due }, zone) });
  useLayoutEffect(() => {
    const day = firstDayOf({ start, due }, zone, schedule.current.day);
    schedule.current = { start, due, zone, day };
  }, [start, due, zone]);
  return (change: Partial<Span & { zone: string }>) => {
    const last = schedule.current;
    const next = { ...last, ...change };
    const day = firstDayOf(next, next.zone, last.day);
    schedule.current = { ...next, day };
    setters.setRecurrenceRule((rule) => ruleOnDay(rule, last.day, day));
  };
}

const styles = StyleSheet.create({ divider: { height: StyleSheet.hairlineWidth } });
