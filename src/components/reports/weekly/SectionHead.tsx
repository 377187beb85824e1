import { StyleSheet, Text, View } from 'react-native';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { pageText } from './pageText';

/** A heading between two hairlines. */
export function SectionHead({ label }: { label: string }) {
  const { colors } = useThemeContext();
  const rule = [styles.rule, { backgroundColor: colors.card.border }];
  return (
    <View style={styles.row}>
      <View style={rule} />
      <Text role="heading" style={[pageText.section, styles.label, { color: colors.text }]}>
        {label}
      </Text>
      <View style={rule} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, marginTop: 30, marginBottom: 18 },
  rule: { flex: 1, height: 1 },
  label: { flexShrink: 1, textAlign: 'center' },
});
