import { BASE_CURRENCY, convertCurrency } from './currencies';
import type { TrackedSubscription } from './subscription';

type Priced = Pick<TrackedSubscription, 'price' | 'currency' | 'billingCycle'>;

export interface CostsByCurrency {
  /** By currency, as the bills say; not converted. */
  monthlyCosts: Record<string, number>;
  annualCosts: Record<string, number>;
  /** With purchases that were paid once. */
  activeCount: number;
  totalMonthlyInBase: number;
  totalAnnualInBase: number;
  baseCurrency: string;
}

/** What the active bills cost; `currency` is that of the totals. */
export function calculateCostsByCurrency(
  bills: readonly (Priced & Pick<TrackedSubscription, 'isActive'>)[],
  currency: string = BASE_CURRENCY,
): CostsByCurrency {
  const active = bills.filter(({ isActive }) => isActive);
  const costs: CostsByCurrency = {
    monthlyCosts: {},
    annualCosts: {},
    activeCount: active.length,
    totalMonthlyInBase: 0,
    totalAnnualInBase: 0,
    baseCurrency: currency,
  };
  for (const bill of active) {
    const annual = getAnnualCost(bill);
    costs.monthlyCosts[bill.currency] = (costs.monthlyCosts[bill.currency] ?? 0) + monthlyCost(bill);
    costs.annualCosts[bill.currency] = (costs.annualCosts[bill.currency] ?? 0) + annual;
    costs.totalMonthlyInBase += monthlyCostIn(bill, currency);
    costs.totalAnnualInBase += convertCurrency(annual, bill.currency, currency);
  }
  return costs;
}

/** In the bill's own currency. */
export function getAnnualCost({ price, billingCycle }: Priced): number {
  if (billingCycle === 'once') return 0;
  return billingCycle === 'yearly' ? price : price * 12;
}

export const monthlyCostIn = (bill: Priced, currency: string): number =>
  convertCurrency(monthlyCost(bill), bill.currency, currency);

function monthlyCost({ price, billingCycle }: Priced): number {
  if (billingCycle === 'once') return 0;
  return billingCycle === 'monthly' ? price : price / 12;
}
