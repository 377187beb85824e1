import { imageSize } from 'image-size';
import { z } from 'zod';
import type { MessageImage } from '../../../src/domain/chat/chatMessage';
import type { Service } from '../../core/area';
import { refuse } from '../../core/endpoint';
import { storeImage } from '../storage';

/** The pictures of a form: one comes alone, several as a list. */
export const receivedPictures = (most: number) =>
  z.union([z.file().transform((file) => [file]), z.array(z.file()).min(1).max(most)]);

/** Keeps them, and answers their addresses in the same order. */
export const storePictures = (
  service: Service,
  serviceUrl: string,
  userId: string,
  pictures: File[],
): Promise<MessageImage[]> =>
  Promise.all(
    pictures.map(async (picture) => {
      const bytes = await picture.arrayBuffer();
      const { kind, ...size } = look(new Uint8Array(bytes));
      return { url: await storeImage(service, serviceUrl, userId, kind, bytes), ...size };
    }),
  );

/** What a picture is, whatever its sender calls it. */
function look(bytes: Uint8Array): { kind: string; width: number; height: number } {
  try {
    const { type, width, height, orientation = 1 } = imageSize(bytes);
    // From five on the camera lay on its side.
    const [across, down] = orientation >= 5 ? [height, width] : [width, height];
    return { kind: `image/${type === 'jpg' ? 'jpeg' : type}`, width: across, height: down };
  } catch {
    throw refuse(415, 'This picture can’t be read');
  }
}
