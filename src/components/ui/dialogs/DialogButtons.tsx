import { Children, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { dialogStyles } from './dialogTheme';

/** With larger letters, words no longer fit into half a dialog. */
const LARGE_LETTERS = 1.4;

/** The buttons at the foot of a dialog: side by side, or one below the other where they need the room. */
export function DialogButtons({ children }: { children: ReactNode }) {
  const { fontScale } = useWindowDimensions();
  const buttons = Children.toArray(children);
  const rows = buttons.length > 2 || fontScale >= LARGE_LETTERS ? buttons : [buttons];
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
