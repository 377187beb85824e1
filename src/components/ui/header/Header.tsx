import { View } from 'react-native';
import type { HeaderButtonProps } from './types';

type ShortcutProps = Pick<HeaderButtonProps, 'onPress' | 'color' | 'testID'>;

function HeaderButton(_props: HeaderButtonProps) {
  return <View />;
}

export function BackButton(_props: ShortcutProps) {
  return <View />;
}

export function AddButton(_props: ShortcutProps) {
  return <View />;
}

function EditButton(_props: ShortcutProps) {
  return <View />;
}

function ViewToggleButton(_props: ShortcutProps & { isCalendarView: boolean }) {
  return <View />;
}

function Placeholder() {
  return <View />;
}

export const Header = {
  Button: HeaderButton,
  BackButton,
  AddButton,
  EditButton,
  ViewToggleButton,
  Placeholder,
};
