import { View } from 'react-native';
import type { DropdownMenuProps } from './types';

export function DropdownMenu(_props: DropdownMenuProps) {
  return <View />;
}
