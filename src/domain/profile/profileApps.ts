import type { DoodleName } from '@/domain/vocabulary';
import type { MessageKey } from '@/i18n';

/** A part of the app that the user can pin to their profile. */
export interface ProfileApp {
  id: string;
  titleKey: MessageKey;
  icon: DoodleName;
  route: `/${string}`;
}

/** In the order in which apps stand that the user has not arranged. */
export const PROFILE_APPS = [
  { id: 'health', titleKey: 'profile.menu_health', icon: 'heart', route: '/health' },
  { id: 'habits', titleKey: 'profile.menu_habits', icon: 'calendar', route: '/habits' },
  { id: 'fridge', titleKey: 'profile.menu_fridge', icon: 'fridge', route: '/fridge' },
  { id: 'routine', titleKey: 'routine.title', icon: 'sun', route: '/routine' },
  {
    id: 'subscriptions',
    titleKey: 'profile.menu_subscriptions',
    icon: 'card',
    route: '/subscription-tracker',
  },
  { id: 'cabinet', titleKey: 'profile.menu_cabinet', icon: 'box', route: '/cabinet' },
  { id: 'quillbeam', titleKey: 'quillbeam.title', icon: 'code', route: '/quillbeam' },
] as const satisfies readonly ProfileApp[];

export const getProfileApp = (id: string): (typeof PROFILE_APPS)[number] | undefined =>
  PROFILE_APPS.find((app) => app.id === id);
