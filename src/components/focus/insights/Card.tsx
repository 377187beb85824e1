import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props {
  title?: string;
  /** At the right of the title. */
  aside?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What each insight stands on. */
export function Card({ title, aside, style, children }: Props) {
  const { colors } = useThemeContext();
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }, style]}>
      {title ? (
        <View style={styles.head}>
          <Text role="heading" style={[styles.title, { color: colors.text }]}>
            {title}
          </Text>
          {aside}
        </View>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACE.s, padding: SPACE.l, borderRadius: RADIUS.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  title: { flex: 1, fontSize: TEXT_SIZE.body, fontWeight: '700' },
});
