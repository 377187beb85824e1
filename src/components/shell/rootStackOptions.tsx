import type { Stack } from 'expo-router';
import { router } from 'expo-router';
import type { ComponentProps } from 'react';
import { AddButton, BackButton, DropdownMenu, headerOptions } from '@/components/ui/header';
import { PAGE_BG_LIGHT, type ThemeColors } from '@/components/ui/theme';
import type { MessageKey, Translate } from '@/i18n';

export type StackOptions = Exclude<
  NonNullable<ComponentProps<typeof Stack.Screen>['options']>,
  (...args: never[]) => unknown
>;

interface Look {
  colors: ThemeColors;
  dark: boolean;
  t: Translate;
}

type RouteOptions = (look: Look) => StackOptions;

/** Screens that bring their own header, or none. */
const OWN_HEADER = new Set([
  '(app)',
  '(auth)',
  '(onboarding)',
  'index',
  '+not-found',
  'loading',
  'ai-notebook-snapshot',
  'ai-notebook-snapshot-archive',
  'ai-profile',
  'cabinet-category-form',
  'cabinet-item-form',
  'companion-personality',
  'companion-setup',
  'companion-stickers',
  'daily-report',
  'data-insights',
  'feedback',
  'focus-history',
  'focus-settings',
  'fridge-form',
  'goal/[id]',
  'goal-form',
  'habit/[id]',
  'habit/archived',
  'habit-form',
  'journal',
  'medication-form',
  'notebook',
  'pages/index',
  'pages/[id]',
  'profile-apps',
  'project/[id]',
  'project-form',
  'project-memory/[id]',
  'ritual-form',
  'ritual-preset',
  'rituals',
  'routine-anchor-form',
  'subscription-detail',
  'subscription-form',
  'subscription-stats',
  'task-form',
  'voice-settings',
  'weekly-report',
  'wish',
]);

/** The options of one route of the root stack: the shared header unless it has its own, then what is special to it. */
export function rootStackOptions(route: string, look: Look): StackOptions {
  const base = OWN_HEADER.has(route) ? {} : sharedHeader(look.colors);
  return { ...base, ...ROUTES[route]?.(look) };
}

export function sharedHeader(colors: ThemeColors): StackOptions {
  return { ...headerOptions(colors), headerLeft: () => <BackButton onPress={goBack} /> };
}

/** Opened by its address, a screen has nothing beneath it; the start then finds the right place. */
function goBack() {
  if (router.canGoBack()) router.back();
  else router.replace('/');
}

const hidden: RouteOptions = () => ({ headerShown: false });

const titled =
  (title: MessageKey): RouteOptions =>
  ({ t }) => ({ title: t(title) });

const health =
  (title?: MessageKey): RouteOptions =>
  ({ t, colors, dark }) => ({
    ...(title ? { title: t(title) } : {}),
    ...headerOptions({ ...colors, background: dark ? colors.background : PAGE_BG_LIGHT }),
  });

const modal =
  (title: MessageKey): RouteOptions =>
  ({ t }) => ({ title: t(title), presentation: 'modal' });

const modalForm: RouteOptions = ({ colors }) => ({
  ...headerOptions({ ...colors, background: 'transparent' }),
  presentation: 'modal',
  headerShown: true,
});

const withAddButton =
  (title: MessageKey, onAdd: () => void): RouteOptions =>
  ({ t }) => ({ title: t(title), headerRight: () => <AddButton onPress={onAdd} /> });

function HealthMenu({ t }: { t: Translate }) {
  return (
    <DropdownMenu
      accessibilityLabel={t('health.menu.more')}
      items={[
        {
          id: 'customize',
          title: t('health.menu.customize'),
          icon: 'sliders',
          onPress: () => router.push('/health-cards'),
        },
        {
          id: 'connect',
          title: t('health.menu.connect'),
          icon: 'heartbeat',
          onPress: () => router.push('/activity'),
        },
      ]}
    />
  );
}

const ROUTES: Record<string, RouteOptions> = {
  '(app)': hidden,
  '(auth)': hidden,
  '(onboarding)': hidden,
  index: hidden,
  loading: hidden,
  about: hidden,
  changelog: hidden,
  'deep-focus': hidden,
  // For people who build the app, whatever language they speak.
  'design-sheet': () => ({ title: 'Design sheet' }),
  'task-breakdown': hidden,
  'whats-next': hidden,
  'year-review': hidden,
  'account-info': titled('profile.account_info.title'),
  activity: health('health.titles.activity'),
  'activity-history': health(),
  'body-battery': health('health.titles.body_battery'),
  cycle: health('health.titles.cycle'),
  'health-cards': health('health.titles.cards'),
  health: (look) => ({ ...health('navigation.health')(look), headerRight: () => <HealthMenu t={look.t} /> }),
  medications: titled('health.titles.medications'),
  'ai-memory': titled('ai_memory.title'),
  'ai-memory-history': titled('ai_memory.tab_chat_history'),
  'ai-memory-memories': titled('ai_memory.tab_memory'),
  'ai-memory-profile': titled('ai_memory.tab_profile'),
  'change-email': titled('profile.account_info.change_email'),
  'change-password': titled('change_password.description_title'),
  'chat-bubble-settings': titled('chat_bubble.title'),
  companion: titled('companion.title'),
  'day-start': titled('day_start.title'),
  'email-notifications': titled('email_notifications.title'),
  goals: titled('navigation.goals'),
  'in-app-notifications': titled('email_notifications.section_in_app'),
  'language-settings': titled('profile.menu_language'),
  'launch-page-settings': titled('launchPage.title'),
  messages: titled('messages.title'),
  notifications: titled('email_notifications.hub_title'),
  'recurring-task/[id]': titled('navigation.recurring_task_detail'),
  routine: titled('navigation.routine'),
  settings: titled('profile.menu_settings'),
  'smart-reminders': titled('smart_reminders.title'),
  'supervision-settings': titled('supervision.title'),
  'task/[id]': titled('navigation.task_detail'),
  'timezone-settings': titled('profile.menu_timezone'),
  translator: titled('translator.title'),
  weather: titled('chat.weather.title'),
  cabinet: withAddButton('navigation.cabinet', () => router.push('/cabinet-item-form')),
  fridge: withAddButton('navigation.fridge', () => router.push('/fridge-form')),
  habits: withAddButton('navigation.habits', () => router.push('/habit-form')),
  'subscription-tracker': withAddButton('navigation.subscription_tracker', () =>
    router.push({ pathname: '/subscription-form', params: { returnTo: '/subscription-tracker' } }),
  ),
  'focus-settings': modal('focus.settings.title'),
  'subscription-form': modal('subscription.form.add_title'),
  'voice-settings': modal('voice_settings.title'),
  'fridge-form': modalForm,
  'habit-form': modalForm,
  'routine-anchor-form': modalForm,
  'companion-setup': () => ({
    headerShown: false,
    presentation: 'fullScreenModal',
    animation: 'slide_from_bottom',
    gestureEnabled: false,
  }),
};
