import { router } from 'expo-router';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { medTimeLabel } from '@/domain/health/doseTimes';
import type { TodaysDose } from '@/hooks/health/useTodayMedications';
import { TaskStatusCheckbox } from '../rows/TaskStatusCheckbox';

interface Props {
  dose: TodaysDose;
  onToggle: (dose: TodaysDose) => void;
}

/** A dose of medicine among the tasks. */
export const MedicationTaskItem = memo(function MedicationTaskItem({ dose, onToggle }: Props) {
  const { colors } = useThemeContext();
  const { name, dosage, timeSlot, checked } = dose;
  const details = [medTimeLabel(timeSlot), dosage].filter((text) => text).join(' · ');
  return (
    <View style={[styles.row, { backgroundColor: colors.card.background }, checked && styles.done]}>
      <TaskStatusCheckbox
        status={checked ? 'COMPLETED' : 'PENDING'}
        priority="MEDIUM"
        label={`${name}, ${details}`}
        onToggle={() => onToggle(dose)}
      />
      <Pressable
        accessibilityRole="button"
        onPress={() => router.push('/health')}
        style={({ pressed }) => [styles.body, pressed && styles.pressed]}
      >
        <View style={styles.name}>
          <Glyph family="material" name="pill" size={15} color={colors.textSecondary} style={styles.pill} />
          <Text
            numberOfLines={1}
            style={[
              styles.title,
              { color: checked ? colors.textSecondary : colors.text },
              checked && styles.struck,
            ]}
          >
            {name}
          </Text>
        </View>
        <Text numberOfLines={1} style={[styles.details, { color: colors.textSecondary }]}>
          {details}
        </Text>
      </Pressable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 64, paddingHorizontal: 14, gap: 14 },
  done: { opacity: 0.6 },
  body: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: 3,
    paddingVertical: 8,
    ...FOCUS_INSIDE,
  },
  pressed: { opacity: 0.8 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  pill: { opacity: 0.75 },
  title: { flexShrink: 1, fontSize: TEXT_SIZE.field, fontWeight: '500' },
  struck: { textDecorationLine: 'line-through' },
  details: { fontSize: TEXT_SIZE.small },
});
