import { extensionOf, guessExtension, mimeTypeOf } from '@/domain/photo/imageType';
import type { Sharing } from './shareImage';

/** Offers a picture to other apps, and ends when the user is back. Answers false where nothing can be shared. */
export async function shareImage(
  url: string,
  { title, name = 'chat-image' }: Sharing = {},
): Promise<boolean> {
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`The picture was not sent: ${answer.status}`);
  const picture = await answer.blob();
  // A picture that the page has made itself has an address without an ending.
  const extension = extensionOf(picture.type) ?? guessExtension(url);
  const file = new File([picture], `${name}.${extension}`, { type: mimeTypeOf(extension) });
  if (!navigator.canShare?.({ files: [file] })) return false;
  await navigator.share({ title, files: [file] }).catch((error: Error) => {
    // The user has changed their mind.
    if (error.name !== 'AbortError') throw error;
  });
  return true;
}
