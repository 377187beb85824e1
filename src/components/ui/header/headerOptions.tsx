import { HEADER_HEIGHT, type ThemeColors, useThemeContext } from '@/components/ui/theme';
import { HeaderTitle, type HeaderTitleProps } from './HeaderTitle';

/** What the headers of all stack screens have in common; a screen adds its title and buttons. */
export function headerOptions(colors: Pick<ThemeColors, 'background' | 'text'>) {
  return {
    headerStyle: { backgroundColor: colors.background, height: HEADER_HEIGHT },
    headerShadowVisible: false,
    headerTintColor: colors.text,
    headerTitleAlign: 'center',
    headerTitle: (props: HeaderTitleProps) => <HeaderTitle {...props} />,
    headerLeftContainerStyle: { paddingLeft: 8 },
    headerRightContainerStyle: { paddingRight: 8 },
  } as const;
}

export function useHeaderOptions() {
  return headerOptions(useThemeContext().colors);
}
