import { View, type ViewProps, type ViewStyle } from 'react-native';

/** A list's own container of a row, with the place of its record for whoever finds it in the document. */
export function NumberedCell({ index, ...props }: ViewProps & { index: number }) {
  return <View {...props} {...{ dataSet: { index } }} style={[props.style, APART]} />;
}

/** The browser lays out and paints only the rows that change. Little of a row, such as a shadow, may reach out of it. */
const APART = { contain: 'content', overflowClipMargin: 16 } as ViewStyle;
