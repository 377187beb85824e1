/*
 * Draws the doodle set and the battery in the current theme. One switch, held here as mono,
 * reaches each named doodle below it, while the batteries take just the level and the dark flag.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { DoodleBattery } from '@/components/ui/doodles/DoodleBattery';
import { DRAWINGS } from '@/components/ui/doodles/drawings';
import { useThemeContext } from '@/components/ui/theme';
import { SampleGroup, SampleRow, ShowButton } from '../Sample';

/**
 * Taken from the keys of DRAWINGS, so a new drawing shows up without a change here. The cast is
 * needed because Object.keys is typed as string[].
 */
const NAMES = Object.keys(DRAWINGS) as DoodleName[];
/**
 * Null stands beside the numbers to show the battery without a level. Each entry is also the React
 * key, so no value may occur twice.
 */
const LEVELS = [null, 10, 35, 60, 100];

export function DoodleSamples() {
  const { colors, currentTheme } = useThemeContext();
  const dark = currentTheme === 'dark';
  const [mono, setMono] = useState(false);
  return (
    <SampleGroup title="Doodles" from="@/components/ui/doodles">
      <SampleRow>
        <ShowButton text="One colour" selected={mono} onPress={() => setMono(!mono)} />
        {LEVELS.map((level) => (
          <DoodleBattery key={level} level={level} dark={dark} width={32} />
        ))}
      </SampleRow>
      <SampleRow>
        {NAMES.map((name) => (
          <View key={name} style={styles.doodle}>
            <DoodleIcon name={name} size={44} dark={dark} mono={mono} level={60} />
            <Text style={[styles.name, { color: colors.textSecondary }]}>{name}</Text>
          </View>
        ))}
      </SampleRow>
    </SampleGroup>
  );
}

const styles = StyleSheet.create({
  doodle: { width: 64, alignItems: 'center', gap: 2 },
  name: { fontSize: 10 },
});
