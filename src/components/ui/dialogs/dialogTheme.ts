import { StyleSheet } from 'react-native';
import { FOCUS_INSIDE, PAPER, RADIUS, TERRACOTTA } from '@/components/ui/theme';
import { WHATS_NEXT_BUTTON } from '@/components/ui/whatsNext';

export interface DialogTheme {
  /** Behind the card. */
  overlay: string;
  card: string;
  field: string;
  fieldBorder: string;
  /** Selected and emphasised marks. */
  accent: string;
  /** Between rows. */
  divider: string;
  placeholder: string;
  primaryBg: string;
  primaryText: string;
  secondaryBorder: string;
  secondaryText: string;
  destructiveBg: string;
  destructiveText: string;
  success: string;
  error: string;
}

/** The colours that every dialog of the app is made of. */
export function getDialogTheme(isDark: boolean): DialogTheme {
  const button = WHATS_NEXT_BUTTON[isDark ? 'dark' : 'light'];
  return {
    ...(isDark ? dark : light),
    overlay: 'rgba(24, 18, 12, 0.4)',
    accent: button.solidBg,
    primaryBg: button.solidBg,
    primaryText: button.solidText,
    secondaryBorder: button.outline,
    secondaryText: button.text,
    destructiveBg: TERRACOTTA,
    destructiveText: '#FFFFFF',
    success: '#6E9A6A',
    error: TERRACOTTA,
  };
}

const light = {
  card: PAPER,
  field: 'rgba(255,255,255,0.75)',
  fieldBorder: 'rgba(46,39,34,0.12)',
  divider: 'rgba(61,46,31,0.1)',
  placeholder: '#998873',
};

const dark = {
  card: '#24201B',
  field: 'rgba(255,255,255,0.06)',
  fieldBorder: 'rgba(255,255,255,0.1)',
  divider: 'rgba(255,255,255,0.08)',
  placeholder: '#8A8073',
};

/** The shapes of a dialog; the colours come from `getDialogTheme`. */
export const dialogStyles = StyleSheet.create({
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
  },
  card: {
    width: '100%',
    maxWidth: 340,
    flexShrink: 1,
    borderRadius: RADIUS.dialog,
    paddingHorizontal: 24,
    paddingTop: 28,
    paddingBottom: 20,
    boxShadow: '0 12px 24px rgba(61, 46, 31, 0.16)',
  },
  title: {
    maxWidth: '100%',
    fontSize: 20,
    fontWeight: '700',
    textAlign: 'center',
    marginTop: 14,
    marginBottom: 8,
  },
  message: { maxWidth: '100%', fontSize: 15, lineHeight: 23, textAlign: 'center' },
  field: {
    borderRadius: 16,
    borderWidth: 1,
    paddingHorizontal: 14,
    paddingVertical: 12,
    fontSize: 16,
    ...FOCUS_INSIDE,
  },
  buttonRow: { flexDirection: 'row', gap: 10, marginTop: 20 },
  button: {
    flex: 1,
    flexDirection: 'row',
    gap: 8,
    minHeight: 50,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
  },
  secondaryButton: { borderWidth: 1.5 },
  buttonText: { fontSize: 16, fontWeight: '600', textAlign: 'center', flexShrink: 1 },
});
