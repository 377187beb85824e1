import { readDate, toDayKey } from '@/domain/time/wallTime';
import { clock } from '@/platform/clock';
import { rollToNextBillingDate } from './billingDates';
import { type Charge, DAY_MS, dateOfWall, firstCharge, nextCharge, wallTime } from './charges';
import type { BillingCycle, SubscriptionEvent, TrackedSubscription } from './subscription';

/** A hundred years of months: no damaged date can run away. */
export const MOST_CHARGES = 1200;

export interface TimedEvent {
  /** See `wallTime`. */
  at: number;
  event: SubscriptionEvent;
}

/** What a bill asks for at a moment. */
type Terms = Pick<TrackedSubscription, 'price' | 'currency' | 'billingCycle'>;

/** The events whose time can be read, the oldest first. */
export const inOrder = (events: readonly SubscriptionEvent[], zone?: string): TimedEvent[] =>
  events
    .map((event) => ({ at: wallTime(readDate(event.occurredAt), zone), event }))
    .filter(({ at }) => !Number.isNaN(at))
    .sort((a, b) => a.at - b.at);

/** Answers which terms were in force at a moment. */
export function termsOf(bill: Terms, timeline: readonly TimedEvent[]): (at: number) => Terms {
  const [first] = timeline;
  const before = first ? termsBefore(first.event) : bill;
  const created = timeline.find(({ event }) => event.kind === 'created');
  // What is changed on the day of the bill's entry was a slip, and nobody has paid it.
  const entered = created ? (Math.floor(created.at / DAY_MS) + 1) * DAY_MS - 1 : Number.NEGATIVE_INFINITY;
  return (at) => latestAt(timeline, Math.max(at, entered))?.event ?? before;
}

/** What came last up to a moment, in a list that is in order. */
export function latestAt<Timed extends { at: number }>(
  list: readonly Timed[],
  at: number,
): Timed | undefined {
  let last: Timed | undefined;
  for (const item of list) {
    if (item.at > at) break;
    last = item;
  }
  return last;
}

/** The first charge after a moment, each step as long as the bill's cycle was then. */
export function chargeAfter(at: number, start: Charge, termsAt: (at: number) => Terms): Charge | null {
  let charge = start;
  for (let steps = 0; charge.at <= at; steps++) {
    const next = nextCharge(charge, termsAt(charge.at).billingCycle);
    if (!next || steps === MOST_CHARGES - 1) return null;
    charge = next;
  }
  return Number.isNaN(charge.at) ? null : charge;
}

/**
 * The bill as its next charges are reckoned: a new cycle begins with the first charge after the change, and not with the
 * bill's own first one.
 */
export function onItsCalendar<Bill extends Terms & Pick<TrackedSubscription, 'startDate'>>(
  bill: Bill,
  events: readonly SubscriptionEvent[] = [],
  zone?: string,
): Bill {
  const hasNewCycle = ({ changes }: SubscriptionEvent) => !!changes?.billingCycle;
  if (bill.billingCycle === 'once' || !events.some(hasNewCycle)) return bill;
  const timeline = inOrder(events, zone);
  const changed = timeline.filter(({ event }) => hasNewCycle(event)).at(-1);
  if (!changed) return bill;
  const first = chargeAfter(changed.at, firstCharge(bill.startDate), termsOf(bill, timeline));
  return first ? { ...bill, startDate: toDayKey(dateOfWall(first.at)) } : bill;
}

/** When a bill is charged next once its form is saved, which tells the history of a new cycle. */
export function nextChargeOnceSaved(
  { startDate, billingCycle }: Pick<TrackedSubscription, 'startDate' | 'billingCycle'>,
  bill: TrackedSubscription | undefined,
  events: readonly SubscriptionEvent[],
): Date {
  if (!bill) return rollToNextBillingDate(startDate, billingCycle);
  const change: SubscriptionEvent = {
    ...{ ...bill, billingCycle, id: -1, kind: 'updated', source: 'app' },
    occurredAt: new Date(clock.now()).toISOString(),
    changes: { billingCycle: { from: bill.billingCycle, to: billingCycle } },
  };
  const history = billingCycle === bill.billingCycle ? events : [...events, change];
  const saved = onItsCalendar({ ...bill, startDate, billingCycle }, history);
  return rollToNextBillingDate(saved.startDate, billingCycle);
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
