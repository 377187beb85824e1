import type { BillFields } from './bills';

/**
 * The currency of sums: that of most of the bills that still run and come again, or else of most of all. Where two have as
 * many, the one that was there first stays. Bills come with the newest first.
 */
export function mainCurrency(
  bills: Pick<BillFields, 'currency' | 'billingCycle' | 'isActive'>[],
): string | null {
  const running = bills.filter(({ isActive, billingCycle }) => isActive && billingCycle !== 'once');
  const counts = new Map<string, number>();
  for (const { currency } of [...(running.length ? running : bills)].reverse())
    counts.set(currency, (counts.get(currency) ?? 0) + 1);
  return [...counts].sort(([, a], [, b]) => b - a)[0]?.[0] ?? null;
}
