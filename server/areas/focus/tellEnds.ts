import { endOf } from '../../../src/domain/focus/sessionTime';
import type { PushNotificationData } from '../../../src/domain/messages/notificationRoute';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import { appTexts } from '../chat/answers/appTexts';
import { pushToDevices } from '../messages/pushToDevices';
import { languageReader } from '../tasks/breakdown/breakDown';
import { sessionStore, taskOf } from './sessionStore';

/** Tells the phones, which may lie in a pocket, whose countdown has run out since the last look. */
export function endTeller(service: Service): () => void {
  const sessions = sessionStore(service.db);
  const languageFor = languageReader(service);
  let lastLook = clock.now();
  return () => {
    const now = clock.now();
    for (const session of sessions.running()) {
      const end = endOf(session, now);
      if (end < lastLook || end >= now) continue;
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
