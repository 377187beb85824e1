/*
 * Turns one history entry into the translated lines a reader sees. An update goes field by field
 * through `changeLines`, which drops what is not told and lets `describe` word the old and the new
 * value; other kinds give a single sentence. Name, translator, locale and the hiding of amounts
 * travel along in one object.
 */
import { readDate } from '@/domain/time/wallTime';
import { dynamicKey, type Translate } from '@/i18n';
import { formatShortDate } from './chargeLabels';
import { formatPrice, getCurrencyDisplay, MASKED_AMOUNT } from './currencies';
import type { SubscriptionEvent } from './subscription';
import type { LedgerEntry } from './subscriptionLedger';

interface Telling {
  name: string;
  isOneTime: boolean;
  /** Amounts show without their digits. */
  isHidden: boolean;
  t: Translate;
  locale: string;
}

/** What an entry of a bill's history says; nothing for a change that changed nothing. */
export function historyLines({ kind, event }: LedgerEntry, telling: Telling): string[] {
  const { name, isOneTime, t } = telling;
  if (kind === 'updated') return event ? changeLines(event, telling) : [];
  // Only the key changes for a purchase; the fallback text remains the plain kind.
  const told = kind === 'started' && isOneTime ? 'purchased' : kind;
  return [t(dynamicKey('subscription.detail.event', told), { name, defaultValue: kind })];
}

const NOTHING = '—';

function changeLines(event: SubscriptionEvent, telling: Telling): string[] {
  const { t } = telling;
  const changes = event.changes ?? {};
  // An empty list removes a field from the result, and a text adds one line.
  return Object.entries(changes).flatMap(([field, { from, to }]) => {
    // The prices tell it already.
    if (field === 'currency' && changes.price) return [];
    if (field === 'notes') return t('subscription.detail.notes_changed');
    // How it is called to mind has no place in the history of a bill.
    if (!isTold(field)) return [];
    // The event carries the currency after the change, so the old price needs the one before: 8
    // EUR to 9.5 USD reads €8.00 and $9.50.
    const oldCurrency = changes.currency?.from;
    return t('subscription.detail.change', {
      field: t(`subscription.detail.fields.${field}`),
      from: describe(field, from, typeof oldCurrency === 'string' ? oldCurrency : event.currency, telling),
      to: describe(field, to, event.currency, telling),
    });
  });
}

/**
 * A field added here also needs a label under `subscription.detail.fields`, and `describe` shows
 * its value as plain text unless it gets a case there.
 */
const TOLD = ['name', 'price', 'currency', 'billingCycle', 'startDate', 'category'] as const;
type ToldField = (typeof TOLD)[number];
const isTold = (field: string): field is ToldField => TOLD.some((one) => one === field);

function describe(field: ToldField, value: unknown, currency: string, telling: Telling): string {
  const { isHidden, t, locale } = telling;
  // Zero is not empty: a price of 0 is still written out as an amount.
  if (value === null || value === undefined || value === '') return NOTHING;
  const text = String(value);
  if (field === 'price' && typeof value === 'number')
    return isHidden ? getCurrencyDisplay(currency).symbol + MASKED_AMOUNT : formatPrice(value, currency);
  if (field === 'billingCycle')
    return t(dynamicKey('subscription.billing_cycles', text), { defaultValue: text });
  // An unknown category shows the dash, whereas an unknown cycle above shows its raw text.
  if (field === 'category') return t(dynamicKey('subscription.categories', text), { defaultValue: NOTHING });
  if (field !== 'startDate') return text;
  const date = readDate(text);
  return Number.isNaN(date.getTime()) ? NOTHING : formatShortDate(date, locale);
}
