import type { ServiceSettings } from './settings';
import { isLoopbackHost } from './settings';

/** Pages that may talk to the service: its own, those of this computer, and the configured ones. */
export function allowsOrigin(settings: ServiceSettings, origin: string, host: string | null): boolean {
  if (!URL.canParse(origin)) return false;
  const url = new URL(origin);
  if (settings.allowedOrigins.includes(url.origin) || url.origin === settings.publicUrl) return true;
  return isLoopbackHost(url.hostname) || url.host === host;
}
