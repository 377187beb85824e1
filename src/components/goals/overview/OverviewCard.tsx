import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';

/** What stands at the top of the page of a goal or a project. */
export function OverviewCard({ children }: { children: ReactNode }) {
  const { colors } = useThemeContext();
  return <View style={[styles.card, { backgroundColor: colors.card.background }]}>{children}</View>;
}

const styles = StyleSheet.create({ card: { gap: SPACE.l, padding: SPACE.l, borderRadius: RADIUS.paper } });
