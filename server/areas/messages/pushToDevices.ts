import type { Service } from '../../core/area';
import type { DevicePush } from '../../core/outbox';
import { directMessages } from './directMessages';
import { makersMessages } from './makersMessages';

type Push = Pick<DevicePush, 'title' | 'body' | 'data'>;

/**
 * Sends a notification to the user's devices on which reminders are switched on. Its number for the app's icon is
 * that of the unread messages.
 */
export function pushToDevices(service: Service, userId: string, push: Push): void {
  const { db, outbox } = service;
  const tokens = db
    .prepare<[string], string>(`
      SELECT token FROM push_devices
      WHERE user_id = ? AND disabled = 0 AND session_id IN (SELECT id FROM session)`)
    .pluck()
    .all(userId);
  if (tokens.length === 0) return;
  const badge = makersMessages(service).countUnread(userId) + directMessages(db).countUnread(userId);
  for (const token of tokens) outbox.push({ ...push, userId, token, badge });
}
