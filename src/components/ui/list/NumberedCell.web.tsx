import { View, type ViewProps } from 'react-native';

/** A list's own container of a row, with the place of its record for whoever finds it in the document. */
export function NumberedCell({ index, ...props }: ViewProps & { index: number }) {
  return <View {...props} {...{ dataSet: { index } }} />;
}
