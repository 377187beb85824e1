import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Calendar, ClockTimePicker } from '@/components/ui/pickers';
import { useThemeContext } from '@/components/ui/theme';
import {
  clearField,
  pickDay,
  type ScheduleEditor,
  type ScheduleField,
  showClock,
  showMonth,
} from '@/domain/tasks/scheduleEditor';
import { formatDateOnly, formatTime } from '@/domain/time';
import { twoDigits } from '@/domain/time/wallTime';
import { clock } from '@/platform/clock';
import { ScheduleChip } from './ScheduleChip';
import { ScheduleRow } from './ScheduleRow';

interface Props {
  schedule: ScheduleEditor;
  onChange: (schedule: ScheduleEditor) => void;
}

/** Start and end, over the month or the clock that sets one of them. */
export function ScheduleFields({ schedule, onChange }: Props) {
  const { colors } = useThemeContext();
  const { field, time } = schedule;
  return (
    <View>
      <Field schedule={schedule} onChange={onChange} field="start" />
      <Field schedule={schedule} onChange={onChange} field="due" />
      <View style={styles.picker}>
        {time ? (
          <ClockTimePicker
            key={field}
            hour={time.hour}
            minute={time.minute}
            onHourChange={(hour) => onChange({ ...schedule, time: { ...time, hour } })}
            onMinuteChange={(minute) => onChange({ ...schedule, time: { ...time, minute } })}
            colors={colors}
          />
        ) : (
          <Calendar
            value={schedule[field] ?? new Date(clock.now())}
            onChange={(day) => onChange(pickDay(schedule, day))}
          />
        )}
      </View>
    </View>
  );
}

function Field({ schedule, onChange, field }: Props & { field: ScheduleField }) {
  const { t, locale } = useLocalization();
  const label = t(`task_form.schedule_${field}_label`);
  const value = schedule[field];
  const isCurrent = schedule.field === field;
  const shownTime = isCurrent && schedule.time;
  const timeText = shownTime
    ? `${twoDigits(shownTime.hour)}:${twoDigits(shownTime.minute)}`
    : value && formatTime(value);
  return (
    <ScheduleRow field={field} onClear={value ? () => onChange(clearField(schedule, field)) : undefined}>
      <ScheduleChip
        isWide
        icon="calendar"
        label={label}
        text={value ? formatDateOnly(value, locale) : t('task_form.select_date')}
        isEmpty={!value}
        isActive={isCurrent && !schedule.time}
        onPress={() => onChange(showMonth(schedule, field))}
      />
      {schedule.isAllDay ? null : (
        <ScheduleChip
          icon="clock-o"
          label={label}
          text={timeText || '--:--'}
          isEmpty={!timeText}
          isActive={!!shownTime}
          onPress={() => onChange(showClock(schedule, field))}
        />
      )}
    </ScheduleRow>
  );
}

const styles = StyleSheet.create({
  // As high as the higher of the two, so that the dialog stays as it is.
  picker: { height: 338, marginTop: 4, justifyContent: 'center' },
});
