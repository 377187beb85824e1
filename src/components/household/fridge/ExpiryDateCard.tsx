import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Chip, FormSection } from '@/components/ui/form';
import { DayField } from '@/components/ui/form/DayField';
import { SPACE } from '@/components/ui/theme';
import { dayFromToday } from '@/domain/household/expiryDay';
import { chosenDay } from '@/domain/time/chosenDay';
import { isSameDay } from '@/domain/time/dayStart';
import { toDayKey } from '@/domain/time/wallTime';
import { useStockTime } from '@/hooks/household/useStockTime';

const QUICK_EXPIRY_OPTIONS = [
  { key: 'days_3', days: 3 },
  { key: 'week_1', days: 7 },
  { key: 'weeks_2', days: 14 },
  { key: 'month_1', days: 30 },
] as const;

interface Props {
  value: string | null;
  onChange: (value: string | null) => void;
}

/** The day on which food expires: one of the usual ones by a tap, or any of the next year. */
export function ExpiryDateCard({ value, onChange }: Props) {
  const { t } = useLocalization();
  const title = t('fridge.form.expiry_date');
  const chosen = chosenDay(value);
  const now = useStockTime(value);
  return (
    <FormSection title={title}>
      <View role="radiogroup" aria-label={title} style={styles.choices}>
        {QUICK_EXPIRY_OPTIONS.map(({ key, days }, place) => (
          <Chip
            key={key}
            look="ink"
            text={t(`fridge.form.quick_expiry.${key}`)}
            selected={chosen !== null && isSameDay(chosen, dayFromToday(days, now))}
            isTabStop={place === 0}
            onPress={() => onChange(toDayKey(dayFromToday(days)))}
          />
        ))}
      </View>
      <DayField
        isRuled
        doodle="calendar"
        label={t('fridge.form.select_expiry')}
        value={chosen}
        onChange={(day) => onChange(day && toDayKey(day))}
        today={dayFromToday(0, now)}
        from={0}
        to={365}
      />
    </FormSection>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s, padding: SPACE.l },
});
