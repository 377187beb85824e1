import type { MessageKey } from '@/i18n';

export const CODE_LENGTH = 6;

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

export const isValidEmail = (text: string): boolean => EMAIL.test(text);

export const normalizeEmail = (text: string): string => text.trim().toLowerCase();

/** The digits of whatever was typed or pasted, such as "123 456" or the wide ones of a Japanese keyboard. */
export const codeDigits = (text: string): string =>
  text.normalize('NFKC').replace(/\D/g, '').slice(0, CODE_LENGTH);

/** What can go wrong with any sign-in besides a refusal. */
const TROUBLES = {
  NO_ANSWER: 'auth.login.error.network',
  SERVER_ERROR: 'auth.login.error.server_error',
  /** The service has let the user in, but the device could not keep it. */
  NO_ROOM: 'auth.login.error.no_room',
} as const satisfies Record<string, MessageKey>;

export type SignInTrouble = keyof typeof TROUBLES;

const CODE_REFUSALS: Record<string, MessageKey> = {
  ...TROUBLES,
  OTP_EXPIRED: 'auth.email_code.error.expired',
  TOO_MANY_ATTEMPTS: 'auth.email_code.error.too_many_attempts',
  // Another code would be refused as well.
  TOO_MANY_REQUESTS: 'auth.login.error.unknown',
  INVALID_OTP: 'auth.email_code.error.invalid_code',
};

/** Why a code did not sign in; whatever else it is, the service was out of reach. */
export const codeFailure = (reason: string): MessageKey =>
  CODE_REFUSALS[reason] ?? 'auth.login.error.network';

/** The service words its refusals in Chinese, whatever the user's language. */
const PASSWORD_REFUSALS: [string, MessageKey][] = [
  ...Object.entries(TROUBLES),
  ['用户未注册', 'auth.login.error.user_not_found'],
  ['密码错误', 'auth.login.error.invalid_password'],
  ['网络', 'auth.login.error.network'],
  ['服务器', 'auth.login.error.server_error'],
];

export const passwordFailure = (reason: string): MessageKey =>
  PASSWORD_REFUSALS.find(([words]) => reason.includes(words))?.[1] ?? 'auth.login.error.unknown';

const TRANSLATED_PAGES = ['zh', 'ja', 'zh-TW', 'zh-HK'];

/** The website's page for a forgotten password, in the user's language where there is one. */
export const forgotPasswordPath = (language: string): string =>
  `/${TRANSLATED_PAGES.includes(language) ? language : 'en'}/forgot-password`;
