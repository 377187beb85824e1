import type { AxiosError } from 'axios';

/** What the app says once the service hears and reads no more for its user today. */
export const USED_UP = {
  title: 'chat.voice_quota_daily_used_title',
  text: 'chat.voice_quota_daily_used_max',
} as const;

export const isUsedUp = (error: unknown): boolean => (error as AxiosError).response?.status === 429;
