import { HEADER_HEIGHT, oneLineSize, type ThemeColors, useThemeContext } from '@/components/ui/theme';

/** What the headers of all stack screens have in common; a screen adds its title and buttons. */
export function headerOptions(colors: Pick<ThemeColors, 'background' | 'text'>) {
  return {
    headerStyle: { backgroundColor: colors.background, height: HEADER_HEIGHT },
    headerShadowVisible: false,
    headerTintColor: colors.text,
    headerTitleAlign: 'center',
    headerTitleStyle: { fontSize: oneLineSize(18, 16), fontWeight: '600', color: colors.text },
    // A long title stops short of the back arrow.
    headerTitleContainerStyle: { paddingHorizontal: 10 },
    headerLeftContainerStyle: { paddingLeft: 8 },
    headerRightContainerStyle: { paddingRight: 8 },
  } as const;
}

export function useHeaderOptions() {
  return headerOptions(useThemeContext().colors);
}
