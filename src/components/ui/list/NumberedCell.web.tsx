import { View, type ViewProps, type ViewStyle } from 'react-native';

/** A list's own container of a row, with the place of its record for whoever finds it in the document. */
export function NumberedCell({ index, ...props }: ViewProps & { index: number }) {
  return <View {...props} {...{ dataSet: { index } }} style={[props.style, APART]} />;
}

/** Nothing of a row reaches out of it, so that the browser lays out and paints only the rows that change. */
const APART = { contain: 'content' } as ViewStyle;
