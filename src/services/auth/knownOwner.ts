import { keyValueStore } from '@/platform/storage';

const OWNER = 'device_owner';

const read = () => keyValueStore.getString(OWNER);
let noted: { owner: string | undefined } | null = null;

/** To be called before the first record of a user is read. */
export function noteOwner(): void {
  noted ??= { owner: read() };
}

/** Whose device it is, by their mark. */
export const ownerOfDevice = read;

export function setOwner(owner: string): void {
  keyValueStore.set(OWNER, owner);
  noted = { owner };
}

/**
 * In another tab of the browser somebody has taken the device over since this one began to read: what it holds may
 * belong to the user before, if there was one.
 */
export const isTakenElsewhere = (): boolean => noted?.owner !== undefined && noted.owner !== read();
