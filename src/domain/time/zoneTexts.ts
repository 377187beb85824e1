import { dynamicKey, type Translate } from '@/i18n';
import { getYearsOffsets, listedZone } from './timezones';

/** What a time zone is called, and where it holds; one without texts goes by its id alone. */
export function zoneTexts(id: string, t: Translate): { name: string; description: string } {
  const zone = listedZone(id);
  const description = t(dynamicKey('timezone.descriptions', zone), { defaultValue: '' });
  return {
    name: t(dynamicKey('timezone.timezones', zone), { defaultValue: id }),
    // The tables begin with an offset that once was true.
    description: description.replace(/^\S+/, () => getYearsOffsets(zone)),
  };
}
