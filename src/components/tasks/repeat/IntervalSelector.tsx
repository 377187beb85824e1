import { Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Chip, NumberField } from '@/components/ui/form';
import { useThemeContext } from '@/components/ui/theme';
import type { SimpleRepeatPreset } from '@/domain/tasks/repeatPresets';
import { styles } from './styles';

interface Props {
  repeatPreset: SimpleRepeatPreset;
  repeatInterval: number | '';
  onIntervalChange: (interval: number | '') => void;
}

const QUICK = [1, 2, 3, 4, 5, 7, 10];

/** Every how many days, weeks, months or years. */
export function IntervalSelector({ repeatPreset, repeatInterval, onIntervalChange }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const label = t('task_form.repeat_interval_label');
  const unit = t(`task_form.repeat_interval_unit_${repeatPreset}`, { count: repeatInterval || 1 });
  return (
    <View style={styles.control}>
      <View style={styles.line}>
        <Text style={[styles.text, { color: colors.text }]}>{label}</Text>
        <NumberField
          value={repeatInterval}
          maxLength={2}
          label={`${label} … ${unit}`}
          onChange={onIntervalChange}
          onBlur={() => repeatInterval || onIntervalChange(1)}
        />
        <Text style={[styles.text, { color: colors.text }]}>{unit}</Text>
      </View>
      <View role="radiogroup" aria-label={label} style={styles.chips}>
        {QUICK.map((interval, index) => (
          <Chip
            key={interval}
            text={String(interval)}
            selected={interval === repeatInterval}
            isTabStop={
              interval === repeatInterval || (index === 0 && !QUICK.includes(Number(repeatInterval)))
            }
            onPress={() => onIntervalChange(interval)}
          />
        ))}
      </View>
    </View>
  );
}
