import { useEffect } from 'react';
import { runPart } from '@/platform/runPart';
import { loadSignedInWork } from '@/sync/loadSignedInWork';

/** Runs what belongs to a signed-in user; the root navigator mounts it once. */
export function useSignedInWork(): void {
  useEffect(() => runPart('Signed-in work', async () => (await loadSignedInWork()).runSignedInWork), []);
}
