import { router, type Stack } from 'expo-router';
import type { ComponentProps } from 'react';
import { BackButton, Header, headerOptions } from '@/components/ui/header';
import { PAGE_BG_LIGHT, type ThemeColors } from '@/components/ui/theme';
import type { Translate } from '@/i18n';
import { headerOf, type RouteHeader } from './routeHeader';

type StackOptions = Exclude<
  NonNullable<ComponentProps<typeof Stack.Screen>['options']>,
  (...args: never[]) => unknown
>;

interface Theme {
  colors: ThemeColors;
  dark: boolean;
}

/** The options of one route of the root stack: the header that its file asks for, and how its screen opens. */
export function rootStackOptions(route: string, { t, ...theme }: Theme & { t: Translate }): StackOptions {
  const { look = 'shared', title, Title, Left, button, Right } = headerOf(route);
  return {
    // Once one screen has let the phone be turned, only this holds the others.
    orientation: 'portrait_up',
    ...LOOKS[look](theme),
    // Without a title the header would show the route's name until the screen sets its own.
    title: title ? t(title) : '',
    ...(Title && { headerTitle: (props) => <Title {...props} /> }),
    ...(Left && { headerLeft: () => <Left /> }),
    ...(button && {
      headerRight: () => (
        <Header.Button
          {...button}
          accessibilityLabel={t(button.label)}
          onPress={() => router.push(button.to)}
        />
      ),
    }),
    ...(Right && { headerRight: () => <Right /> }),
    ...OPENING[route],
  };
}

export function sharedHeader(colors: ThemeColors): StackOptions {
  return { ...headerOptions(colors), headerLeft: () => <BackButton onPress={goBack} /> };
}

const LOOKS: Record<NonNullable<RouteHeader['look']>, (theme: Theme) => StackOptions> = {
  shared: ({ colors }) => sharedHeader(colors),
  health: ({ colors, dark }) =>
    sharedHeader({ ...colors, background: dark ? colors.background : PAGE_BG_LIGHT }),
  form: ({ colors }) => headerOptions({ ...colors, background: 'transparent' }),
  own: () => ({}),
  none: () => ({ headerShown: false }),
};

/** What has to be known before a screen opens. */
const OPENING: Record<string, StackOptions> = {
  'focus-settings': { presentation: 'modal' },
  'subscription-form': { presentation: 'modal' },
  'voice-settings': { presentation: 'modal' },
  'fridge-form': { presentation: 'modal' },
  'habit-form': { presentation: 'modal' },
  'routine-anchor-form': { presentation: 'modal' },
  'companion-setup': {
    presentation: 'fullScreenModal',
    animation: 'slide_from_bottom',
    gestureEnabled: false,
  },
};

/** Opened by its address, a screen has nothing beneath it; the start then finds the right place. */
function goBack() {
  if (router.canGoBack()) router.back();
  else router.replace('/');
}
