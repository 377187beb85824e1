import type { ChatLanguage } from './languageOf';
import { readTime } from './readTime';
import { PLACES, TIMES } from './weatherWords';

/** The place of a question for the weather, and the moment that it is about; null for what isn't said. */
export function placeIn(words: string, language: ChatLanguage, now: number, zone: string) {
  const time = readTime(words, language, now, zone);
  const rest = (time?.rest ?? words)
    .replace(TIMES, ' ')
    .replace(/[?!.\s]+/g, ' ')
    .trim();
  const found = PLACES.map((place) => place.exec(rest)?.groups?.place?.trim()).find(Boolean) ?? null;
  // As it is written on maps.
  const place = found?.replace(/(?<!\p{L}|['’])\p{Ll}/gu, (letter) => letter.toUpperCase());
  return { place: place ?? null, at: time?.at ?? null };
}
