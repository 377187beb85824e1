/*
 * Draws a swatch for each colour of the current theme, with its token path and its value. The list
 * comes from walking the colours object itself, so a new token appears without a change here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RADIUS, type ThemeColors, useThemeContext } from '@/components/ui/theme';
import { SampleGroup, SampleRow } from '../Sample';

export function ColorSamples() {
  const { colors } = useThemeContext();
  return (
    <SampleGroup title="Theme colours" from="useThemeContext().colors">
      <SampleRow>
        {swatches(colors).map(([token, color]) => (
          <View key={token} style={styles.swatch}>
            <View style={[styles.patch, { backgroundColor: color, borderColor: colors.textSecondary }]} />
            <Text style={[styles.name, { color: colors.text }]}>{token}</Text>
            <Text style={[styles.name, { color: colors.textSecondary }]}>{color}</Text>
          </View>
        ))}
      </SampleRow>
    </SampleGroup>
  );
}

/**
 * Flattens nested groups by calling itself with a longer path: the group card is walked with the
 * path "card.", so its background comes out as "card.background". Whatever is not a string is
 * taken for a group, so a null in the theme would throw, and a number would yield no swatch.
 */
function swatches(group: object, path = ''): [token: string, color: string][] {
  return Object.entries(group as ThemeColors).flatMap(([name, value]) =>
    typeof value === 'string'
      ? [[path + name, value] as [string, string]]
      : swatches(value, `${path}${name}.`),
  );
}

const styles = StyleSheet.create({
  swatch: { width: 112, gap: 1, marginBottom: 4 },
  patch: { height: 36, borderRadius: RADIUS.button, borderWidth: StyleSheet.hairlineWidth },
  name: { fontSize: 11 },
});
