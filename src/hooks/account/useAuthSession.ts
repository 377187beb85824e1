import { useEffect } from 'react';
import { followSession } from '@/services/auth/followSession';

/** Keeps the signed-in user up to date; the root navigator mounts it once. */
export function useAuthSession(): void {
  useEffect(followSession, []);
}
