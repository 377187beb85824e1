import { StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';

interface Props {
  /** From 0 to 100; null while it is not known. */
  pct: number | null;
  width?: number;
  height?: number;
}

/** An upright battery. */
export function BatteryGauge({ pct, width = 44, height = 98 }: Props) {
  const { colors } = useThemeContext();
  const line = colors.inputBorder;
  return (
    <View style={styles.battery}>
      <View style={[styles.nub, { width: 0.41 * width, backgroundColor: line }]} />
      <View style={[styles.body, { width, height, borderColor: line }]}>
        <View style={[styles.fill, { height: `${pct ?? 0}%`, backgroundColor: batteryColor(pct) }]} />
      </View>
    </View>
  );
}

function batteryColor(pct: number | null): string {
  if (pct === null || pct >= 60) return '#34D399';
  return pct >= 30 ? '#FB923C' : '#EF4444';
}

const styles = StyleSheet.create({
  battery: { alignItems: 'center' },
  nub: { height: 4, borderTopLeftRadius: 3, borderTopRightRadius: 3 },
  body: { justifyContent: 'flex-end', padding: 3, borderWidth: 2, borderRadius: 9 },
  fill: { width: '100%', borderRadius: 4 },
});
