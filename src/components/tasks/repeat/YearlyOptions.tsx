import { Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OnceOpened } from '@/components/shell/OnceOpened';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { useThemeContext } from '@/components/ui/theme';
import { formatYearlyDate } from '@/domain/time';
import { styles } from './styles';
import { ValueButton } from './ValueButton';

interface Props {
  yearlyMonth: number;
  yearlyDayOfMonth: number;
  showDatePicker: boolean;
  onShowDatePicker: () => void;
  onHideDatePicker: () => void;
  onDateChange: (month: number, day: number) => void;
}

/** A leap year, so that 29 February can be chosen. */
const ANY_YEAR = 2024;

export function YearlyOptions(props: Props) {
  const { yearlyMonth, yearlyDayOfMonth, showDatePicker, onShowDatePicker, onHideDatePicker, onDateChange } =
    props;
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.control}>
      <Text style={[styles.label, { color: colors.textSecondary }]}>{t('task_form.repeat_on')}</Text>
      <View style={styles.line}>
        <ValueButton
          icon="calendar"
          text={formatYearlyDate(yearlyMonth, yearlyDayOfMonth, locale)}
          onPress={onShowDatePicker}
        />
      </View>
      <OnceOpened isOpen={showDatePicker}>
        <DateTimePickerModal
          visible={showDatePicker}
          mode="date"
          title={t('task_form.select_yearly_date')}
          value={new Date(ANY_YEAR, yearlyMonth - 1, yearlyDayOfMonth)}
          cancelLabel={t('common.cancel')}
          confirmLabel={t('common.confirm')}
          onCancel={onHideDatePicker}
          onConfirm={(date) => {
            onDateChange(date.getMonth() + 1, date.getDate());
            onHideDatePicker();
          }}
        />
      </OnceOpened>
    </View>
  );
}
