import { readDate } from '@/domain/time/wallTime';
import { clock } from '@/platform/clock';
import { chargeAfter, inOrder, latestAt, MOST_CHARGES, type TimedEvent, termsOf } from './billTimeline';
import {
  type Charge,
  chargesBefore,
  dateOfWall,
  firstCharge,
  nextCharge,
  wallTime,
  wallTimeOf,
} from './charges';
import { convertCurrency } from './currencies';
import type { SubscriptionEvent, TrackedSubscription } from './subscription';

/** Charges that follow each other, one like the other. */
export interface LedgerCharges {
  /** Of the first; see `Charge`. */
  month: number;
  /** Months from one to the next. */
  every: number;
  count: number;
  /** In the bill's present currency. */
  amount: number;
  /** The others fell into a time for which it was cancelled. */
  paid: boolean;
}

export interface LedgerEntry {
  key: string;
  /** "started", "created", "updated", "paused", "resumed", "ended", or another event's own kind. */
  kind: string;
  at: Date;
  note?: string;
  /** Of a cancellation: when the paid service ended, or will. */
  endsAt?: Date | null;
  /** Of a change. */
  event?: SubscriptionEvent;
}

export interface SubscriptionLedger {
  spent: number;
  /** What cancelling has saved. */
  saved: number;
  /** How many charges were paid. */
  chargeCount: number;
  /** The oldest first. */
  charges: LedgerCharges[];
  /** The newest first. */
  entries: LedgerEntry[];
  /** When the service of a cancelled bill ends. */
  endsAt: Date | null;
}

/** All that a bill has cost and what happened to it. */
export function buildLedger(
  bill: TrackedSubscription,
  events: readonly SubscriptionEvent[],
  now: Date = new Date(clock.now()),
): SubscriptionLedger {
  const { charges, told, pauses } = chargesOf(bill, events, wallTime(now));
  const paid = charges.filter((charge) => charge.paid);
  const end = pauses.filter(({ isUndone }) => !isUndone).at(-1)?.end ?? null;
  return {
    spent: sumOf(paid),
    saved: sumOf(charges.filter((charge) => !charge.paid)),
    chargeCount: paid.reduce((sum, { count }) => sum + count, 0),
    charges,
    entries: entriesOf(bill, told, pauses, now),
    endsAt: bill.isActive || end === null ? null : dateOfWall(end),
  };
}

/** What a bill has asked for until now; every figure of the subscriptions comes from here. */
export function chargesOf(
  bill: TrackedSubscription,
  events: readonly SubscriptionEvent[],
  now: number,
  zone?: string,
): { charges: LedgerCharges[]; told: TimedEvent[]; pauses: Pause[] } {
  const start = firstCharge(bill.startDate);
  const told = inOrder(events, zone);
  const timeline = withUntoldSwitch(bill, told, zone);
  const termsAt = termsOf(bill, timeline);
  const switches = timeline.filter(({ event }) => isSwitch(event));
  const pauses = pausesAmong(switches, (at) => chargeAfter(at, start, termsAt));

  // Where a cancellation ends in the moment of going on, the later one of the two counts.
  const changes = switches
    .flatMap(({ at, event }) => {
      const pause = pauses.find((one) => one.event === event);
      if (!pause) return { at, isActive: true };
      return pause.isUndone ? [] : { at: pause.end ?? at, isActive: false };
    })
    .sort((a, b) => a.at - b.at);
  const isActiveAtFirst = switches[0] ? switches[0].event.kind === 'paused' : bill.isActive;

  const charges: LedgerCharges[] = [];
  const turns = [...timeline, ...changes].map(({ at }) => at);
  let left = MOST_CHARGES;
  let charge: Charge | null = start;
  while (charge && charge.at <= now && left > 0) {
    const { month, at } = charge;
    const { price, currency, billingCycle } = termsAt(at);
    const end = Math.min(now + 1, ...turns.filter((turn) => turn > at));
    const count = Math.min(left, chargesBefore(end, charge, billingCycle));
    charges.push({
      month,
      every: billingCycle === 'yearly' ? 12 : 1,
      count,
      amount: convertCurrency(price, currency, bill.currency),
      paid: latestAt(changes, at)?.isActive ?? isActiveAtFirst,
    });
    left -= count;
    charge = nextCharge(charge, billingCycle, count);
  }
  return { charges, told, pauses };
}

