import { DAY_MS, firstCharge, firstChargeAfter } from '../../../src/domain/subscriptions/charges';
import type { SubscriptionInput } from '../../../src/domain/subscriptions/subscription';
import { fromWall, toWall } from '../../core/wallClock';

type Terms = Pick<
  SubscriptionInput,
  'startDate' | 'billingCycle' | 'renewalReminderLeadDays' | 'renewalReminderTime'
>;

/** When a bill reminds next after a moment, and the day of the charge that it is about; nothing is paid once only. */
export function nextReminder(
  bill: Terms,
  after: number,
  zone: string,
): { at: number; charge: number } | null {
  if (bill.billingCycle === 'once') return null;
  const time = Date.parse(`1970-01-01T${bill.renewalReminderTime}Z`);
  const ahead = bill.renewalReminderLeadDays * DAY_MS - time;
  const next = firstChargeAfter(toWall(after, zone) + ahead, firstCharge(bill.startDate), bill.billingCycle);
  return next && { at: fromWall(next.at - ahead, zone), charge: fromWall(next.at, zone) };
}
