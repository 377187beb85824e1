import { type Href, router } from 'expo-router';
import { safeIncomingPath } from '@/domain/shell/incomingLinks';

/** What opens one of the app's own screens, such as “/medications”; undefined for an address elsewhere. */
export const openerOf = (address: string): (() => void) | undefined =>
  /^\/(?!\/)/.test(address) ? () => router.push(safeIncomingPath(address) as Href) : undefined;
