import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RADIUS, useThemeContext } from '@/components/ui/theme';

export function FieldCard({ children }: { children: ReactNode }) {
  const { colors } = useThemeContext();
  return <View style={[styles.card, { backgroundColor: colors.card.background }]}>{children}</View>;
}

const styles = StyleSheet.create({ card: { borderRadius: RADIUS.card, overflow: 'hidden' } });
