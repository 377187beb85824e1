import { StyleSheet } from 'react-native';
import { withAlpha } from '@/components/ui/theme';
import { type LoginColors, useDeviceScheme } from './loginColors';
import { LOGIN_COLORS } from './loginPalette';

export function getLoginStyles(colors: LoginColors) {
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    globe: { position: 'absolute', right: 24, zIndex: 1 },
    brand: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
    title: { fontSize: 28, fontWeight: '700', color: colors.text },
    codeTitle: { fontSize: 26, fontWeight: '700', textAlign: 'center', color: colors.text },
    subtitle: {
      marginTop: 8,
      fontSize: 15,
      lineHeight: 22,
      textAlign: 'center',
      color: colors.textSecondary,
    },
    address: { fontWeight: '600', color: colors.text },
    button: {
      minHeight: 52,
      paddingHorizontal: 16,
      paddingVertical: 8,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 12,
      backgroundColor: colors.primary,
      boxShadow: `0 4px 12px ${withAlpha(colors.primary, 0x4d)}`,
    },
    disabled: { opacity: 0.6 },
    buttonText: { fontSize: 16, fontWeight: '600', textAlign: 'center', color: colors.primaryText },
    failure: {
      marginBottom: 16,
      fontSize: 14,
      fontWeight: '500',
      textAlign: 'center',
      color: colors.error,
    },
    link: { fontSize: 14, color: colors.textSecondary },
    activeLink: { fontWeight: '600', color: colors.primary },
    dot: { color: colors.textTertiary },
  });
}

const STYLES = { light: getLoginStyles(LOGIN_COLORS.light), dark: getLoginStyles(LOGIN_COLORS.dark) };

export const useLoginStyles = () => STYLES[useDeviceScheme()];
