import { endOf, hasRunOut } from '../../../src/domain/focus/sessionTime';
import type { PushNotificationData } from '../../../src/domain/messages/notificationRoute';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import type { Db } from '../../core/database';
import { HOUR_MS } from '../../core/wallClock';
import { appTexts } from '../chat/answers/appTexts';
import { pushToDevices } from '../messages/pushToDevices';
import { languageReader } from '../tasks/breakdown/breakDown';
import { type StoredSession, sessionStore, taskOf } from './sessionStore';

/** A phone in somebody's hand rings by itself, and says so within this time. */
const OWN_ALARM_MS = 5000;
/** The end of a session may be told after a look that it should have been in. */
const LATE_MS = 60_000;

/**
 * Tells the phones, which may lie in a pocket, whose countdown has run out since the last look, whichever device was the
 * first to end it. The first look takes in the last hour, for what ended while the service was down.
 */
export function endTeller(service: Service): () => void {
  const sessions = sessionStore(service.db);
  const languageFor = languageReader(service);
  const claimEnd = endClaims(service.db);
  let lastLook = clock.now() - HOUR_MS;
  return () => {
    const now = clock.now();
    const since = lastLook - LATE_MS;
    for (const session of sessions.ending(since)) {
      const end = session.finishedAt ? Date.parse(session.finishedAt) : endOf(session, now);
      const isUp = session.status === 'RUNNING' || hasRunOut(session);
      if (!isUp || end < since || end > now - OWN_ALARM_MS) continue;
      const t = appTexts(languageFor(session.userId, ''));
      const isBreak = session.mode !== 'focus';
      const data: PushNotificationData = { type: 'focus_completed', taskId: taskOf(session)?.id };
      const push = {
        title: t(isBreak ? 'focus.break_end_title' : 'focus.focus_complete_title'),
        body: t(isBreak ? 'focus.break_end_message' : 'focus.focus_complete_subtitle'),
        data: { ...data },
      };
      pushToDevices(service, session.userId, push, ({ sessionId }) => claimEnd(session, sessionId, end));
    }
    lastLook = now;
  };
}

/** Answers whether a device has yet to hear of an end, once. One that tells of it by itself claims it, too. */
export function endClaims(db: Db) {
  // A session that was paused after all ends a second time, later.
  const claim = db.prepare(`
    INSERT INTO ritual_runs VALUES (?, ?, ?)
    ON CONFLICT DO UPDATE SET at = excluded.at WHERE excluded.at > at + ${LATE_MS}`);
  return ({ userId, id, finishedAt }: StoredSession, deviceId: string, end = Date.parse(finishedAt ?? '')) =>
    claim.run(userId, `focus ${id} ${deviceId}`, end).changes > 0;
}
