const PLAIN: Record<string, string> = {
  ...{ á: 'a', à: 'a', â: 'a', é: 'e', è: 'e', ê: 'e', í: 'i', ì: 'i', î: 'i' },
  ...{ ó: 'o', ò: 'o', ô: 'o', ú: 'u', ù: 'u', û: 'u', ñ: 'n', ç: 'c' },
};

/** As many write French, Spanish and Italian in a chat. Each sign keeps its place. */
export const withoutAccents = (text: string): string =>
  text.replace(/[áàâéèêíìîóòôúùûñç]/gi, (letter) => PLAIN[letter.toLowerCase()] ?? letter);

/** Phrases are many and each is tried on all that is said, so they are made ready once. */
const ready = new WeakMap<RegExp, { exact: RegExp; loose: RegExp; isPlain: boolean }>();

function readyFor(phrase: RegExp) {
  const known = ready.get(phrase);
  if (known) return known;
  const plain = withoutAccents(phrase.source);
  const made = {
    exact: new RegExp(phrase, 'ius'),
    loose: new RegExp(plain, 'iusd'),
    isPlain: plain === phrase.source,
  };
  ready.set(phrase, made);
  return made;
}

/** The named parts of a phrase, spelt as it has to be; null when the text isn't that. */
export function partsAsSpelt(phrase: RegExp, text: string): Record<string, string | undefined> | null {
  const found = readyFor(phrase).exact.exec(text);
  return found && (found.groups ?? {});
}

/** The named parts of a phrase as they were written, also by those who leave the accents out; null when it isn't that. */
export function partsOfPhrase(phrase: RegExp, text: string): Record<string, string | undefined> | null {
  const exact = partsAsSpelt(phrase, text);
  if (exact) return exact;
  const { loose, isPlain } = readyFor(phrase);
  const plain = withoutAccents(text);
  const found = isPlain && plain === text ? null : loose.exec(plain);
  if (!found) return null;
  const places = Object.entries(found.indices?.groups ?? {});
  return Object.fromEntries(places.map(([name, place]) => [name, place && text.slice(...place)]));
}
