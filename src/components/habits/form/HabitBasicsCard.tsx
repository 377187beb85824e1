import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { FormCounter, FormSection, formStyles, useFormColors } from '@/components/ui/form';
import { oneLineSize, useThemeContext } from '@/components/ui/theme';
import { steppedCount } from '@/domain/habits/habitForm';
import type { HabitForm } from '@/hooks/habits/useHabitFormController';
import { FrequencyChips } from './FrequencyChips';
import { HabitColors } from './HabitColors';
import { HabitNameCard } from './HabitNameCard';

interface Props {
  form: HabitForm;
  showTipButton: boolean;
  onToggleTip: () => void;
}

/** What a habit is, how it looks and how often it is to be done. */
export function HabitBasicsCard({ form, showTipButton, onToggleTip }: Props) {
  const { t } = useLocalization();
  const { frequency, targetDays, targetCountPerDay, setTargetDays, setTargetCountPerDay } = form;
  const days = targetDays || '1';
  return (
    <>
      <HabitNameCard form={form} onToggleTip={showTipButton ? onToggleTip : null} />
      <FormSection title={t('habit_form.select_color')}>
        <HabitColors value={form.color} onChange={form.setColor} />
      </FormSection>
      <FormSection title={t('habit_form.frequency_setting')}>
        <FrequencyChips value={frequency} color={form.color} onChange={form.changeFrequency} />
        {frequency === 'weekly' ? (
          <CounterRow doodle="calendar" label={t('habit_form.weekly_target_days')}>
            <FormCounter
              label={t('habit_form.weekly_target_days')}
              display={`${days} ${t('habit_form.days_unit', { count: Number(days) })}`}
              decrementDisabled={targetDays === '1'}
              incrementDisabled={targetDays === '7'}
              onDecrement={() => setTargetDays(steppedCount(targetDays, -1))}
              onIncrement={() => setTargetDays(steppedCount(targetDays, 1, 7))}
            />
          </CounterRow>
        ) : null}
        <CounterRow doodle="checklist" label={t('habit_form.daily_target_count')}>
          <FormCounter
            label={t('habit_form.daily_target_count')}
            display={
              targetCountPerDay
                ? `${targetCountPerDay} ${t('habit_form.times_unit', { count: Number(targetCountPerDay) })}`
                : '-'
            }
            decrementDisabled={targetCountPerDay === '' || targetCountPerDay === '1'}
            onDecrement={() => setTargetCountPerDay(steppedCount(targetCountPerDay, -1))}
            onIncrement={() => setTargetCountPerDay(steppedCount(targetCountPerDay, 1))}
          />
        </CounterRow>
      </FormSection>
    </>
  );
}

interface CounterRowProps {
  doodle: DoodleName;
  label: string;
  children: React.ReactNode;
}

function CounterRow({ doodle, label, children }: CounterRowProps) {
  const { colors } = useThemeContext();
  const { isDark } = useFormColors();
  return (
    <View style={[formStyles.row, styles.divided, { borderTopColor: colors.divider }]}>
      <DoodleIcon name={doodle} size={24} dark={isDark} />
      <View style={formStyles.rowText}>
        <Text style={[formStyles.rowLabel, styles.label, { color: colors.text }]}>{label}</Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  divided: { gap: 10, borderTopWidth: StyleSheet.hairlineWidth },
  // A long word has little room beside the counter.
  label: { fontSize: oneLineSize(16, 14) },
});