interface Pause extends TimedEvent {
  end: number | null;
  /** The bill was taken up again before the paid time was over, or cancelled once more for another day. */
  isUndone: boolean;
}

function pausesAmong(
  switches: readonly TimedEvent[],
  nextChargeAfter: (at: number) => Charge | null,
): Pause[] {
  return switches.flatMap((item, place) => {
    if (item.event.kind !== 'paused') return [];
    const noted = item.event.changes?.endsAt?.to;
    const notedEnd = typeof noted === 'string' ? wallTimeOf(noted) : Number.NaN;
    const end = Number.isNaN(notedEnd) ? (nextChargeAfter(item.at)?.at ?? null) : notedEnd;
    const resume = switches.slice(place + 1).find(({ event }) => event.kind === 'resumed');
    // Two devices may have cancelled it: the later one tells the end.
    const isReplaced = switches[place + 1]?.event.kind === 'paused';
    return { ...item, end, isUndone: isReplaced || (end !== null && !!resume && resume.at < end) };
  });
}

/**
 * With what the history lacks: a cancellation from before it was kept, or the last switch, as long as the service has yet to
 * hear of it.
 */
function withUntoldSwitch(bill: TrackedSubscription, told: TimedEvent[], zone?: string): TimedEvent[] {
  const { isActive, cancelledAt, endsAt, updatedAt } = bill;
  const last = told.filter(({ event }) => isSwitch(event)).at(-1);
  const wasActive = last?.event.kind !== 'paused';
  if (isActive === wasActive) return told;
  const occurredAt = (!isActive && cancelledAt) || updatedAt;
  const at = wallTime(readDate(occurredAt), zone);
  if (Number.isNaN(at)) return told;
  const { price, currency, billingCycle } = { ...bill, ...told.at(-1)?.event };
  const event: SubscriptionEvent = {
    id: -1,
    kind: isActive ? 'resumed' : 'paused',
    source: 'app',
    occurredAt,
    price,
    currency,
    billingCycle,
    isActive,
    ...(cancelledAt && { changes: { endsAt: { from: null, to: endsAt } } }),
  };
  return [...told, { at, event }].sort((a, b) => a.at - b.at);
}

function entriesOf(
  bill: TrackedSubscription,
  told: readonly TimedEvent[],
  pauses: readonly Pause[],
  now: Date,
): LedgerEntry[] {
  const entries: LedgerEntry[] = [{ key: 'started', kind: 'started', at: readDate(bill.startDate) }];
  if (!told.some(({ event }) => event.kind === 'created')) {
    entries.push({ key: 'created', kind: 'created', at: readDate(bill.createdAt) });
  }
  for (const { at, event } of told) {
    const { id, kind, note } = event;
    const entry: LedgerEntry = { key: `event-${id}-${at}`, kind, at: readDate(event.occurredAt), note };
    if (kind === 'updated') entry.event = event;
    entries.push(entry);
    const pause = pauses.find((one) => one.event === event);
    if (!pause) continue;
    entry.endsAt = pause.isUndone || pause.end === null ? null : dateOfWall(pause.end);
    if (entry.endsAt && entry.endsAt <= now) {
      entries.push({ key: `${entry.key}-ended`, kind: 'ended', at: entry.endsAt });
    }
  }
  return entries
    .filter(({ at }) => !Number.isNaN(at.getTime()))
    .sort((a, b) => b.at.getTime() - a.at.getTime());
}

const isSwitch = ({ kind }: SubscriptionEvent) => kind === 'paused' || kind === 'resumed';
const sumOf = (charges: readonly LedgerCharges[]) =>
  charges.reduce((sum, { amount, count }) => sum + amount * count, 0);
