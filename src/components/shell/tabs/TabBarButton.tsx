import type { Tabs } from 'expo-router/js-tabs';
import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FOCUS_INSIDE, useThemeContext } from '@/components/ui/theme';
import { emitTabPressIn, type VisibleTab } from './tabPressSignal';

type Options = Exclude<
  NonNullable<ComponentProps<typeof Tabs.Screen>['options']>,
  (...args: never[]) => unknown
>;
type ButtonProps = Parameters<NonNullable<Options['tabBarButton']>>[0];

const TWENTY_PERCENT = '33';

/**
 * A tab's button; its press-in lights the icon before the navigator switches. It is no link, because a browser
 * would load the whole page anew.
 */
export function TabBarButton({
  tab,
  ref: _ref,
  href: _href,
  onPressIn,
  style,
  ...props
}: ButtonProps & { tab: VisibleTab }) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      {...(props as ComponentProps<typeof Pressable>)}
      android_ripple={{ color: colors.tabIconSelected + TWENTY_PERCENT, borderless: true }}
      // The navigator's inset at the sides would cut the longest labels.
      style={[style as StyleProp<ViewStyle>, styles.edgeToEdge]}
      onPressIn={(event) => {
        emitTabPressIn(tab);
        onPressIn?.(event);
      }}
    />
  );
}

const styles = StyleSheet.create({ edgeToEdge: { paddingHorizontal: 0, ...FOCUS_INSIDE } });
