type BadgeNavigator = Navigator & { setAppBadge?: (count: number) => Promise<void> };

/** Sets the number on the app's icon, where the browser has installed one. */
export async function setBadgeCount(count: number): Promise<void> {
  await (navigator as BadgeNavigator).setAppBadge?.(count);
}
