import { guessExtension, mimeTypeOf } from '@/domain/photo/imageType';

/** Offers a picture to other apps, and ends when the user is back. Answers false where nothing can be shared. */
export async function shareImage(url: string): Promise<boolean> {
  const extension = guessExtension(url);
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`The picture was not sent: ${answer.status}`);
  const file = new File([await answer.blob()], `image.${extension}`, { type: mimeTypeOf(extension) });
  if (!navigator.canShare?.({ files: [file] })) return false;
  await navigator.share({ files: [file] }).catch((error: Error) => {
    // The user has changed their mind.
    if (error.name !== 'AbortError') throw error;
  });
  return true;
}
