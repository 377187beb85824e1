import { Directory, File, Paths } from 'expo-file-system';
import { isAvailableAsync, shareAsync } from 'expo-sharing';
import { guessExtension, mimeTypeOf } from '@/domain/photo/imageType';
import { clock } from './clock';

/** Offers a picture to other apps, and ends when the user is back. Answers false where nothing can be shared. */
export async function shareImage(url: string): Promise<boolean> {
  if (!(await isAvailableAsync())) return false;
  const extension = guessExtension(url);
  const uri = /^https?:\/\//i.test(url) ? await download(url, extension) : url;
  await shareAsync(uri, { mimeType: mimeTypeOf(extension) });
  return true;
}

/** Other apps can only take a file. The phone clears the folder when it needs the room. */
async function download(url: string, extension: string): Promise<string> {
  const folder = new Directory(Paths.cache, 'chat-image-shares');
  folder.create({ intermediates: true, idempotent: true });
  const copy = new File(folder, `chat-image-${clock.now()}.${extension}`);
  return (await File.downloadFileAsync(url, copy)).uri;
}
