import { z } from 'zod';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint } from '../../core/endpoint';
import { receivedPictures, storePictures } from '../storage/receivedPictures';
import { conversationStore } from './conversationStore';

/** Keeps the pictures of a message that is being written. */
export function imageEndpoint(service: Service): Endpoint {
  const conversations = conversationStore(service.db);
  return endpoint({
    method: 'POST',
    path: '/api/ai/chat/upload-images',
    body: z.object({ conversationId: z.string().optional(), images: receivedPictures(20) }),
    async prepare({ user, body: { conversationId, images }, serviceUrl }) {
      // One that is only on the device so far has no name here.
      if (conversationId && !conversationId.startsWith('temp-')) conversations.get(user.id, conversationId);
      return storePictures(service, serviceUrl, user.id, images);
    },
    handle: ({ prepared: images }) => ({ images }),
  });
}
