import type { Translate } from '@/i18n';
import { TIMEZONE_OPTIONS, type TimezoneId } from './timezones';
import { zoneTexts } from './zoneTexts';

export interface ListedZone {
  id: TimezoneId;
  name: string;
  description: string;
  region: string;
}

/** All zones in the words of a language. */
export const zonesIn = (t: Translate): ListedZone[] =>
  TIMEZONE_OPTIONS.map(({ id, region }) => ({
    id,
    ...zoneTexts(id, t),
    region: t(`timezone.regions.${region}`),
  }));

/** A line of the list: a region's title, or a zone in the card below it. */
export type ZoneLine =
  | { kind: 'region'; key: string; title: string }
  | { kind: 'zone'; key: TimezoneId; zone: ListedZone; isFirst: boolean; isLast: boolean };

/** The zones whose texts have what was searched for, under the titles of their regions. */
export function zoneLines(zones: readonly ListedZone[], search: string): ZoneLine[] {
  const wanted = search.toLowerCase();
  const found = zones.filter((zone) =>
    [zone.name, zone.description, zone.region].some((text) => text.toLowerCase().includes(wanted)),
  );
  return found.flatMap((zone, place) => {
    const isFirst = found[place - 1]?.region !== zone.region;
    const isLast = found[place + 1]?.region !== zone.region;
    const line: ZoneLine = { kind: 'zone', key: zone.id, zone, isFirst, isLast };
    return isFirst ? [{ kind: 'region', key: zone.region, title: zone.region }, line] : [line];
  });
}
