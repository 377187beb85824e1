/** A browser shows none of the app. */
export async function dismissNotifications(): Promise<void> {}
