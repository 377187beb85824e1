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

/** The number for a time zone, which a tap dials; empty where it isn't certain. */
export function emergencyNumber(zone: string): string {
  const country = countryOf(zone) ?? 'none';
  const [numbers = ''] = Object.entries(COUNTRIES).find(([, countries]) => countries.includes(country)) ?? [];
  return numbers.replace(/\S+ (\d+)/gu, '[$&](tel:$1)');
}
