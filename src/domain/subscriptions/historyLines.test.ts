/*
 * Checks the sentences that history entries turn into, using the real English translations, so a
 * changed wording there fails here too.
 */
import { i18n } from '@/i18n';
import { historyLines } from './historyLines';
import type { SubscriptionEvent } from './subscription';
import type { LedgerEntry } from './subscriptionLedger';

const telling = { name: 'Film club', isOneTime: false, isHidden: false, t: i18n.t, locale: 'en' };
/**
 * The cast leaves out the rest of the event, since an update's lines are made from its currency
 * and changes alone.
 */
const updated = (changes: SubscriptionEvent['changes']) =>
  ({ kind: 'updated', event: { currency: 'USD', changes } }) as LedgerEntry;

// Price and currency changed together give one line, each amount in its own currency. A category
// without a translation and an unreadable date both show a dash, and a changed reminder says
// nothing.
test.each([
  [{ kind: 'started' }, {}, ['Subscribed to Film club']],
  [{ kind: 'started' }, { isOneTime: true }, ['Bought Film club']],
  [
    updated({
      price: { from: 8, to: 9.5 },
      currency: { from: 'EUR', to: 'USD' },
      notes: { from: null, to: 'x' },
    }),
    {},
    ['Changed price from €8.00 to $9.50', 'Edited the notes'],
  ],
  [updated({ price: { from: 8, to: 9.5 } }), { isHidden: true }, ['Changed price from $**** to $****']],
  [
    updated({
      currency: { from: 'EUR', to: 'USD' },
      billingCycle: { from: 'monthly', to: 'yearly' },
      startDate: { from: 'soon', to: '2020-05-01' },
      category: { from: 'cloud', to: 'gardens' },
    }),
    {},
    [
      'Changed currency from EUR to USD',
      'Changed billing cycle from Monthly to Yearly',
      'Changed start date from — to May 1, 2020',
      'Changed category from Cloud to —',
    ],
  ],
  [updated({ renewalReminderLeadDays: { from: 1, to: 2 } }), {}, []],
])('%j with %j says %j', (entry, change, lines) => {
  expect(historyLines(entry as LedgerEntry, { ...telling, ...change })).toEqual(lines);
});
