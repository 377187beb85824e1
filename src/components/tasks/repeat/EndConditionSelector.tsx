import { Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OnceOpened } from '@/components/shell/OnceOpened';
import { Chip, NumberField } from '@/components/ui/form';
import { FaultText } from '@/components/ui/form/FaultText';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { useThemeContext } from '@/components/ui/theme';
import { type RepeatRuleState, toDateOnly } from '@/domain/tasks/repeatFields';
import type { RepeatPreset } from '@/domain/tasks/repeatPresets';
import { formatDateOnly } from '@/domain/time';
import { movedBy } from '@/domain/time/dayStart';
import { clock } from '@/platform/clock';
import { styles } from './styles';
import { ValueButton } from './ValueButton';

interface Props extends Pick<RepeatRuleState, 'endType' | 'endDate' | 'endCount'> {
  repeatPreset: RepeatPreset;
  showEndDatePicker: boolean;
  onEndTypeChange: (type: RepeatRuleState['endType']) => void;
  onEndDateChange: (date: Date) => void;
  onEndCountChange: (count: number) => void;
  onShowEndDatePicker: () => void;
  onHideEndDatePicker: () => void;
}

const END_TYPES = [
  ['NEVER', 'task_form.repeat_end_never'],
  ['ON_DATE', 'task_form.repeat_end_on_date'],
  ['AFTER_COUNT', 'task_form.repeat_end_after'],
] as const;

/** When a series ends, for all presets but "none" and "custom". */
export function EndConditionSelector(props: Props) {
  const { repeatPreset, endType, endDate, endCount, onEndTypeChange, onEndCountChange } = props;
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  if (repeatPreset === 'none' || repeatPreset === 'custom') return null;
  const occurrences = t('task_form.repeat_end_occurrences');
  return (
    <View style={styles.control}>
      <Text style={[styles.label, { color: colors.textSecondary }]}>{t('task_form.repeat_ends')}</Text>
      <View role="radiogroup" aria-label={t('task_form.repeat_ends')} style={styles.chips}>
        {END_TYPES.map(([type, label]) => (
          <Chip
            key={type}
            text={t(label)}
            selected={type === endType}
            onPress={() => onEndTypeChange(type)}
          />
        ))}
      </View>
      {endType === 'ON_DATE' ? (
        <View style={styles.line}>
          <ValueButton
            icon="calendar"
            isEmpty={!endDate}
            text={endDate ? formatDateOnly(endDate, locale) : t('task_form.repeat_end_select_date')}
            onPress={props.onShowEndDatePicker}
          />
          {endDate ? null : (
            <FaultText style={[styles.fault, { color: colors.status.error }]}>
              {t('task_form.repeat_end_date_missing')}
            </FaultText>
          )}
        </View>
      ) : null}
      {endType === 'AFTER_COUNT' ? (
        <View style={styles.line}>
          <NumberField
            value={endCount}
            maxLength={3}
            label={occurrences}
            onChange={(count) => onEndCountChange(count || 1)}
          />
          <Text style={[styles.text, { color: colors.text }]}>{occurrences}</Text>
        </View>
      ) : null}
      <OnceOpened isOpen={props.showEndDatePicker}>
        <EndDatePicker {...props} />
      </OnceOpened>
    </View>
  );
}

function EndDatePicker({ endDate, showEndDatePicker, onEndDateChange, onHideEndDatePicker }: Props) {
  const { t } = useLocalization();
  const today = toDateOnly(new Date(clock.now()));
  const confirm = (picked: Date) => {
    const date = toDateOnly(picked);
    if (date.getTime() !== endDate?.getTime()) onEndDateChange(date);
    onHideEndDatePicker();
  };
  return (
    <DateTimePickerModal
      visible={showEndDatePicker}
      mode="date"
      title={t('task_form.select_end_date')}
      value={endDate ?? movedBy(today, 1)}
      minimumDate={today}
      cancelLabel={t('common.cancel')}
      confirmLabel={t('common.confirm')}
      onCancel={onHideEndDatePicker}
      onConfirm={confirm}
    />
  );
}
