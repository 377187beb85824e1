import { StyleSheet, View } from 'react-native';
import type { ClockColors, ClockMeasures } from './clockLook';
import { pointAt } from './clockShapes';

interface ClockCapsProps {
  measures: ClockMeasures;
  colors: ClockColors;
  /** Where the finger holds the ring while it sets it, else null. */
  knob: number | null;
}

/** What lies on the hands: the cap in the middle, and a knob on the ring while that is being set. */
export function ClockCaps({ measures: { centre, ring }, colors, knob }: ClockCapsProps) {
  const cap = (radius: number, color: string, { x, y } = { x: centre, y: centre }) => ({
    position: 'absolute' as const,
    left: x - radius,
    top: y - radius,
    width: 2 * radius,
    height: 2 * radius,
    borderRadius: radius,
    backgroundColor: color,
  });
  return (
    <View style={styles.layer}>
      {knob === null ? null : <View style={cap(9, colors.ink, pointAt(centre, ring, knob))} />}
      <View style={cap(6, colors.ink)} />
      <View style={cap(2, colors.face)} />
    </View>
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
