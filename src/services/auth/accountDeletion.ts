import { keyValueStore } from '@/platform/storage';

const ASKED = 'deletion_asked';

/**
 * Notes that the service is asked to delete the account. Its answer may get lost: the next read of the session then
 * tells whether the account is gone, and with it goes all that this device keeps, also this note.
 */
export const noteDeletion = (): void => keyValueStore.set(ASKED, 'true');

/** Somebody's session was read: their account is still there. */
export const forgetDeletion = (): void => keyValueStore.delete(ASKED);

export const isDeletionAsked = (): boolean => keyValueStore.getString(ASKED) !== undefined;
