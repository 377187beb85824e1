import { DAY_MS, firstCharge, firstChargeAfter } from '../../../src/domain/subscriptions/charges';
import type { SubscriptionEvent, SubscriptionInput } from '../../../src/domain/subscriptions/subscription';
import { fromWall, toWall } from '../../core/wallClock';

type Terms = Pick<
  SubscriptionInput,
  'startDate' | 'billingCycle' | 'renewalReminderLeadDays' | 'renewalReminderTime'
>;

/**
 * When a bill reminds next after a moment, and the day of the charge that it is about; nothing is paid once only. A charge
 * whose reminder was over when the bill was `entered` is told at the next such hour, or at once where it comes first.
 */
export function nextReminder(
  bill: Terms,
  entered: number,
  after: number,
  zone: string,
): { at: number; charge: number } | null {
  if (bill.billingCycle === 'once') return null;
  const time = Date.parse(`1970-01-01T${bill.renewalReminderTime}Z`);
  const ahead = bill.renewalReminderLeadDays * DAY_MS - time;
  const chargeAfter = (wall: number) =>
    firstChargeAfter(wall, firstCharge(bill.startDate), bill.billingCycle);
  const start = toWall(entered, zone);
  const nearest = chargeAfter(start);
  if (nearest && nearest.at - ahead < start) {
    const hour = Math.ceil((start - time) / DAY_MS) * DAY_MS + time;
    const at = hour < nearest.at ? fromWall(hour, zone) : entered;
    if (at > after) return { at, charge: fromWall(nearest.at, zone) };
  }
  const next = chargeAfter(toWall(Math.max(after, entered - 1), zone) + ahead);
  return next && { at: fromWall(next.at - ahead, zone), charge: fromWall(next.at, zone) };
}

/** Since when a bill reminds as it does now: what was entered without a network does from its arrival on. */
export const enteredAt = (createdAt: number, events: readonly SubscriptionEvent[]): number =>
  events.reduce((latest, { kind, changes, occurredAt, arrivedAt = occurredAt }) => {
    const isNew =
      kind === 'created' || kind === 'resumed' || REMINDING.some((name) => changes && name in changes);
    return isNew ? Math.max(latest, Date.parse(arrivedAt)) : latest;
  }, createdAt);

const REMINDING = [
  'startDate',
  'billingCycle',
  'renewalReminderEnabled',
  'renewalReminderLeadDays',
  'renewalReminderTime',
] satisfies (keyof SubscriptionInput)[];
