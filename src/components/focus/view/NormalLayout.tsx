import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { isLowWindow } from './isLowWindow';

interface Props {
  card: ReactNode;
  clock: ReactNode;
  /** Only where the window is low; else they stand below all this. */
  controls: ReactNode;
}

/** The task above the clock, or beside it where the window is low. */
export function NormalLayout({ card, clock, controls }: Props) {
  const window = useWindowDimensions();
  if (isLowWindow(window)) {
    return (
      <View style={styles.row}>
        <View style={styles.beside}>
          {card}
          {controls}
        </View>
        <View>{clock}</View>
      </View>
    );
  }
  return (
    <View style={styles.column}>
      <View style={styles.card}>{card}</View>
      {/* Nearer to the buttons below than to the card. */}
      <View style={styles.above} />
      {clock}
      <View style={styles.below} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center' },
  card: { width: '100%', maxWidth: 600 },
  above: { flexGrow: 3 },
  below: { flexGrow: 2 },
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 24 },
  beside: { flexShrink: 1, width: 400 },
});
