import { View } from 'react-native';

export interface HeaderSaveButtonProps {
  loading: boolean;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
}

export function HeaderSaveButton(_props: HeaderSaveButtonProps) {
  return <View />;
}
