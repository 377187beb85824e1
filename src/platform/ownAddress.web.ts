/** The router notes a state with each address that it writes, and no link from elsewhere brings one. */
export const isOwnAddress = (): boolean => !!window.history.state?.id;
