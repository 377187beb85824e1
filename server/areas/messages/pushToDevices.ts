import type { Service } from '../../core/area';
import type { Db } from '../../core/database';
import type { DevicePush } from '../../core/outbox';
import { directMessages } from './directMessages';
import { makersMessages } from './makersMessages';

type Push = Pick<DevicePush, 'title' | 'body' | 'data'>;

/** The user's devices on which reminders are switched on. */
export const pushTokens = (db: Db, userId: string): string[] =>
  db
    .prepare<[string], string>(`
      SELECT token FROM push_devices
      WHERE user_id = ? AND disabled = 0 AND session_id IN (SELECT id FROM session)`)
    .pluck()
    .all(userId);

/**
 * Sends a notification to those devices. Its number for the app's icon is
 * that of the unread messages.
 */
export function pushToDevices(service: Service, userId: string, push: Push): void {
  const { db, outbox } = service;
  const tokens = pushTokens(db, userId);
  if (tokens.length === 0) return;
  const badge = makersMessages(service).countUnread(userId) + directMessages(db).countUnread(userId);
  for (const token of tokens) outbox.push({ ...push, userId, token, badge });
}
