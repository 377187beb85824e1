import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tabStop } from '@/components/ui/keyboard';
import { FOCUS_INSIDE, useThemeContext, withAlpha } from '@/components/ui/theme';

interface DayCellProps {
  day: number;
  /** The whole date, for screen readers. */
  name: string;
  selected: boolean;
  today: boolean;
  weekend: boolean;
  disabled: boolean;
  /** The day that the Tab key leads to. */
  isTabStop: boolean;
  height: number;
  onPress: () => void;
}

export function DayCell({
  day,
  name,
  selected,
  today,
  weekend,
  disabled,
  isTabStop,
  height,
  onPress,
}: DayCellProps) {
  const { colors } = useThemeContext();
  const { blue } = colors.accent;
  const color = selected
    ? '#FFFFFF'
    : disabled
      ? withAlpha(colors.textSecondary, 0x66)
      : weekend
        ? blue
        : colors.text;
  return (
    <Pressable
      role="radio"
      {...tabStop(isTabStop)}
      aria-label={name}
      aria-checked={selected}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.cell, { height }, pressed && styles.pressed]}
    >
      <View
        style={[
          styles.circle,
          selected && { backgroundColor: blue },
          today && !selected && { borderWidth: 1.5, borderColor: blue },
        ]}
      >
        <Text maxFontSizeMultiplier={1.4} style={[styles.number, selected && styles.bold, { color }]}>
          {day}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: {
    width: `${100 / 7}%`,
    borderRadius: 20,
    ...FOCUS_INSIDE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 15 },
  bold: { fontWeight: '700' },
  pressed: { opacity: 0.6 },
});
