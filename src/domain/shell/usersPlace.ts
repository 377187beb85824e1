import { getLaunchTabHref, type LaunchRoute } from './launchTab';

/** How somebody stands with the app. */
export type Standing =
  /** The app has just started and does not know its user yet. */
  | 'unknown'
  /** A sign-in or a sign-out runs, and may fail. */
  | 'changing'
  /** Signed in, with the onboarding still to come. */
  | 'newcomer'
  | 'signedIn'
  /** Their session has ended, or something was refused because nobody is signed in. */
  | 'mustSignIn'
  /** Nobody is signed in; some pages are open to everybody. */
  | 'signedOut';

export interface Place {
  path: string;
  segments: readonly string[];
  /** The page says that it is open to everybody. */
  needsNobody?: boolean;
}

export type OwnPlace = LaunchRoute | '/(onboarding)' | '/(auth)/login';

/**
 * Where the user belongs: the route to go to from here, "wait" until it is known, or null when they are in place.
 * Nothing else decides it.
 */
export function usersPlace(
  standing: Standing,
  launchTab: string | null | undefined,
  here: Place,
): OwnPlace | 'wait' | null {
  const at = kindOf(here);
  switch (standing) {
    case 'changing':
      return null;
    case 'unknown':
      return at === 'elsewhere' ? null : 'wait';
    case 'newcomer':
      // The sign-in goes on waiting, and then opens the app itself.
      return at === 'auth' || at === 'onboarding' ? 'wait' : '/(onboarding)';
    case 'signedIn':
      return at === 'app' || at === 'elsewhere' ? null : getLaunchTabHref(launchTab);
    case 'mustSignIn':
      return at === 'auth' ? null : '/(auth)/login';
    case 'signedOut':
      return at === 'auth' || (at === 'elsewhere' && here.needsNobody) ? null : '/(auth)/login';
  }
}

function kindOf({ path, segments }: Place): 'auth' | 'onboarding' | 'index' | 'app' | 'elsewhere' {
  const here = path || '/';
  const [first] = segments;
  if (first === '(auth)' || here === '/login' || here === '/register') return 'auth';
  if (first === '(onboarding)') return 'onboarding';
  if (segments.join('/') === 'index' || (here === '/' && segments.length === 0)) return 'index';
  return first === '(app)' ? 'app' : 'elsewhere';
}
