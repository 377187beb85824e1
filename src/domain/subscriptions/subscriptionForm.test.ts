import { readPrice } from './readPrice';
import type { TrackedSubscription } from './subscription';
import { fillSubscriptionForm, subscriptionFormFault, subscriptionInput } from './subscriptionForm';

test.each([
  ['9.99', 9.99],
  ['9,99', 9.99],
  [' 12.5abc', 12.5],
  ['1.299,00', 1299],
  ['1,299.50', 1299.5],
  ['1,299', 1299],
  ['1,299,000', 1_299_000],
  ['1.299.000', 1_299_000],
  ['1,00,000', 100_000],
  ['9.999', 9.999],
  ['0,125', 0.125],
  ['1 299,50 €', 1299.5],
  ['９．９９', 9.99],
  [',5', 0.5],
  ['€ 12', 12],
  ['US$9.99', 9.99],
  ['Fr. 1’299.50', 1299.5],
  ['9,', 9],
  ['-3', -3],
  ['12/month', 12],
  ['1½', null],
  ['1e9', null],
  ['abc', null],
  ['', null],
])('"%s" is the price %s', (text, price) => {
  expect(readPrice(text)).toBe(price);
});

test('a bill passes through its form unchanged, whatever the time of day', () => {
  const input = {
    name: 'Film club',
    price: 10.5,
    currency: 'EUR',
    billingCycle: 'yearly',
    startDate: '2025-03-30',
    category: 'entertainment',
    notes: null,
    renewalReminderEnabled: false,
    renewalReminderLeadDays: 0,
    renewalReminderTime: '08:15',
  } as const;
  const form = fillSubscriptionForm({ ...input, id: 3 } as unknown as TrackedSubscription);
  expect(form.price).toBe('10.5');
  expect(subscriptionInput(form)).toEqual(input);
  expect(subscriptionInput({ ...form, name: ' Films ', price: '9.999', notes: ' ' })).toMatchObject({
    name: 'Films',
    price: 9.999,
    notes: null,
  });
});

test.each([
  [{ name: '  ' }, 'name_required'],
  [{ price: '0' }, 'price_invalid'],
  [{ price: '-3' }, 'price_invalid'],
  [{ price: 'abc' }, 'price_invalid'],
  [{ startDate: 'soon' }, 'date_invalid'],
])('a form with %j is not saved', (change, fault) => {
  const form = { ...fillSubscriptionForm(), name: 'Film club', price: '9,99' };
  expect(subscriptionFormFault(form)).toBeNull();
  expect(subscriptionFormFault({ ...form, ...change })).toBe(`subscription.form.${fault}`);
});
