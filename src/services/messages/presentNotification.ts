import type { PushNotificationData } from '@/domain/messages/notificationRoute';
import type { Presentation } from '@/platform/pushNotificationTypes';
import { hasJustToldEnd } from '@/services/focus/completionFeedback';
import { resetBadgeCount } from '@/services/userService';
import { isViewingConversation } from './viewedConversations';

/** How a notification shows itself that comes while the app is in front. */
export function presentNotification(data: PushNotificationData): Presentation {
  if (data.chatReply === true && isViewingConversation(data.conversationId)) {
    void resetBadgeCount();
    return { isShown: false, isListed: false };
  }
  if (data.type === 'focus_completed' && hasJustToldEnd()) return { isShown: false, isListed: false };
  const isSilent = data.suppressAlert === true || data.isQueryOnly === true;
  return { isShown: !isSilent, isListed: true };
}
