const MIME_TYPES = {
  jpg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
  gif: 'image/gif',
  heic: 'image/heic',
} as const;

type ImageExtension = keyof typeof MIME_TYPES;

/** What kind of picture an address most likely leads to. */
export function guessExtension(url: string): ImageExtension {
  const ending = /\.(jpe?g|png|webp|gif|heic)$/i.exec(url.split('?', 1)[0] ?? '')?.[1]?.toLowerCase();
  return !ending || ending === 'jpeg' ? 'jpg' : (ending as ImageExtension);
}

export const extensionOf = (mimeType: string) =>
  (Object.keys(MIME_TYPES) as ImageExtension[]).find((extension) => MIME_TYPES[extension] === mimeType);

export const mimeTypeOf = (extension: ImageExtension): string => MIME_TYPES[extension];
