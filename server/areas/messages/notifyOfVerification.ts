/*
 * Tells a user's devices that the e-mail address has been verified: the words come from the texts
 * of the user's own language, and pushToDevices then sends them, or does nothing when no device
 * qualifies.
 */
import type { PushNotificationData } from '../../../src/domain/messages/notificationRoute';
import type { Service } from '../../core/area';
import { appTexts } from '../chat/answers/appTexts';
import { languageReader } from '../tasks/breakdown/breakDown';
import { pushToDevices } from './pushToDevices';

/** The address was confirmed in a browser; the phones learn of it. */
export function notifyOfVerification(service: Service, userId: string): void {
  const t = appTexts(languageReader(service)(userId, ''));
  const data: PushNotificationData = { type: 'EMAIL_VERIFIED', emailVerified: true };
  pushToDevices(service, userId, {
    title: 'Corvanta',
    body: `${t('profile.account_info.email_verification')}: ${t('profile.account_info.verified')}`,
    data: { ...data },
  });
}
