/*
 * Draws the part of the supply form about time: how many days a supply lasts, when its use began
 * and when it expires. It keeps no values of its own but reads and writes the form's state through
 * the setters it is given. Dates are held there as day keys, so they are converted on the way into
 * a DayField and back on the way out.
 */
import { StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FormSection } from '@/components/ui/form';
import { ChipField } from '@/components/ui/form/ChipField';
import { DayField } from '@/components/ui/form/DayField';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { QUICK_CONSUMPTION_DAYS_OPTIONS } from '@/domain/household/cabinetTypes';
import { dayFromToday } from '@/domain/household/expiryDay';
import { chosenDay } from '@/domain/time/chosenDay';
import { toDayKey } from '@/domain/time/wallTime';
import type { useCabinetItemForm } from '@/hooks/household/useCabinetItemForm';
import { useStockTime } from '@/hooks/household/useStockTime';

/** When a supply runs out and when it expires. */
export function ConsumptionSection({
  state,
  setters,
}: Pick<ReturnType<typeof useCabinetItemForm>, 'state' | 'setters'>) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // Names both the section and the row of chips inside it.
  const title = t('cabinet.form.consumption_days');
  // Offset 0 from the current time, so today itself. Both date fields get this same day and cannot
  // differ around midnight.
  const today = dayFromToday(0, useStockTime(state));
  // A cleared date passes through day && unchanged, so toDayKey is called just for a day that was
  // chosen. The expiry date alone is given from={0}; the start date has no such setting, as use
  // may have begun earlier.
  return (
    <FormSection title={title}>
      <Text style={[styles.hint, { color: colors.textSecondary }]}>
        {t('cabinet.form.consumption_days_hint')}
      </Text>
      <ChipField<number>
        label={title}
        choices={QUICK_CONSUMPTION_DAYS_OPTIONS.map(({ label, value }) => ({
          value,
          text: t(`cabinet.consumption_options.${label}`),
        }))}
        value={state.consumptionDays}
        onChange={setters.setConsumptionDays}
      />
      <DayField
        isRuled
        doodle="calendar"
        label={t('cabinet.form.select_start_date')}
        hint={t('cabinet.form.start_date_hint')}
        title={t('cabinet.form.start_date')}
        value={chosenDay(state.consumptionStartDate)}
        onChange={(day) => setters.setConsumptionStartDate(day && toDayKey(day))}
        today={today}
      />
      <DayField
        isRuled
        doodle="hourglass"
        label={t('cabinet.form.select_expiry_date')}
        hint={t('cabinet.form.expiry_date_hint')}
        title={t('cabinet.form.expiry_date')}
        value={chosenDay(state.expiryDate)}
        onChange={(day) => setters.setExpiryDate(day && toDayKey(day))}
        today={today}
        from={0}
      />
    </FormSection>
  );
}

/**
 * The same margins as the section's content keep the hint in line with it.
 */
const styles = StyleSheet.create({
  hint: { marginTop: SPACE.l, marginHorizontal: SPACE.l, fontSize: TEXT_SIZE.small, lineHeight: 18 },
});
