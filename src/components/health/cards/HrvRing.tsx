import { StyleSheet, Text } from 'react-native';
import { ProgressRing } from '@/components/ui/gauges';
import { useThemeContext } from '@/components/ui/theme';

/** How much the heartbeat varies, in milliseconds; a hundred fill the ring. */
export function HrvRing({ value }: { value: number | null }) {
  const { colors } = useThemeContext();
  return (
    <ProgressRing share={(value ?? 0) / 100} color="#34D399" size={104} stroke={12}>
      <Text style={[styles.value, { color: colors.text }]}>{value === null ? '--' : Math.round(value)}</Text>
    </ProgressRing>
  );
}

const styles = StyleSheet.create({
  value: { fontSize: 26, fontWeight: '700', fontVariant: ['tabular-nums'] },
});
