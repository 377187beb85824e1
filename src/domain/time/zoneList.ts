import type { Translate } from '@/i18n';
import { TIMEZONE_OPTIONS, type TimezoneId } from './timezones';
import { zoneDescription, zoneName, zonePlaces } from './zoneTexts';

/** A line of the list: a region's title, or a zone in the card below it. */
export type ZoneLine =
  | { kind: 'region'; key: string; title: string }
  | { kind: 'zone'; key: TimezoneId; isFirst: boolean; isLast: boolean };

/** Where somebody looks for "+5:30". A phone takes long to tell the offsets of all zones. */
const OF_OFFSETS = /gmt|[+\d]/;

/** The zones whose texts have what was searched for, under the titles of their regions. */
export function zoneLines(search: string, t: Translate): ZoneLine[] {
  // Keyboards put a blank behind the word that they suggest.
  const wanted = search.trim().toLowerCase();
  const describe = OF_OFFSETS.test(wanted) ? zoneDescription : zonePlaces;
  const titleOf = (region: (typeof TIMEZONE_OPTIONS)[number]['region']) => t(`timezone.regions.${region}`);
  const found = TIMEZONE_OPTIONS.filter(({ id, region }) =>
    [zoneName(id, t), titleOf(region), describe(id, t)].some((text) => text.toLowerCase().includes(wanted)),
  );
  return found.flatMap(({ id, region }, place) => {
    const isFirst = found[place - 1]?.region !== region;
    const isLast = found[place + 1]?.region !== region;
    const line: ZoneLine = { kind: 'zone', key: id, isFirst, isLast };
    return isFirst ? [{ kind: 'region', key: region, title: titleOf(region) }, line] : [line];
  });
}
