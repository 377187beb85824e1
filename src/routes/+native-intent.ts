import { safeIncomingPath } from '@/domain/shell/incomingLinks';

/** The router asks this for every link that reaches the app from outside. */
export function redirectSystemPath({ path }: { path: string; initial: boolean }): string {
  return safeIncomingPath(path);
}
