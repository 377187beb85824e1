export type UserId = string | number;

/** The signed-in user. An absent field was not carried by the record it came from; null is a carried, empty value. */
export interface AppUser extends ProfilePreferences {
  /** As the service sends it; compared as it comes. */
  id: UserId;
  email: string;
  nickname: string;
  avatarUrl?: string | null;
  companionAvatarUrl?: string | null;
  companionName?: string | null;
  companionPersonality?: string | null;
  /** IANA name. */
  timezone?: string | null;
  /** A language code, or "system" for the device's language. */
  preferredLanguage?: string | null;
  /** Minute after midnight at which the user's day begins. */
  dayStartMinute?: number | null;
  /** "home", "chat", "tasks" or "focus"; anything else opens home. */
  launchTab?: string | null;
  ttsVoice?: string | null;
  emailVerified?: boolean | null;
  onboardingCompleted: boolean;
  /** 5 once completed. */
  onboardingStep: number;
  pushToken?: string | null;
  pushTokens?: PushDevice[] | null;
  createdAt?: string;
  updatedAt?: string;
}

/** Fields that only the profile record carries; a record taken from the session lacks them. */
export interface ProfilePreferences {
  dailyReportEnabled?: boolean;
  mealRecipeEnabled?: boolean;
  dailyReportInstruction?: string | null;
  mealRecipeInstruction?: string | null;
  dailyReportPushEnabled?: boolean;
  subscriptionReportPushEnabled?: boolean;
  renewalReminderPushEnabled?: boolean;
  dailyReportEmailEnabled?: boolean;
  habitInactivityEmailEnabled?: boolean;
  subscriptionReportEmailEnabled?: boolean;
  renewalReminderEmailEnabled?: boolean;
  productUpdateEmailEnabled?: boolean;
  blogDigestEmailEnabled?: boolean;
}

export const PREFERENCES = [
  'dailyReportEnabled',
  'mealRecipeEnabled',
  'dailyReportInstruction',
  'mealRecipeInstruction',
  'dailyReportPushEnabled',
  'subscriptionReportPushEnabled',
  'renewalReminderPushEnabled',
  'dailyReportEmailEnabled',
  'habitInactivityEmailEnabled',
  'subscriptionReportEmailEnabled',
  'renewalReminderEmailEnabled',
  'productUpdateEmailEnabled',
  'blogDigestEmailEnabled',
] as const satisfies (keyof ProfilePreferences)[];

export interface PushDevice {
  token: string;
  deviceId?: string;
  platform: string;
  disabled: boolean;
}

/** The `user` record of a session or of a sign-in's answer. */
export type SessionUser = Partial<
  Omit<AppUser, 'id' | 'createdAt' | 'updatedAt' | 'onboardingCompleted' | 'onboardingStep'>
> & {
  id: UserId;
  name?: string | null;
  image?: string | null;
  onboardingCompleted?: boolean | null;
  onboardingStep?: number | null;
  createdAt?: string | Date;
  updatedAt?: string | Date;
};

export const COMPANION_FIELDS = ['companionAvatarUrl', 'companionName', 'companionPersonality'] as const;

/** The settings that follow the user from device to device. */
export type SyncedSettings = Pick<
  AppUser,
  'preferredLanguage' | 'timezone' | 'dayStartMinute' | 'launchTab' | 'ttsVoice'
>;

/**
 * Builds the app's record of a session's user. Sessions lack the profile's own preferences and may lack the companion, so
 * those fields are kept from the record that the app holds, if that is the same person's.
 */
export function appUserFromSession(session: SessionUser, held: AppUser | null): AppUser {
  const email = session.email ?? '';
  const own = held?.id === session.id ? held : null;
  // An empty one is an answer: the user has gone back to the default.
  const companion = (field: (typeof COMPANION_FIELDS)[number]) =>
    session[field] === undefined ? own?.[field] : session[field];
  return {
    ...own,
    id: session.id,
    email,
    nickname: session.nickname || session.name || email.split('@')[0] || '',
    avatarUrl: session.avatarUrl || session.image,
    companionAvatarUrl: companion('companionAvatarUrl'),
    companionName: companion('companionName'),
    companionPersonality: companion('companionPersonality'),
    timezone: session.timezone,
    preferredLanguage: session.preferredLanguage,
    dayStartMinute: session.dayStartMinute,
    launchTab: session.launchTab,
    ttsVoice: session.ttsVoice,
    emailVerified: session.emailVerified,
    onboardingCompleted: session.onboardingCompleted ?? false,
    onboardingStep: session.onboardingStep ?? 0,
    pushToken: session.pushToken,
    pushTokens: session.pushTokens,
    createdAt: isoText(session.createdAt),
    updatedAt: isoText(session.updatedAt),
  };
}

const isoText = (time: string | Date | undefined) => (time instanceof Date ? time.toISOString() : time);

export function syncedSettingsOf(user: SyncedSettings): SyncedSettings {
  const { preferredLanguage, timezone, dayStartMinute, launchTab, ttsVoice } = user;
  return { preferredLanguage, timezone, dayStartMinute, launchTab, ttsVoice };
}

const SERVICE_FIELDS = [
  'preferredLanguage',
  'timezone',
  'dayStartMinute',
  'launchTab',
  'onboardingCompleted',
  'onboardingStep',
] as const;

/** Whether a session's record lacks the service's own fields, which a fresh read brings. */
export function shouldForceSessionRefresh(session: SessionUser | null | undefined): boolean {
  return !!session && SERVICE_FIELDS.some((field) => session[field] === undefined);
}
