import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ClearOfBars } from './insets';
import { KeyboardRoom } from './KeyboardRoom';

/**
 * Room that ends above the keyboard, or above the phone's bar while that is closed: for a dialog, and for a field that
 * stands at the foot of a screen.
 */
export function AboveKeyboard({ children }: PropsWithChildren) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.room, { paddingBottom: bottom }]}>
      <KeyboardRoom style={styles.room}>
        <ClearOfBars bottom>{children}</ClearOfBars>
      </KeyboardRoom>
    </View>
  );
}

const styles = StyleSheet.create({ room: { flex: 1 } });
