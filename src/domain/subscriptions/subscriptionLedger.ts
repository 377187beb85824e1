import { readDate } from '@/domain/time/wallTime';
import { clock } from '@/platform/clock';
import { nextCharge } from './billingDates';
import { chargeAfter, inOrder, latestAt, MOST_CHARGES, type TimedEvent, termsOf } from './billTimeline';
import { convertCurrency } from './currencies';
import type { SubscriptionEvent, TrackedSubscription } from './subscription';

export interface LedgerCharge {
  date: Date;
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
  charges: LedgerCharge[];
  /** The newest first. */
  entries: LedgerEntry[];
  /** When the service of a cancelled bill ends. */
  endsAt: Date | null;
}

/** All that a bill has cost and what happened to it; every figure of the subscriptions comes from here. */
export function buildLedger(
  bill: TrackedSubscription,
  events: readonly SubscriptionEvent[],
  now: Date = new Date(clock.now()),
): SubscriptionLedger {
  const start = readDate(bill.startDate);
  const told = inOrder(events);
  const timeline = withUntoldPause(bill, told);
  const termsAt = termsOf(bill, timeline);
  const switches = timeline.filter(({ event }) => isSwitch(event));
  const pauses = pausesAmong(switches, (at) => chargeAfter(at, start, termsAt));

  // Where a cancellation ends in the moment of going on, the later one of the two counts.
  const changes = switches
    .flatMap(({ at, event }) => {
      const pause = pauses.find((one) => one.event === event);
      if (!pause) return { at, isActive: true };
      return pause.isUndone ? [] : { at: pause.end?.getTime() ?? at, isActive: false };
    })
    .sort((a, b) => a.at - b.at);
  const isActiveAtFirst = switches[0] ? switches[0].event.kind === 'paused' : bill.isActive;

  const charges: LedgerCharge[] = [];
  let date: Date | null = start;
  while (date && date <= now && charges.length < MOST_CHARGES) {
    const at = date.getTime();
    const { price, currency, billingCycle } = termsAt(at);
    const amount = convertCurrency(price, currency, bill.currency);
    charges.push({ date, amount, paid: latestAt(changes, at)?.isActive ?? isActiveAtFirst });
    date = nextCharge(date, billingCycle);
  }
  const paid = charges.filter((charge) => charge.paid);
  return {
    spent: sumOf(paid),
    saved: sumOf(charges.filter((charge) => !charge.paid)),
    chargeCount: paid.length,
    charges,
    entries: entriesOf(bill, told, pauses, now),
    endsAt: (!bill.isActive && pauses.filter(({ isUndone }) => !isUndone).at(-1)?.end) || null,
  };
}

interface Pause extends TimedEvent {
  end: Date | null;
  /** The bill was taken up again before the paid time was over. */
  isUndone: boolean;
}

function pausesAmong(switches: readonly TimedEvent[], nextChargeAfter: (at: number) => Date | null): Pause[] {
  return switches.flatMap((item, place) => {
    if (item.event.kind !== 'paused') return [];
    const noted = item.event.changes?.endsAt?.to;
    const notedEnd = typeof noted === 'string' ? readDate(noted) : null;
    const end = isReadable(notedEnd) ? notedEnd : nextChargeAfter(item.at);
    const resume = switches.slice(place + 1).find(({ event }) => event.kind === 'resumed');
    return { ...item, end, isUndone: !!end && !!resume && resume.at < end.getTime() };
  });
}

/** A bill that was cancelled before its history was kept ended with its last change. */
function withUntoldPause(bill: TrackedSubscription, told: TimedEvent[]): TimedEvent[] {
  const at = readDate(bill.updatedAt).getTime();
  if (bill.isActive || told.some(({ event }) => isSwitch(event)) || Number.isNaN(at)) return told;
  const { price, currency, billingCycle } = { ...bill, ...told.at(-1)?.event };
  const event = { id: -1, kind: 'paused', source: 'app', occurredAt: bill.updatedAt, isActive: false };
  return [...told, { at, event: { ...event, price, currency, billingCycle } }].sort((a, b) => a.at - b.at);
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
    const entry: LedgerEntry = { key: `event-${id}-${at}`, kind, at: new Date(at), note };
    if (kind === 'updated') entry.event = event;
    entries.push(entry);
    const pause = pauses.find((one) => one.event === event);
    if (!pause) continue;
    entry.endsAt = pause.isUndone ? null : pause.end;
    if (entry.endsAt && entry.endsAt <= now) {
      entries.push({ key: `${entry.key}-ended`, kind: 'ended', at: entry.endsAt });
    }
  }
  return entries.filter(({ at }) => isReadable(at)).sort((a, b) => b.at.getTime() - a.at.getTime());
}

const isSwitch = ({ kind }: SubscriptionEvent) => kind === 'paused' || kind === 'resumed';
const isReadable = (date: Date | null): date is Date => !!date && !Number.isNaN(date.getTime());
const sumOf = (charges: readonly LedgerCharge[]) => charges.reduce((sum, { amount }) => sum + amount, 0);
