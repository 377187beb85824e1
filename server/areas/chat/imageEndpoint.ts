import { imageSize } from 'image-size';
import { z } from 'zod';
import type { MessageImage } from '../../../src/domain/chat/chatMessage';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, refuse } from '../../core/endpoint';
import { storeImage } from '../storage';
import { conversationStore } from './conversationStore';

/** Keeps the pictures of a message that is being written. */
export function imageEndpoint(service: Service): Endpoint {
  const conversations = conversationStore(service.db);
  return endpoint({
    method: 'POST',
    path: '/api/ai/chat/upload-images',
    body: z.object({
      conversationId: z.string().optional(),
      images: z.union([z.file().transform((file) => [file]), z.array(z.file()).min(1).max(20)]),
    }),
    prepare({ user, body: { conversationId, images }, serviceUrl }) {
      // One that is only on the device so far has no name here.
      if (conversationId && !conversationId.startsWith('temp-')) conversations.get(user.id, conversationId);
      return Promise.all(
        images.map(async (image): Promise<MessageImage> => {
          const bytes = await image.arrayBuffer();
          const { kind, ...size } = look(new Uint8Array(bytes));
          return { url: await storeImage(service, serviceUrl, user.id, kind, bytes), ...size };
        }),
      );
    },
    handle: ({ prepared: images }) => ({ images }),
  });
}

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
