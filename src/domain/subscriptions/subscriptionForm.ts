import { readDate, toDayKey } from '@/domain/time/wallTime';
import type { MessageKey } from '@/i18n';
import { clock } from '@/platform/clock';
import { readPrice } from './readPrice';
import type { SubscriptionInput, TrackedSubscription } from './subscription';

/** What stands in the form of a bill: the price as it is typed, the day as "2026-03-31". */
export interface SubscriptionFormData extends Omit<SubscriptionInput, 'price' | 'category' | 'notes'> {
  price: string;
  /** The form has no control for it, and saves what the bill has. */
  category: string;
  notes: string;
}

/** The form of a bill, or an empty one. */
export const fillSubscriptionForm = (bill?: TrackedSubscription): SubscriptionFormData => ({
  name: bill?.name ?? '',
  price: bill ? String(Number(bill.price.toFixed(2))) : '',
  currency: bill?.currency ?? 'CNY',
  billingCycle: bill?.billingCycle ?? 'monthly',
  startDate: toDayKey(bill ? readDate(bill.startDate) : new Date(clock.now())),
  category: bill?.category ?? '',
  notes: bill?.notes ?? '',
  renewalReminderEnabled: bill?.renewalReminderEnabled ?? true,
  renewalReminderLeadDays: bill?.renewalReminderLeadDays ?? 3,
  renewalReminderTime: bill?.renewalReminderTime || '09:00',
});

/** What keeps the form from being saved. */
export function subscriptionFormFault({ name, price, startDate }: SubscriptionFormData): MessageKey | null {
  if (!name.trim()) return 'subscription.form.name_required';
  if (!((readPrice(price) ?? 0) > 0)) return 'subscription.form.price_invalid';
  if (Number.isNaN(readDate(startDate).getTime())) return 'subscription.form.date_invalid';
  return null;
}

/** What is sent of a form without fault. */
export const subscriptionInput = (form: SubscriptionFormData): SubscriptionInput => ({
  ...form,
  name: form.name.trim(),
  price: readPrice(form.price) ?? 0,
  category: form.category || null,
  notes: form.notes.trim() || null,
});
