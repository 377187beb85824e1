import { useColorScheme } from 'react-native';
import type { FieldColors } from './FloatingInput';
import { LOGIN_COLORS } from './loginPalette';

export type LoginColors = Record<keyof typeof LOGIN_COLORS.light, string>;
type DeviceScheme = keyof typeof LOGIN_COLORS;

export function useDeviceScheme(): DeviceScheme {
  return useColorScheme() === 'dark' ? 'dark' : 'light';
}

export const useLoginColors = (): LoginColors => LOGIN_COLORS[useDeviceScheme()];

export const loginFieldColors = (colors: LoginColors): FieldColors => ({
  text: colors.text,
  resting: colors.textSecondary,
  focused: colors.primary,
  border: colors.inputBorder,
  background: colors.inputBackground,
});
