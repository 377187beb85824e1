/** Not built yet: it hears nothing as said to the bills. */
export const hearSubscriptionCommand = (): null => null;
