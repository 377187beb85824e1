import { StyleSheet, Text, View } from 'react-native';
import { SCREEN_EDGE, SERIF_FONT, SPACE, useThemeContext } from '@/components/ui/theme';

/** The head of a printed page: the paper's name over a double rule, and when it appeared. */
export function Masthead({ name, date }: { name: string; date: string }) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.head}>
      <Text style={[styles.name, { color: colors.text }]}>{name}</Text>
      <View style={[styles.rule, { borderColor: colors.text }]} />
      {date ? <Text style={[styles.date, { color: colors.textSecondary }]}>{date}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: SPACE.s, paddingHorizontal: SCREEN_EDGE, paddingVertical: SPACE.m },
  name: {
    fontFamily: SERIF_FONT,
    fontSize: 13,
    letterSpacing: 5,
    textTransform: 'uppercase',
    textAlign: 'center',
  },
  rule: { alignSelf: 'stretch', height: 4, borderTopWidth: 2, borderBottomWidth: 1 },
  date: { fontFamily: SERIF_FONT, fontSize: 13, fontStyle: 'italic', letterSpacing: 1 },
});
