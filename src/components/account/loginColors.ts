import { useColorScheme } from 'react-native';
import type { FieldColors } from './FloatingInput';

/** The sign-in's own palette; nobody has chosen a theme yet, so it follows the device. */
export const LOGIN_COLORS = {
  light: {
    background: '#F8FAFC',
    text: '#1F2937',
    textSecondary: '#6B7280',
    textTertiary: '#9CA3AF',
    card: '#FFFFFF',
    inputBorder: '#E5E7EB',
    inputBackground: '#F9FAFB',
    primary: '#F97316',
    primaryText: '#FFFFFF',
    error: '#EF4444',
  },
  dark: {
    background: '#111827',
    text: '#F9FAFB',
    textSecondary: '#9CA3AF',
    textTertiary: '#D1D5DB',
    card: '#1F2937',
    inputBorder: '#4B5563',
    inputBackground: '#1F2937',
    primary: '#F97316',
    primaryText: '#FFFFFF',
    error: '#F87171',
  },
} as const;

export type LoginColors = Record<keyof typeof LOGIN_COLORS.light, string>;
export type DeviceScheme = keyof typeof LOGIN_COLORS;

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
