import type { StartPart } from '@/platform/runPart';

/**
 * What runs as long as somebody is signed in. Each part is started with the user, and what it returns ends it when
 * they leave. A new part is one line here.
 */
export const signedInParts: Record<string, () => Promise<StartPart>> = {
  'Request queue': async () => {
    const { requestQueue } = await import('./requestQueue');
    return () => requestQueue.initialize();
  },
  'Queued changes of tasks': async () => (await import('./tasks/queuedOverHeld')).restoreQueuedChanges,
  'News of other devices': async () => (await import('./followOtherDevices')).followOtherDevices,
  'Notifications on the phone': async () =>
    (await import('@/services/messages/clearNotificationsAtEnd')).clearNotificationsAtEnd,
  'Focus timer': async () => (await import('./focus/focusTimer')).runFocusTimer,
  Habits: async () => (await import('./habits/followHabits')).followHabits,
  'What the assistant says by itself': async () =>
    (await import('./chat/unaskedMessages')).followUnaskedMessages,
  'News of chats': async () => (await import('./chat/chatUpdates')).followChatUpdates,
  'Unsent messages in other tabs': async () => (await import('./chat/unsentInTabs')).shareUnsentMessages,
  Settings: async () => (await import('./profile/followSettings')).followSettings,
  'What is next': async () => (await import('./home/nextCard')).keepNextCardReady,
  Rituals: async () => (await import('./home/followRituals')).followRituals,
  Fridge: async () => (await import('./household/followFridge')).followFridge,
  'Calendar of the phone': async () => (await import('./calendar/followPhoneCalendar')).followPhoneCalendar,
  'Google Calendar': async () => (await import('./calendar/followGoogleCalendar')).followGoogleCalendar,
  'Start-up sync': async () => (await import('./startupSync')).catchUp,
  'Onboarding state': async () =>
    (await import('@/store/account/onboarding')).useOnboardingStore.getState().syncFromServer,
  Attribution: async () => (await import('@/services/attribution')).reportSignupAttribution,
};
