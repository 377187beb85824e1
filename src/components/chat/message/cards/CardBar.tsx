import { StyleSheet, View } from 'react-native';
import { CardLabel } from './CardRow';

interface Props {
  percent: number;
  color: string | undefined;
  trackColor: string;
  /** After the bar, in its colour. */
  label?: string;
}

/** How much of something there is. */
export function CardBar({ percent, color, trackColor, label }: Props) {
  const width = `${Math.min(100, Math.max(0, percent))}%` as const;
  return (
    <View style={styles.row}>
      <View style={[styles.track, { backgroundColor: trackColor }]}>
        <View style={[styles.fill, { width, backgroundColor: color }]} />
      </View>
      {label ? <CardLabel color={color} text={label} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 6 },
  track: { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden' },
  fill: { height: 4, borderRadius: 2 },
});
