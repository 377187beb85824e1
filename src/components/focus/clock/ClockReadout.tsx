import { StyleSheet, Text } from 'react-native';
import Animated from 'react-native-reanimated';
import { runningTime } from '@/domain/time';
import type { ClockMeasures } from './clockLook';
import { SoftDigits } from './SoftDigits';

interface ClockReadoutProps {
  measures: ClockMeasures;
  /** Being set, else null. */
  minutes: number | null;
  unit: string;
  unitColor: string;
  timeLeft: number;
  color: string;
  side: 'above' | 'below';
}

/** The time in digits. They change sides where the hands would hide them. */
export function ClockReadout(props: ClockReadoutProps) {
  const { measures, minutes, unit, unitColor, timeLeft, color, side } = props;
  const { size, centre, face } = measures;
  const digits = { fontSize: size * 0.11, color };
  const fromMiddle = centre + 0.3 * face;
  const text = minutes === null ? runningTime(timeLeft) : String(minutes);
  return (
    <Animated.View
      key={side}
      testID="focus-clock-time"
      aria-label={text}
      style={[styles.row, side === 'below' ? { top: fromMiddle } : { bottom: fromMiddle }]}
    >
      <SoftDigits text={text} style={digits} />
      {minutes === null ? null : <Text style={[styles.unit, { color: unitColor }]}>{unit}</Text>}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'baseline',
    gap: 6,
    pointerEvents: 'none',
    animationName: { from: { opacity: 0 } },
    animationDuration: 600,
  },
  unit: { fontSize: 15, fontWeight: '500' },
});
