import { SUBSCRIPTION_CATEGORIES } from '@/domain/subscriptions/subscription';

/** The name of a category, or nothing for one that the app doesn't know. */
export function categoryKey(category: string | null | undefined) {
  const known = SUBSCRIPTION_CATEGORIES.find((one) => one === category);
  return known && (`subscription.categories.${known}` as const);
}
