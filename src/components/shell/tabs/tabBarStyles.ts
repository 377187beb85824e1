import { StyleSheet } from 'react-native';
import { BADGE_RED, getChatBackground, type ThemeColors } from '@/components/ui/theme';

const HEIGHT = 60;

export function tabBarStyles(colors: ThemeColors, dark: boolean, bottomInset: number) {
  const normal = {
    backgroundColor: colors.background,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.border,
    height: HEIGHT + bottomInset,
    paddingBottom: bottomInset,
    elevation: 0,
  };
  return {
    normal,
    chat: { ...normal, backgroundColor: getChatBackground(dark, colors.background), borderTopWidth: 0 },
    hidden: { display: 'none' } as const,
    badge: {
      backgroundColor: BADGE_RED,
      color: '#FFFFFF',
      fontSize: 11,
      fontWeight: 'bold',
      height: 18,
      minWidth: 18,
      lineHeight: 17,
      borderRadius: 9,
    } as const,
  };
}
