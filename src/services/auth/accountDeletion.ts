import type { AxiosError } from 'axios';
import { keyValueStore } from '@/platform/storage';

const ASKED = 'deletion_asked';

let isUnderWay = false;

/**
 * Notes that the service is asked to delete the account. Its answer may get lost: the next read of the session then
 * tells whether the account is gone, and with it goes all that this device keeps, also this note.
 */
export function noteDeletion(request: Promise<unknown>): void {
  keyValueStore.set(ASKED, 'true');
  isUnderWay = true;
  const end = (error?: unknown) => {
    isUnderWay = false;
    // The code was wrong: what was not sent waits for its user as ever.
    if ((error as AxiosError | undefined)?.response?.status === 400) forgetDeletion();
  };
  request.then(() => end(), end);
}

/** Somebody signed in, or their session was read: their account is still there. */
export const forgetDeletion = (): void => keyValueStore.delete(ASKED);

export const isDeletionAsked = (): boolean => keyValueStore.getString(ASKED) !== undefined;

/** Only a session that is read from then on can tell that the account is still there. */
export const isDeletionInDoubt = (): boolean => isDeletionAsked() && !isUnderWay;
