import type { SpokenFolder } from './spokenFiles';

/** A page has no files; the browser keeps the sounds by their addresses. */
const addresses = new Map<string, string>();
const placeOf = (folder: SpokenFolder, name: string) => `${folder}/${name}`;

/** The address of a kept sound, or null. */
export const findSpokenFile = (folder: SpokenFolder, name: string): string | null =>
  addresses.get(placeOf(folder, name)) ?? null;

export async function keepSpokenFile(folder: SpokenFolder, name: string, url: string): Promise<string> {
  addresses.set(placeOf(folder, name), url);
  return url;
}

export const deleteSpokenFile = (folder: SpokenFolder, name: string): void =>
  void addresses.delete(placeOf(folder, name));

export function deleteSpokenFiles(folder: SpokenFolder): void {
  for (const place of addresses.keys()) {
    if (place.startsWith(placeOf(folder, ''))) addresses.delete(place);
  }
}
