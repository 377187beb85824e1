import { imageSize } from 'image-size';
import { z } from 'zod';
import type { MessageImage } from '../../../src/domain/chat/chatMessage';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, refuse } from '../../core/endpoint';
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

/** Keeps the pictures of a message that is being written; `check` refuses a conversation that isn't the user's. */
export const pictureEndpoint = (
  service: Service,
  path: string,
  most: number,
  check: (userId: string, conversationId?: string) => void,
): Endpoint =>
  endpoint({
    method: 'POST',
    path,
    body: z.object({ conversationId: z.string().optional(), images: receivedPictures(most) }),
    async prepare({ user, body: { conversationId, images }, serviceUrl }) {
      check(user.id, conversationId);
      return storePictures(service, serviceUrl, user.id, images);
    },
    handle: ({ prepared: images }) => ({ images }),
  });

/** A picture as a message names it. */
export const sentPicture = z.object({
  url: z.string().max(2000),
  thumbnailUrl: z.string().max(2000).optional(),
  width: z.number().positive().optional().catch(undefined),
  height: z.number().positive().optional().catch(undefined),
});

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
