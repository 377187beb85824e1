import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon } from '@/components/ui/doodles';
import { useFormColors } from '@/components/ui/form';
import { tabStop } from '@/components/ui/keyboard';
import { oneLineSize, RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';
import type { HabitFrequency } from '@/domain/habits/habit';
import { useHabitTint } from './useHabitTint';

const CHOICES = [
  { value: 'daily', doodle: 'sun', label: 'habit_form.daily' },
  { value: 'weekly', doodle: 'calendar', label: 'habit_form.weekly' },
] as const;

interface Props {
  value: HabitFrequency;
  color: string;
  onChange: (frequency: HabitFrequency) => void;
}

/** Whether days or weeks count. */
export function FrequencyChips({ value, color, onChange }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { isDark, well } = useFormColors();
  const tint = useHabitTint(color);
  return (
    <View role="radiogroup" aria-label={t('habit_form.frequency_setting')} style={styles.chips}>
      {CHOICES.map(({ value: frequency, doodle, label }) => {
        const selected = frequency === value;
        return (
          <Pressable
            key={frequency}
            role="radio"
            {...tabStop(selected)}
            aria-checked={selected}
            onPress={() => onChange(frequency)}
            style={({ pressed }) => [
              styles.chip,
              {
                backgroundColor: selected ? tint : well,
                borderColor: selected ? colors.text : 'transparent',
              },
              pressed && { opacity: 0.6 },
            ]}
          >
            <View style={styles.doodle}>
              <DoodleIcon name={doodle} size={22} dark={isDark} />
            </View>
            <Text style={[styles.text, { color: colors.text }]}>{t(label)}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: SPACE.m, padding: SPACE.m },
  chip: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 52,
    paddingHorizontal: SPACE.xs,
    borderWidth: 1.5,
    borderRadius: RADIUS.card,
  },
  doodle: { flexShrink: 0 },
  text: { flexShrink: 1, fontSize: oneLineSize(16, 14), fontWeight: '600' },
});
