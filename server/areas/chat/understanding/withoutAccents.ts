const PLAIN: Record<string, string> = {
  ...{ á: 'a', à: 'a', â: 'a', é: 'e', è: 'e', ê: 'e', í: 'i', ì: 'i', î: 'i' },
  ...{ ó: 'o', ò: 'o', ô: 'o', ú: 'u', ù: 'u', û: 'u', ñ: 'n', ç: 'c' },
};

/** As many write French, Spanish and Italian in a chat. Each sign keeps its place. */
export const withoutAccents = (text: string): string =>
  text.replace(/[áàâéèêíìîóòôúùûñç]/gi, (letter) => PLAIN[letter.toLowerCase()] ?? letter);

/** The named parts of a phrase as they were written, also by those who leave the accents out; null when it isn't that. */
export function partsOfPhrase(phrase: RegExp, text: string): Record<string, string | undefined> | null {
  const exact = new RegExp(phrase, 'ius').exec(text);
  if (exact) return exact.groups ?? {};
  const loose = new RegExp(withoutAccents(phrase.source), 'iusd').exec(withoutAccents(text));
  if (!loose) return null;
  const places = Object.entries(loose.indices?.groups ?? {});
  return Object.fromEntries(places.map(([name, place]) => [name, place && text.slice(...place)]));
}
