import { useIsFocused } from 'expo-router';
import { useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { useLowerToasts } from './ToastLayer';

/** Something below the header that has to stay in reach, such as a field: toasts leave it free. */
export function ToastFree(props: Omit<ViewProps, 'onLayout'>) {
  const [height, setHeight] = useState(0);
  useLowerToasts(useIsFocused() ? height : 0);
  return <View {...props} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} />;
}
