import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useThemeContext } from '@/components/ui/theme';
import { isLowWindow } from './isLowWindow';

interface Props {
  title: string | undefined;
  /** The step that is on now. */
  card: ReactNode;
  clock: ReactNode;
}

/** Nothing but what is being done, and the time. */
export function ImmersiveLayout({ title, card, clock }: Props) {
  const { colors } = useThemeContext();
  const insets = useSafeAreaInsets();
  const isLow = isLowWindow(useWindowDimensions());
  const words = isLow ? styles.half : styles.whole;
  return (
    <View
      style={[
        styles.column,
        {
          paddingTop: insets.top + (isLow ? 16 : 60),
          paddingBottom: insets.bottom + 16,
          paddingLeft: insets.left + 20,
          paddingRight: insets.right + 20,
        },
        isLow && styles.row,
      ]}
    >
      {title || card ? (
        <View style={words}>
          {title ? (
            <Text role="heading" numberOfLines={2} style={[styles.title, { color: colors.text }]}>
              {title}
            </Text>
          ) : null}
          {card}
        </View>
      ) : null}
      <View style={isLow ? undefined : styles.clock}>{clock}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 48 },
  whole: { width: '100%', maxWidth: 600, alignSelf: 'center', gap: 20 },
  half: { flexShrink: 1, width: 420, gap: 16 },
  clock: { flexGrow: 1, justifyContent: 'center', paddingVertical: 24 },
  title: { fontSize: 24, lineHeight: 32, fontWeight: '700', textAlign: 'center' },
});
