import { Children, isValidElement, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { dialogStyles } from './dialogTheme';

/** The buttons at the foot of a dialog: side by side, or one below the other where they need the room. */
export function DialogButtons({ children }: { children: ReactNode }) {
  const { fontScale } = useWindowDimensions();
  const buttons = Children.toArray(children);
  const crowded = buttons.length === 2 && buttons.some((button) => longestWord(button) * fontScale > 12);
  // Among buttons below each other, the one that the dialog is about comes first.
  const rows = crowded ? [...buttons].reverse() : buttons.length > 2 ? buttons : [buttons];
  return rows.map((row, index) => (
    <View
      // biome-ignore lint/suspicious/noArrayIndexKey: a row is known by its place alone
      key={index}
      style={[dialogStyles.buttonRow, index > 0 && { marginTop: 10 }]}
    >
      {row}
    </View>
  ));
}

/** In letters; half a dialog has room for about a dozen. */
function longestWord(button: ReactNode): number {
  const text = isValidElement<{ text?: string }>(button) ? button.props.text : undefined;
  return Math.max(0, ...(text?.split(/[\s-]/) ?? []).map((word) => word.length));
}
