import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { withAlpha } from '@/components/ui/theme';
import type { ClockColors } from './ClockTimePicker';
import { type ClockStage, otherHalfOfDay, twelveHourForm, twoDigits } from './clockRules';

interface ClockReadoutProps {
  hour: number;
  minute: number;
  stage: ClockStage;
  onStageChange: (stage: ClockStage) => void;
  onHourChange: (hour: number) => void;
  colors: ClockColors;
}

/** The time in digits: a tap chooses which part the face sets; beside them the half of the day. */
export function ClockReadout({
  hour,
  minute,
  stage,
  onStageChange,
  onHourChange,
  colors,
}: ClockReadoutProps) {
  const { t } = useLocalization();
  const digits = { hour: twoDigits(twelveHourForm(hour)), minute: twoDigits(minute) };
  const part = (name: ClockStage) => {
    const current = name === stage;
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${t(`controls.${name}`)}: ${digits[name]}`}
        accessibilityState={{ selected: current }}
        onPress={() => onStageChange(name)}
        style={[styles.part, current && { backgroundColor: withAlpha(colors.accent.blue, 0x20) }]}
      >
        <Text
          maxFontSizeMultiplier={1.2}
          style={[styles.digits, { color: current ? colors.accent.blue : colors.text }]}
        >
          {digits[name]}
        </Text>
      </Pressable>
    );
  };
  const half = (name: 'AM' | 'PM') => {
    const current = (name === 'PM') === hour >= 12;
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ selected: current }}
        hitSlop={name === 'AM' ? { left: 6, right: 8, top: 8 } : { left: 6, right: 8, bottom: 8 }}
        onPress={() => onHourChange(otherHalfOfDay(hour))}
        style={[
          styles.half,
          { borderColor: current ? colors.accent.blue : colors.card.border },
          current && { backgroundColor: colors.accent.blue },
        ]}
      >
        <Text
          maxFontSizeMultiplier={1.2}
          style={[styles.halfText, { color: current ? '#FFFFFF' : colors.textSecondary }]}
        >
          {name}
        </Text>
      </Pressable>
    );
  };
  return (
    <View style={styles.row}>
      {part('hour')}
      <Text aria-hidden maxFontSizeMultiplier={1.2} style={[styles.digits, { color: colors.text }]}>
        :
      </Text>
      {part('minute')}
      <View style={styles.halves}>
        {half('AM')}
        {half('PM')}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  part: { borderRadius: 12, paddingHorizontal: 10, paddingVertical: 4 },
  digits: { fontSize: 40, fontWeight: '600', fontVariant: ['tabular-nums'] },
  halves: { gap: 6, marginLeft: 8 },
  half: { borderRadius: 8, borderWidth: 1, paddingHorizontal: 10, paddingVertical: 5, alignItems: 'center' },
  halfText: { fontSize: 13, fontWeight: '600' },
});
