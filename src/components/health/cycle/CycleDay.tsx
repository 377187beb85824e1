import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { tabStop } from '@/components/ui/keyboard';
import { FOCUS_INSIDE, TEXT_SIZE, useInk, useThemeContext, withAlpha } from '@/components/ui/theme';
import { dayOfMonth, parseDateKey } from '@/domain/calendar/dateKeys';
import { CYCLE_PHASE_COLORS, type classifyCycleDay } from '@/domain/health/cycleStatus';
import { formatDayWithWeekday } from '@/domain/time/dateTexts';

interface Props {
  day: string;
  kind: ReturnType<typeof classifyCycleDay>;
  /** Symptoms or a text were noted. */
  hasNotes: boolean;
  today: string;
  isSelected: boolean;
  /** The day that the Tab key leads to. */
  isTabStop: boolean;
  onPress: (day: string) => void;
}

/** One day of the cycle's calendar. */
export const CycleDay = memo(function CycleDay(props: Props) {
  const { day, kind, hasNotes, today, isSelected, isTabStop, onPress } = props;
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  const date = formatDayWithWeekday(parseDateKey(day), locale);
  const ring = isSelected
    ? { borderWidth: 2, borderColor: colors.text }
    : day === today && { borderWidth: 1.5, borderColor: colors.tint };
  const plain = day > today ? colors.textSecondary : colors.text;
  const color = kind === 'period' ? '#FFFFFF' : kind === 'predicted' ? ink(MENSTRUAL) : plain;
  return (
    <Pressable
      role="radio"
      {...tabStop(isTabStop)}
      aria-label={kind ? `${date}: ${t(NAMES[kind])}` : date}
      aria-checked={isSelected}
      onPress={() => onPress(day)}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      <View style={[styles.circle, kind && FILLS[kind], ring]}>
        <Text
          maxFontSizeMultiplier={1.3}
          style={[styles.number, { color }, kind === 'period' && styles.bold]}
        >
          {dayOfMonth(day)}
        </Text>
        {kind === 'ovulation' ? <View style={[styles.dot, styles.ovulation]} /> : null}
        {hasNotes ? (
          <View
            style={[
              styles.dot,
              styles.noted,
              { backgroundColor: kind === 'period' ? '#FFFFFF' : colors.textSecondary },
            ]}
          />
        ) : null}
      </View>
    </Pressable>
  );
});

const MENSTRUAL = CYCLE_PHASE_COLORS.menstrual;
const FILLS = {
  period: { backgroundColor: MENSTRUAL },
  predicted: { backgroundColor: withAlpha(MENSTRUAL, 0x2e) },
  ovulation: null,
};
const NAMES = {
  period: 'health.cycle.phases.menstrual',
  predicted: 'health.cycle.legend_predicted',
  ovulation: 'health.cycle.phases.ovulation',
} as const;

const styles = StyleSheet.create({
  cell: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center', ...FOCUS_INSIDE },
  pressed: { opacity: 0.6 },
  circle: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: TEXT_SIZE.body, fontVariant: ['tabular-nums'] },
  bold: { fontWeight: '700' },
  dot: { position: 'absolute', borderRadius: 3 },
  ovulation: { bottom: 2, width: 5, height: 5, backgroundColor: CYCLE_PHASE_COLORS.ovulation },
  noted: { top: 6, right: 7, width: 4, height: 4 },
});
