import type { GestureResponderEvent } from 'react-native';

export function FeatureTipButton(_props: { onPress: (event: GestureResponderEvent) => void; size?: number }) {
  return null;
}
