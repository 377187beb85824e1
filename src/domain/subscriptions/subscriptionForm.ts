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
  price: bill ? String(bill.price) : '',
  currency: bill?.currency ?? 'CNY',
  billingCycle: bill?.billingCycle ?? 'monthly',
  startDate: toDayKey(bill ? readDate(bill.startDate) : new Date(clock.now())),
  category: bill?.category ?? '',
  notes: bill?.notes ?? '',
  renewalReminderEnabled: bill?.renewalReminderEnabled ?? true,
  renewalReminderLeadDays: bill?.renewalReminderLeadDays ?? 3,
  renewalReminderTime: bill?.renewalReminderTime || '09:00',
});

/** A price as the form keeps it of what was typed; what can't be read stays for its user to put right. */
export function keptPrice(typed: string): string {
  const price = readPrice(typed);
  return price === null ? typed : String(price);
}

/** What keeps the form from being saved. */
export function subscriptionFormFault({ name, price, startDate }: SubscriptionFormData): MessageKey | null {
  if (!name.trim()) return 'subscription.form.name_required';
  if (!(Number(keptPrice(price)) > 0)) return 'subscription.form.price_invalid';
  if (Number.isNaN(readDate(startDate).getTime())) return 'subscription.form.date_invalid';
  return null;
}

/** What is sent of a form without fault. */
export const subscriptionInput = (form: SubscriptionFormData): SubscriptionInput => ({
  ...form,
  name: form.name.trim(),
  price: Number(keptPrice(form.price)) || 0,
  category: form.category || null,
  notes: form.notes.trim() || null,
});
