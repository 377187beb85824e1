/*
 * Takes in reports and wishes, and writes each as one row with the user's id and the time. A
 * report is kept whole as JSON, while a wish has columns of its own and may bring pictures, which
 * are handled before the row that lists them.
 */
import { z } from 'zod';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint } from '../../core/endpoint';
import { receivedPictures, storePictures } from '../storage/receivedPictures';

/**
 * A zod object drops the keys it doesn't name, so nothing else reaches the stored JSON. geoInfo
 * may be null but has to be sent, and its own keys are free.
 */
const report = z.object({
  messageId: z.string().max(200).optional(),
  messageContent: z.string().max(100_000).optional(),
  feature: z.enum(['ai_chat', 'focus', 'task', 'habit', 'fridge', 'subscription', 'quillbeam', 'other']),
  category: z.enum(['bug', 'suggestion', 'other']),
  description: z.string().max(100_000).optional(),
  deviceInfo: z.object({ platform: z.string().max(20), version: z.union([z.string().max(50), z.number()]) }),
  networkInfo: z.object({ isConnected: z.boolean(), connectionType: z.string().max(20) }),
  geoInfo: z.record(z.string(), z.unknown()).nullable(),
});

/** What users tell the makers about the app, and wish of it. */
export function wishEndpoints(service: Service): Endpoint[] {
  const addReport = service.db.prepare(
    'INSERT INTO feedback_reports (user_id, report, sent_at) VALUES (?, ?, ?)',
  );
  const addWish = service.db.prepare(
    'INSERT INTO wishes (user_id, title, content, images, sent_at) VALUES (?, ?, ?, ?, ?)',
  );
  return [
    endpoint({
      method: 'POST',
      path: '/api/message-feedback',
      body: report,
      // void drops the result of run, so the handler returns nothing.
      handle: ({ user, body }) => void addReport.run(user.id, JSON.stringify(body), clock.now()),
    }),
    endpoint({
      method: 'POST',
      path: '/api/wishes',
      body: z.object({
        title: z.string().trim().min(1).max(100),
        content: z.string().trim().min(1).max(5000),
        images: receivedPictures(4).optional(),
      }),
      // What this gives reaches handle as prepared. A wish without images passes an empty list.
      prepare: ({ user, body: { images = [] }, serviceUrl }) =>
        storePictures(service, serviceUrl, user.id, images),
      handle({ user, body: { title, content }, prepared }) {
        addWish.run(user.id, title, content, JSON.stringify(prepared), clock.now());
      },
    }),
  ];
}
