import type { ScrollViewProps } from 'react-native';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { KeyboardAwareScrollView } from './keyboardViews';
import { useScrollEnd } from './useScrollEnd';

/**
 * What scrolls on a screen or in a form. Its end comes to stand above the phone's bar, and the field in use above the
 * keyboard. Where nobody writes, a `ScrollView` with `useScrollEnd` is drawn sooner.
 */
export function ScreenScroll({ style, contentContainerStyle, ...rest }: ScrollViewProps) {
  const { colors } = useThemeContext();
  return (
    <KeyboardAwareScrollView
      bottomOffset={SPACE.xl}
      keyboardShouldPersistTaps="handled"
      style={[{ backgroundColor: colors.background }, style]}
      contentContainerStyle={[contentContainerStyle, { paddingBottom: useScrollEnd() }]}
      {...rest}
    />
  );
}
