import type { TextProps } from 'react-native';

/** Tells how many lines a text takes, each time it is laid out. */
export const onLineCount = (tell: (lines: number) => void): TextProps => ({
  onTextLayout: ({ nativeEvent }) => tell(nativeEvent.lines.length),
});
