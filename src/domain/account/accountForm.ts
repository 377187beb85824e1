import type { MessageKey } from '@/i18n';
import { isValidEmail } from './signInRules';

export const LONGEST_NICKNAME = 20;

/** What keeps a name and an address from being saved. */
export function accountFormFailure({
  nickname,
  email,
}: {
  nickname: string;
  email: string;
}): MessageKey | null {
  if (!nickname.trim()) return 'profile.account_edit.nickname_required';
  if (!email.trim()) return 'profile.account_edit.email_required';
  return isValidEmail(email) ? null : 'profile.account_edit.email_invalid';
}
