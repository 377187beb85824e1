/*
 * Draws one line of the breakdown: an icon, a label with a smaller text beneath it, and the points
 * with a sign. The caller says through `positive` whether the points count up or down, and both
 * sign and colour follow from that.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DoodleIcon, type DoodleName, doodleLevelColor } from '@/components/ui/doodles';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

/**
 * The sign is written from `positive` and not from the number, so `value` has to be an amount. A
 * value of -5 would come out as "--5".
 */
interface Props {
  icon: DoodleName;
  label: string;
  sub: string;
  /** In points, never below 0. */
  value: number;
  /** It adds to the level. */
  positive?: boolean;
}

/** One thing that has charged or drained the body battery. */
export function BreakdownRow({ icon, label, sub, value, positive = false }: Props) {
  const { colors, currentTheme } = useThemeContext();
  // Only the two ends of the level scale are used here: a gain has the colour of level 100 and a
  // drain that of level 0, however large they are. A gain of 12 shows "+12" in the colour of a
  // full battery. Zero is neither, and stays grey.
  const color = value === 0 ? colors.textSecondary : doodleLevelColor(positive ? 100 : 0);
  return (
    <View style={styles.row}>
      <DoodleIcon name={icon} size={34} dark={currentTheme === 'dark'} />
      <View style={styles.texts}>
        <Text style={[styles.label, { color: colors.text }]}>{label}</Text>
        <Text style={[styles.sub, { color: colors.textSecondary }]}>{sub}</Text>
      </View>
      <Text style={[styles.value, { color }]}>{`${positive ? '+' : '-'}${value}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingVertical: SPACE.xs },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  sub: { fontSize: TEXT_SIZE.tiny },
  value: { fontSize: TEXT_SIZE.field, fontWeight: '700', fontVariant: ['tabular-nums'] },
});
