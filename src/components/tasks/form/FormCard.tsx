import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RADIUS, SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';

/** A group of the form's fields. */
export function FormCard({ children }: { children: ReactNode }) {
  const { colors } = useThemeContext();
  return <View style={[styles.card, { backgroundColor: colors.card.background }]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: SCREEN_EDGE,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.s,
    borderRadius: RADIUS.paper,
  },
});
