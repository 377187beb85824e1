import { StyleSheet, Text, View } from 'react-native';
import { SCREEN_EDGE, SERIF_FONT, SPACE, useThemeContext } from '@/components/ui/theme';

/** The end of a printed page: an ornament, and when it was written. */
export function Colophon({ text }: { text: string }) {
  const { colors } = useThemeContext();
  const color = colors.textSecondary;
  return (
    <View style={styles.foot}>
      <Text aria-hidden style={[styles.ornament, { color }]}>
        — ✦ —
      </Text>
      <Text style={[styles.text, { color }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { alignItems: 'center', gap: SPACE.l, marginTop: 30, paddingHorizontal: SCREEN_EDGE },
  ornament: { fontSize: 15, letterSpacing: 6 },
  text: {
    fontFamily: SERIF_FONT,
    fontSize: 13,
    fontStyle: 'italic',
    letterSpacing: 0.5,
    textAlign: 'center',
  },
});
