import { Directory, File, Paths } from 'expo-file-system';
import { isAvailableAsync, shareAsync } from 'expo-sharing';
import { guessExtension, mimeTypeOf } from '@/domain/photo/imageType';
import { clock } from './clock';

export interface Sharing {
  /** Said over the apps to choose from. */
  title?: string;
  /** What the file is called, without its ending. */
  name?: string;
}

/** Offers a picture to other apps, and ends when the user is back. Answers false where nothing can be shared. */
export async function shareImage(
  url: string,
  { title, name = 'chat-image' }: Sharing = {},
): Promise<boolean> {
  if (!(await isAvailableAsync())) return false;
  const extension = guessExtension(url);
  const uri = /^https?:\/\//i.test(url) ? await download(url, name, extension) : url;
  await shareAsync(uri, { mimeType: mimeTypeOf(extension), ...(title && { dialogTitle: title }) });
  return true;
}

/** Other apps can only take a file. The phone clears the folder when it needs the room. */
async function download(url: string, name: string, extension: string): Promise<string> {
  const folder = new Directory(Paths.cache, `${name}-shares`);
  folder.create({ intermediates: true, idempotent: true });
  const copy = new File(folder, `${name}-${clock.now()}.${extension}`);
  return (await File.downloadFileAsync(url, copy)).uri;
}
