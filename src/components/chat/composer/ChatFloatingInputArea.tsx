import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { withAlpha } from '@/components/ui/theme';

interface ChatFloatingInputAreaProps extends PropsWithChildren {
  /** Of the chat behind it, as "#" and six digits. */
  backgroundColor: string;
  onLayout?: ViewProps['onLayout'];
}

/** Lies over the foot of a chat's messages, which fade out behind it; touches between its parts reach them. */
export function ChatFloatingInputArea({ backgroundColor, onLayout, children }: ChatFloatingInputAreaProps) {
  return (
    <View onLayout={onLayout} style={styles.area}>
      <LinearGradient colors={[withAlpha(backgroundColor, 0), backgroundColor]} style={styles.fade} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 32, pointerEvents: 'none' },
});
