import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TitledSheet } from '@/components/ui/dialogs/TitledSheet';
import { FormCounter, MainButton } from '@/components/ui/form';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import {
  CYCLE_LENGTH_MAX,
  CYCLE_LENGTH_MIN,
  type CycleSettings,
  PERIOD_LENGTH_MAX,
  PERIOD_LENGTH_MIN,
} from '@/domain/health/cycle';

type Lengths = Pick<CycleSettings, 'cycleLength' | 'periodLength'>;

interface Props {
  visible: boolean;
  settings: Lengths;
  onChange: (lengths: Partial<Lengths>) => void;
  onClose: () => void;
}

/** The user's usual lengths; each step counts at once. */
export function CycleSettingsModal({ visible, settings, onChange, onClose }: Props) {
  const { t } = useLocalization();
  const { cycleLength, periodLength } = settings;
  return (
    <TitledSheet visible={visible} title={t('health.cycle.settings_title')} onClose={onClose}>
      <CycleStepperRow
        label={t('health.cycle.cycle_length')}
        value={cycleLength}
        min={CYCLE_LENGTH_MIN}
        max={CYCLE_LENGTH_MAX}
        onChange={(next) => onChange({ cycleLength: next })}
      />
      <CycleStepperRow
        label={t('health.cycle.period_length')}
        value={periodLength}
        min={PERIOD_LENGTH_MIN}
        max={PERIOD_LENGTH_MAX}
        onChange={(next) => onChange({ periodLength: next })}
      />
      <View style={styles.button}>
        <MainButton busy={false} text={t('common.save')} onPress={onClose} />
      </View>
    </TitledSheet>
  );
}

interface RowProps {
  label: string;
  value: number;
  min: number;
  max: number;
  onChange: (value: number) => void;
}

function CycleStepperRow({ label, value, min, max, onChange }: RowProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.row}>
      <Text style={[styles.label, { color: colors.text }]}>{label}</Text>
      <FormCounter
        label={label}
        display={t('health.cycle.days_value', { n: value, count: value })}
        decrementDisabled={value <= min}
        incrementDisabled={value >= max}
        onDecrement={() => onChange(value - 1)}
        onIncrement={() => onChange(value + 1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, minHeight: 52 },
  label: { flex: 1, fontSize: TEXT_SIZE.body },
  button: { marginTop: SPACE.m },
});
