const LAUNCH_TAB_ROUTES = {
  home: '/(app)/(home)/home',
  chat: '/(app)/(chat)/chat',
  tasks: '/(app)/(tasks)/tasks',
  focus: '/(app)/(focus)/focus',
} as const;

export type LaunchTab = keyof typeof LAUNCH_TAB_ROUTES;
export type LaunchRoute = (typeof LAUNCH_TAB_ROUTES)[LaunchTab];

const isLaunchTab = (value: unknown): value is LaunchTab =>
  typeof value === 'string' && Object.hasOwn(LAUNCH_TAB_ROUTES, value);

/** The route that the app opens with; the home tab for everything that is no launch tab. */
export function getLaunchTabHref(launchTab: string | null | undefined): LaunchRoute {
  return LAUNCH_TAB_ROUTES[isLaunchTab(launchTab) ? launchTab : 'home'];
}

/** A route as a link shows it, without its groups: "/(app)/(tasks)/tasks" becomes "/tasks". */
export function withoutGroups(route: string): string {
  return route.replace(/\/\([^)]*\)/g, '') || '/';
}

const TABS = ['home', 'chat', 'tasks', 'focus', 'profile'];

/** Whether the segments name the first screen of one of the tabs. */
export function isTabRootSegments(segments: readonly string[]): boolean {
  const [, group, screen] = segments;
  return segments.length === 3 && TABS.some((tab) => group === `(${tab})` && screen === tab);
}
