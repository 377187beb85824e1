import { useIsFocused } from 'expo-router';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { offStage } from '@/components/ui/keyboard';

/** Keeps people out of a tab that isn't in front: it stays mounted behind it, where a browser's keys would find it. */
export function InFront({ children }: { children: ReactElement }) {
  return (
    <View {...offStage(!useIsFocused())} style={styles.tab}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
