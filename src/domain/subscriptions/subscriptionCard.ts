import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';

export interface SubscriptionCardData {
  price: number;
  currency: string;
  billingCycle: string;
  startDate: string;
  nextBillingDate: string;
  isActive: boolean;
  actionType: string;
  iconName?: string;
  iconColor?: string;
}

/** What a subscription's card shows. Replies carry it in fields of several ages, so each is taken where it is found first. */
export function resolveSubscriptionCardData(record: ChatMessageMetadata = {}): SubscriptionCardData {
  const held = recordAt(record, 'subscription');
  return {
    price: resolveSubscriptionPrice(record),
    currency: firstText(record.subscriptionCurrency, record.currency, held.currency) ?? 'CNY',
    billingCycle:
      firstText(record.subscriptionBillingCycle, record.billingCycle, held.billingCycle) ?? 'monthly',
    startDate: firstText(record.subscriptionStartDate, record.startDate, held.startDate) ?? '',
    nextBillingDate:
      firstText(record.subscriptionNextBillingDate, record.nextBillingDate, held.nextBillingDate) ?? '',
    isActive: Boolean(record.subscriptionIsActive ?? record.isActive ?? true),
    actionType: firstText(record.actionType, record.action) ?? 'SUBSCRIPTION_CREATED',
    iconName: firstText(record.subscriptionIcon, held.icon, record.icon),
    iconColor: firstText(record.subscriptionColor, held.color, record.color),
  };
}

/** The first price that can be read, 0 included. */
export function resolveSubscriptionPrice(record: ChatMessageMetadata = {}): number {
  const held = recordAt(record, 'subscription');
  const places = [
    record.subscriptionPrice,
    record.amount,
    record.price,
    record.subscriptionPriceValue,
    held.price,
    held.amount,
    held.value,
    recordAt(recordAt(record, 'payload'), 'subscription').price,
  ];
  for (const place of places) {
    const price = parseNumber(place);
    if (price !== null) return price;
  }
  return 0;
}

/** Reads amounts such as "¥1,299.00" or { amount: "12" }: whatever is no digit, point or minus doesn't count. */
export function parseNumber(value: unknown): number | null {
  if (typeof value === 'number') return Number.isFinite(value) ? value : null;
  if (typeof value === 'string') {
    const digits = value.replace(/[^\d.-]/g, '');
    const number = digits ? Number(digits) : Number.NaN;
    return Number.isFinite(number) ? number : null;
  }
  if (typeof value !== 'object' || value === null) return null;
  for (const name of ['value', 'amount', 'price', 'total', 'subtotal']) {
    const number = name in value ? parseNumber((value as Record<string, unknown>)[name]) : null;
    if (number !== null) return number;
  }
  return null;
}

const firstText = (...values: unknown[]) =>
  values.find((value): value is string => typeof value === 'string' && value !== '');

function recordAt(record: Record<string, unknown>, name: string): Record<string, unknown> {
  const value = record[name];
  return typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : {};
}
