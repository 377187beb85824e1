import { StyleSheet, Text, View } from 'react-native';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props {
  label: string;
  /** Free space above and below. */
  space: number;
  /** Of lines and label, in place of the quiet ones. */
  color?: string;
}

/** A label between two lines, above a part of a list. */
export function DividerLine({ label, space, color }: Props) {
  const { colors } = useThemeContext();
  const line = <View style={[styles.line, { backgroundColor: color ?? colors.card.border }]} />;
  return (
    <View style={[styles.row, { marginVertical: space }]}>
      {line}
      <Text accessibilityRole="header" style={[styles.label, { color: color ?? colors.textSecondary }]}>
        {label}
      </Text>
      {line}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  line: { flex: 1, height: 1 },
  label: {
    flexShrink: 1,
    fontSize: TEXT_SIZE.tiny,
    fontWeight: '600',
    textAlign: 'center',
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.xs,
  },
});
