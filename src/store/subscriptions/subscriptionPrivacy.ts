import { userStore } from '@/store/userStore';

interface SubscriptionPrivacy {
  /** Every amount of the subscriptions shows without its digits. */
  amountsHidden: boolean;
  toggleAmountsHidden(): void;
}

/** Stays for its user over a sign-out. */
export const useSubscriptionPrivacyStore = userStore<SubscriptionPrivacy>(
  (set) => ({
    amountsHidden: false,
    toggleAmountsHidden: () => set(({ amountsHidden }) => ({ amountsHidden: !amountsHidden })),
  }),
  { name: 'subscription-privacy', fields: ['amountsHidden'] },
);
