import { useWindowDimensions } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ColorSwatches } from '@/components/ui/form';
import { HABIT_COLORS, isHabitColor } from '@/domain/habits/habitForm';

/** A habit's colours to choose from; one that it has from elsewhere stands before them. */
export function HabitColors({ value, onChange }: { value: string; onChange: (color: string) => void }) {
  const { t } = useLocalization();
  const { width } = useWindowDimensions();
  const isForeign = isHabitColor(value) && !HABIT_COLORS.includes(value);
  const offered = isForeign ? [value, ...HABIT_COLORS] : HABIT_COLORS;
  return (
    <ColorSwatches
      label={t('habit_form.select_color')}
      swatches={offered.map((color) => ({ id: color, color }))}
      value={value}
      onChange={onChange}
      // A thirteenth would stand alone in a third row.
      columns={isForeign && width >= 360 ? 7 : 6}
    />
  );
}
