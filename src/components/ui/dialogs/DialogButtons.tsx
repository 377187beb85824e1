import { Children, isValidElement, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { dialogStyles } from './dialogTheme';

/** The buttons at the foot of a dialog: side by side, or one below the other where they need the room. */
export function DialogButtons({ children }: { children: ReactNode }) {
  const { width, fontScale } = useWindowDimensions();
  const buttons = Children.toArray(children);
  const room = Math.min(width - 40, 340) / 2 - BESIDE_TEXT;
  const crowded =
    buttons.length === 2 && buttons.some((button) => longestLine(button) * LETTER * fontScale > room);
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

/** Of half the card: its own inset, the gap between the buttons, the insets of one. */
const BESIDE_TEXT = 61;

/** How wide one is, on average. */
const LETTER = 9;

/** In letters; a text may take two lines, a word only one. */
function longestLine(button: ReactNode): number {
  const text = (isValidElement<{ text?: string }>(button) && button.props.text) || '';
  return Math.max(text.length / 2, ...text.split(/[\s-]/).map((word) => word.length));
}
