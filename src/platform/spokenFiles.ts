import { Directory, File, Paths } from 'expo-file-system';

/** The phone clears it when it needs the room. */
const folder = () => new Directory(Paths.cache, 'spoken-text');

/** The address of a kept sound, or null. */
export function findSpokenFile(name: string): string | null {
  const file = new File(folder(), name);
  return file.exists ? file.uri : null;
}

/** Keeps a sound of the service; only a whole one gets its name. */
export async function keepSpokenFile(name: string, url: string): Promise<string> {
  folder().create({ intermediates: true, idempotent: true });
  const file = await File.downloadFileAsync(url, new File(folder(), `${name}.part`), { idempotent: true });
  file.rename(name);
  return file.uri;
}

export function deleteSpokenFiles(): void {
  if (folder().exists) folder().delete();
}
