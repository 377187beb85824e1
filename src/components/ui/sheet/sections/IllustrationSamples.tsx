/*
 * Shows the logo with its default corners and with a given radius, then the whole set of
 * illustrations with their names. The pictures come from the entries of ILLUSTRATION_IMAGES, so
 * one added there appears here by itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ILLUSTRATION_IMAGES, Illustration, Logo } from '@/components/ui/illustrations';
import { RADIUS, useThemeContext } from '@/components/ui/theme';
import { SampleGroup, SampleRow } from '../Sample';

export function IllustrationSamples() {
  const { colors } = useThemeContext();
  return (
    <SampleGroup title="Illustrations" from="@/components/ui/illustrations">
      <SampleRow>
        <Logo size={72} />
        <Logo size={72} radius={16} />
      </SampleRow>
      <SampleRow>
        {Object.entries(ILLUSTRATION_IMAGES).map(([name, picture]) => (
          <View key={name} style={styles.sample}>
            <Illustration picture={picture} style={styles.picture} />
            <Text style={[styles.name, { color: colors.textSecondary }]}>{name}</Text>
          </View>
        ))}
      </SampleRow>
    </SampleGroup>
  );
}

/**
 * The sample and its picture share the width 112, so a long name wraps under its picture instead
 * of widening the column.
 */
const styles = StyleSheet.create({
  sample: { width: 112, gap: 2 },
  picture: { width: 112, height: 112, borderRadius: RADIUS.card },
  name: { fontSize: 11 },
});
