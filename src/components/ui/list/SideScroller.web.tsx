import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { SideScrollerProps } from './SideScroller';

/** A browser scrolls by itself, which costs a fraction of the phone's scroll view; the arrow keys do it, too. */
export function SideScroller({ style, contentStyle, children }: SideScrollerProps) {
  return (
    <View tabIndex={0} style={[styles.scroller, style, contentStyle]}>
      {children}
    </View>
  );
}

const scrolling: object = { overflowX: 'auto', overflowY: 'hidden', scrollbarWidth: 'none' };

const styles = StyleSheet.create({ scroller: { flexDirection: 'row', ...scrolling } satisfies ViewStyle });
