import { StyleSheet, View } from 'react-native';

interface ClockHandProps {
  angle: number;
  length: number;
  width: number;
  color: string;
}

/** A hand from the clock's middle; only its layer turns, so that nothing is drawn anew. */
export function ClockHand({ angle, length, width, color }: ClockHandProps) {
  const hand = { width, height: length + width, marginBottom: length, borderRadius: width / 2 };
  return (
    <View style={[styles.layer, { transform: [{ rotate: `${angle}deg` }] }]}>
      <View style={[hand, { backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
