import { readDate } from '@/domain/time/wallTime';
import { nextCharge } from './billingDates';
import type { BillingCycle, SubscriptionEvent, TrackedSubscription } from './subscription';

/** A hundred years of months: no damaged date can run away. */
export const MOST_CHARGES = 1200;

export interface TimedEvent {
  at: number;
  event: SubscriptionEvent;
}

/** What a bill asks for at a moment. */
type Terms = Pick<TrackedSubscription, 'price' | 'currency' | 'billingCycle'>;

/** The events whose time can be read, the oldest first. */
export const inOrder = (events: readonly SubscriptionEvent[]): TimedEvent[] =>
  events
    .map((event) => ({ at: readDate(event.occurredAt).getTime(), event }))
    .filter(({ at }) => !Number.isNaN(at))
    .sort((a, b) => a.at - b.at);

/** Answers which terms were in force at a moment. */
export function termsOf(bill: TrackedSubscription, timeline: readonly TimedEvent[]): (at: number) => Terms {
  const [first] = timeline;
  const before = first ? termsBefore(first.event) : bill;
  return (at) => latestAt(timeline, at)?.event ?? before;
}

/** What came last up to a moment. */
export const latestAt = <Timed extends { at: number }>(
  list: readonly Timed[],
  at: number,
): Timed | undefined => list.filter((item) => item.at <= at).at(-1);

/** The first charge after a moment, each step as long as the bill's cycle was then. */
export function chargeAfter(at: number, start: Date, termsAt: (at: number) => Terms): Date | null {
  let charge = start;
  for (let steps = 0; charge.getTime() <= at; steps++) {
    const next = nextCharge(charge, termsAt(charge.getTime()).billingCycle);
    if (!next || steps === MOST_CHARGES - 1) return null;
    charge = next;
  }
  return Number.isNaN(charge.getTime()) ? null : charge;
}

function termsBefore({ kind, changes, ...terms }: SubscriptionEvent): Terms {
  if (kind !== 'updated' || !changes) return terms;
  const { price, currency, billingCycle } = changes;
  return {
    price: typeof price?.from === 'number' ? price.from : terms.price,
    currency: typeof currency?.from === 'string' ? currency.from : terms.currency,
    billingCycle: isCycle(billingCycle?.from) ? billingCycle.from : terms.billingCycle,
  };
}

const isCycle = (value: unknown): value is BillingCycle =>
  value === 'monthly' || value === 'yearly' || value === 'once';
