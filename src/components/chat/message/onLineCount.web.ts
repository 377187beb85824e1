import type { TextProps } from 'react-native';
import { styles } from './styles';

/** Browsers don't tell the lines of a text, only its height. */
export const onLineCount = (tell: (lines: number) => void): TextProps => ({
  onLayout: ({ nativeEvent }) => tell(Math.round(nativeEvent.layout.height / styles.text.lineHeight)),
});
