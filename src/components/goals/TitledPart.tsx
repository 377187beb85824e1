import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

/** A part of a page under its title. */
export function TitledPart({ title, children }: { title: string; children: ReactNode }) {
  const { colors } = useThemeContext();
  return (
    <View>
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: SPACE.s, marginBottom: SPACE.m, fontSize: TEXT_SIZE.title, fontWeight: '700' },
});
