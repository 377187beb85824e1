import type { Service } from '../../core/area';
import type { Db } from '../../core/database';
import type { DevicePush } from '../../core/outbox';
import { directMessages } from './directMessages';
import { makersMessages } from './makersMessages';

type Push = Pick<DevicePush, 'title' | 'body' | 'data'>;

interface PushDevice {
  token: string;
  /** With which somebody is signed in there. */
  sessionId: string;
}

/** The user's devices on which reminders are switched on. */
const pushDevices = (db: Db, userId: string): PushDevice[] =>
  db
    .prepare<[string], PushDevice>(`
      SELECT token, session_id AS sessionId FROM push_devices
      WHERE user_id = ? AND disabled = 0 AND session_id IN (SELECT id FROM session)`)
    .all(userId);

export const pushTokens = (db: Db, userId: string): string[] =>
  pushDevices(db, userId).map(({ token }) => token);

/**
 * Sends a notification to those devices, or to some of them. Its number for the app's icon is
 * that of the unread messages.
 */
export function pushToDevices(
  service: Service,
  userId: string,
  push: Push,
  isMeant: (device: PushDevice) => boolean = () => true,
): void {
  const { db, outbox } = service;
  const devices = pushDevices(db, userId).filter(isMeant);
  if (devices.length === 0) return;
  const badge = makersMessages(service).countUnread(userId) + directMessages(db).countUnread(userId);
  for (const { token } of devices) outbox.push({ ...push, userId, token, badge });
}
