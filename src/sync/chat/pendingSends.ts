import { onSignOutWipe } from '@/services/auth/signOutWipe';

/** User's messages that wait for their turn or are in it. */
const pending = new Set<string>();

export function registerPendingSend(tempId: string): void {
  pending.add(tempId);
}

export function releasePendingSend(tempId: string): void {
  pending.delete(tempId);
}

export const isPendingSend = (id: string | undefined): boolean => !!id && pending.has(id);

onSignOutWipe(() => pending.clear());
