import { endOf } from '../../../src/domain/focus/sessionTime';
import type { PushNotificationData } from '../../../src/domain/messages/notificationRoute';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import { HOUR_MS } from '../../core/wallClock';
import { appTexts } from '../chat/answers/appTexts';
import { pushToDevices } from '../messages/pushToDevices';
import { languageReader } from '../tasks/breakdown/breakDown';
import { sessionStore, taskOf } from './sessionStore';

/**
 * Tells the phones, which may lie in a pocket, whose countdown has run out since the last look. The first one takes in
 * the last hour, for what ended while the service was down.
 */
export function endTeller(service: Service): () => void {
  const sessions = sessionStore(service.db);
  const languageFor = languageReader(service);
  const claim = service.db.prepare('INSERT OR IGNORE INTO ritual_runs VALUES (?, ?, ?)');
  let lastLook = clock.now() - HOUR_MS;
  return () => {
    const now = clock.now();
    for (const session of sessions.running()) {
      const end = endOf(session, now);
      if (end < lastLook || end >= now) continue;
      if (claim.run(session.userId, `focus ${session.id} ${end}`, end).changes === 0) continue;
      const t = appTexts(languageFor(session.userId, ''));
      const isBreak = session.mode !== 'focus';
      const data: PushNotificationData = { type: 'focus_completed', taskId: taskOf(session)?.id };
      pushToDevices(service, session.userId, {
        title: t(isBreak ? 'focus.break_end_title' : 'focus.focus_complete_title'),
        body: t(isBreak ? 'focus.break_end_message' : 'focus.focus_complete_subtitle'),
        data: { ...data },
      });
    }
    lastLook = now;
  };
}
