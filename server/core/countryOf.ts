/** The country that a time zone lies in: "GB" for Europe/London, and none for UTC. */
export function countryOf(zone: string): string | undefined {
  countries ??= new Map(everyCountry().flatMap((code) => zonesOf(code).map((zone) => [zone, code])));
  // Phones may still use an old name, such as Asia/Calcutta.
  return countries.get(new Intl.DateTimeFormat('en', { timeZone: zone }).resolvedOptions().timeZone);
}

/** Read from what the platform knows, at the first question: that takes a tenth of a second. */
let countries: Map<string, string> | undefined;

const LETTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

function everyCountry(): string[] {
  const names = new Intl.DisplayNames('en', { type: 'region', fallback: 'none' });
  const codes = LETTERS.flatMap((first) => LETTERS.map((second) => first + second));
  // "DD" and "UK" are other codes of countries that have theirs.
  return codes.filter((code) => names.of(code) && new Intl.Locale(`und-${code}`).region === code);
}

/** Older platforms have a field for it, newer ones a method. */
type Place = Intl.Locale & { timeZones?: string[]; getTimeZones?: () => string[] };

function zonesOf(country: string): string[] {
  const place: Place = new Intl.Locale(`und-${country}`);
  return place.getTimeZones?.() ?? place.timeZones ?? [];
}
