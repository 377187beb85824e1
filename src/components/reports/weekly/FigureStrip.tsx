import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { pageText } from './pageText';

interface Figure {
  value: string;
  label: string;
  /** Over the value. */
  head?: ReactNode;
  /** Below the label. */
  foot?: ReactNode;
}

/** Figures side by side, between hairlines. */
export function FigureStrip({ figures }: { figures: Figure[] }) {
  const { colors } = useThemeContext();
  const borderColor = colors.card.border;
  if (figures.length === 0) return null;
  return (
    <View style={[styles.strip, { borderColor }]}>
      {figures.map(({ value, label, head, foot }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two may have the same label
        <View key={place} style={[styles.cell, place > 0 && styles.divided, { borderColor }]}>
          {head}
          <Text style={[pageText.figure, { color: colors.text }]}>{value}</Text>
          <Text style={[pageText.caption, { color: colors.textSecondary }]}>{label}</Text>
          {foot}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', paddingVertical: SPACE.m, borderTopWidth: 1, borderBottomWidth: 1 },
  cell: { flex: 1, alignItems: 'center', gap: SPACE.xs, paddingHorizontal: SPACE.xs },
  divided: { borderLeftWidth: 1 },
});
