import { CanceledError, isCancel } from 'axios';

const SESSION_EXPIRED = 'SESSION_EXPIRED';

export const createSessionExpiredError = () => new CanceledError(SESSION_EXPIRED);

/** Whether a request failed because nobody is signed in any more: the app is on its way to the sign-in. */
export function isSessionExpiredError(error: unknown): boolean {
  return isCancel(error) && (error as Error).message === SESSION_EXPIRED;
}
