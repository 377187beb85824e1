import { StyleSheet, Text, View } from 'react-native';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props {
  items: readonly { text: string; color: string; isLine?: boolean }[];
}

/** What the colours of a chart stand for. */
export function Legend({ items }: Props) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.legend}>
      {items.map(({ text, color, isLine }) => (
        <View key={text} style={styles.item}>
          <View style={[isLine ? styles.line : styles.dot, { backgroundColor: color }]} />
          <Text style={[styles.text, { color: colors.textSecondary }]}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACE.l, rowGap: SPACE.xs },
  item: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  line: { width: 14, height: 2, borderRadius: 1 },
  text: { fontSize: TEXT_SIZE.tiny },
});
