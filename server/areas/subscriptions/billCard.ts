import type { BillFields } from './bills';

/** What a message shows a bill's card by. */
export const billCard = (id: number, bill: BillFields, nextBillingDate: string | undefined) => ({
  subscriptionId: String(id),
  subscriptionName: bill.name,
  subscriptionPrice: bill.price,
  subscriptionCurrency: bill.currency,
  subscriptionBillingCycle: bill.billingCycle,
  subscriptionStartDate: bill.startDate,
  subscriptionNextBillingDate: nextBillingDate,
  subscriptionIsActive: bill.isActive,
});
