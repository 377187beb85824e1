import { StyleSheet, Text } from 'react-native';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

/** What has to be said of the card above it. */
export function SettingsFootnote({ text }: { text: string }) {
  const { colors } = useThemeContext();
  return <Text style={[styles.footnote, { color: colors.textSecondary }]}>{text}</Text>;
}

const styles = StyleSheet.create({
  footnote: { fontSize: TEXT_SIZE.small, lineHeight: 19, marginTop: SPACE.m, marginHorizontal: 20 },
});
