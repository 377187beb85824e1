import { Directory, File, Paths } from 'expo-file-system';

/** What is read aloud again and again, which the phone clears when it needs the room; and translations, which stay. */
export type SpokenFolder = 'spoken-text' | 'translator-audio';

const open = (folder: SpokenFolder) =>
  new Directory(folder === 'spoken-text' ? Paths.cache : Paths.document, folder);

/** The address of a kept sound, or null. */
export function findSpokenFile(folder: SpokenFolder, name: string): string | null {
  const file = new File(open(folder), name);
  return file.exists ? file.uri : null;
}

/** Keeps a sound of the service; only a whole one gets its name. */
export async function keepSpokenFile(folder: SpokenFolder, name: string, url: string): Promise<string> {
  const place = open(folder);
  place.create({ intermediates: true, idempotent: true });
  const file = await File.downloadFileAsync(url, new File(place, `${name}.part`), { idempotent: true });
  file.rename(name);
  return file.uri;
}

export function deleteSpokenFile(folder: SpokenFolder, name: string): void {
  const file = new File(open(folder), name);
  if (file.exists) file.delete();
}

export function deleteSpokenFiles(folder: SpokenFolder): void {
  const place = open(folder);
  if (place.exists) place.delete();
}
