import { countryOf } from '../../../core/countryOf';

/** Who is called in an emergency, and where. Only what is certain stands here: a wrong number is worse than none. */
const COUNTRIES = {
  '🆘 112': 'AT BE BG CH CZ DE DK EE ES FI FR GR HR HU IE IS IT LI LT LU LV MT NL NO PL PT RO SE SI SK TR IN',
  '🆘 911': 'US CA MX PR',
  '🆘 999': 'GB HK',
  '🆘 000': 'AU',
  '🆘 111': 'NZ',
  '🚑 119 · 🚓 110': 'JP TW',
  '🚑 119 · 🚓 112': 'KR',
  '🚑 120 · 🚓 110': 'CN',
  '🚑 115 · 🚓 113': 'VN',
  '🚑 192 · 🚓 190': 'BR',
};

/** Who listens to somebody that doesn't want to live, at any hour; under the same rule. */
const CRISIS_LINES = {
  '💬 988': 'US CA',
  '💬 116 123': 'GB IE',
  '💬 0800 1110111': 'DE',
  '💬 3114': 'FR',
  '💬 024': 'ES',
  '💬 109': 'KR',
  '💬 13 11 14': 'AU',
  '💬 1737': 'NZ',
  '💬 142': 'AT',
  '💬 143': 'CH',
  '💬 1925': 'TW',
  '💬 188': 'BR',
};

/** The number for a time zone, which a tap dials; empty where it isn't certain. */
export const emergencyNumber = (zone: string): string => numberIn(COUNTRIES, zone);
export const crisisLine = (zone: string): string => numberIn(CRISIS_LINES, zone);

function numberIn(countries: Record<string, string>, zone: string): string {
  const country = countryOf(zone) ?? 'none';
  const [numbers = ''] = Object.entries(countries).find(([, codes]) => codes.includes(country)) ?? [];
  return numbers.replace(
    /\S+ (\d[\d ]*\d)/gu,
    // It stays on one line.
    (shown, digits) => `[${shown.replaceAll(' ', '\u00A0')}](tel:${digits.replaceAll(' ', '')})`,
  );
}
