import { safeIncomingPath } from '@/domain/shell/incomingLinks';
import { openingAddress } from '@/services/openingAddress';

/** The router asks this for every link that reaches the app from outside, and once at each start. */
export function redirectSystemPath({ path, initial }: { path: string; initial: boolean }): string {
  return initial ? openingAddress(path) : safeIncomingPath(path);
}
