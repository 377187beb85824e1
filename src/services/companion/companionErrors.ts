import { isAxiosError } from 'axios';
import type { MessageKey } from '@/i18n';

/** What to say when the service takes no photo for a new look. */
export const customizeErrorMessage = (error: unknown): MessageKey =>
  textFor(error, { FILE_TOO_LARGE: 'companion.error_too_large' });

/** What to say when it draws no stickers. */
export const generateErrorMessage = (error: unknown): MessageKey =>
  textFor(error, { NO_AVATAR: 'companion.stickers.error_no_avatar' });

const textFor = (error: unknown, own: Record<string, MessageKey>): MessageKey =>
  ({ ...COMMON, ...own })[codeOf(error)] ?? 'companion.error_generic';

const COMMON: Record<string, MessageKey> = {
  QUOTA_EXHAUSTED: 'companion.error_quota',
  ALREADY_GENERATING: 'companion.error_generating',
};

const codeOf = (error: unknown): string =>
  (isAxiosError<{ error?: { code?: string } }>(error) && error.response?.data?.error?.code) || 'UNKNOWN';
