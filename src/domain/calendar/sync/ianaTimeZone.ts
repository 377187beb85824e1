import { zoneClock } from '@/domain/time/zoneClock';

const zones = new Map<string, string | null>();

/** The name of a zone such as Europe/Berlin that this device knows; offsets and the like are none. */
export function toIanaTimeZone(name: string | null | undefined): string | null {
  if (!name) return null;
  const known = zones.get(name);
  if (known !== undefined) return known;
  const zone = /^[a-z][\w+-]*(\/[\w+-]+)+$/i.test(name) && isKnown(name) ? name : null;
  zones.set(name, zone);
  return zone;
}

function isKnown(name: string): boolean {
  try {
    return !!zoneClock(0, name);
  } catch {
    return false;
  }
}
