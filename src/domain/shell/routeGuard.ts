export interface Place {
  path: string;
  segments: readonly string[];
}

export interface GuardState extends Place {
  signedIn: boolean;
  onboarded: boolean;
  launchRoute: string;
}

/** Where the user has to go instead of where they are, or null when they may stay. */
export function redirectFor({ signedIn, onboarded, launchRoute, ...place }: GuardState): string | null {
  const at = placeOf(place);
  if (signedIn && onboarded)
    return at === 'auth' || at === 'onboarding' || at === 'index' ? launchRoute : null;
  if (signedIn) return at === 'onboarding' ? null : '/(onboarding)';
  return at === 'app' || at === 'onboarding' || at === 'index' ? '/(auth)/login' : null;
}

function placeOf({ path, segments }: Place): 'auth' | 'onboarding' | 'index' | 'app' | 'elsewhere' {
  const here = path || '/';
  const [first] = segments;
  if (first === '(auth)' || here === '/login' || here === '/register') return 'auth';
  if (first === '(onboarding)') return 'onboarding';
  if (segments.join('/') === 'index' || (here === '/' && segments.length === 0)) return 'index';
  return first === '(app)' ? 'app' : 'elsewhere';
}
