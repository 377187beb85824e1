import { dynamicKey, type Translate } from '@/i18n';
import { getYearsOffsets, listedZone } from './timezones';

/** What a time zone is called; one without texts goes by its id. */
export const zoneName = (id: string, t: Translate): string =>
  t(dynamicKey('timezone.timezones', listedZone(id)), { defaultValue: id });

/** The main cities of a zone. In the tables an offset that once was true stands before them. */
export const zonePlaces = (id: string, t: Translate): string =>
  t(dynamicKey('timezone.descriptions', listedZone(id)), { defaultValue: '' }).replace(/^\S+ /, '');

/** How far a zone is from Greenwich, and its main cities; empty for one without texts. */
export function zoneDescription(id: string, t: Translate): string {
  const places = zonePlaces(id, t);
  return places && `${getYearsOffsets(listedZone(id))} ${places}`;
}
