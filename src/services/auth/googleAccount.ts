import { config } from '@/platform/config';

export type GoogleChoice = { type: 'cancelled' } | { type: 'success'; idToken: string | null };

/** What lets the service work with somebody's Google account. */
export interface GoogleGrant {
  accessToken: string;
  serverAuthCode: string | null;
}

type GoogleSignin = typeof import('@react-native-google-signin/google-signin').GoogleSignin;

let configured: GoogleSignin | null = null;

/** Has the user choose one of the phone's Google accounts, always anew. */
export async function chooseGoogleAccount(): Promise<GoogleChoice> {
  const google = await configureGoogleSignIn();
  await google.hasPlayServices();
  await google.signOut().catch(() => null);
  const answer = await google.signIn();
  return answer.type === 'success'
    ? { type: 'success', idToken: answer.data.idToken }
    : { type: 'cancelled' };
}

/**
 * Asks the user for a scope of their Google account: of the one that they have signed in with, else of one that they
 * choose now. Null when they cancel it.
 */
export async function grantGoogleScope(scope: string): Promise<GoogleGrant | null> {
  const google = await configureGoogleSignIn();
  const ask = () => google.addScopes({ scopes: [scope] });
  let answer = await ask().catch(() => null);
  if (!answer) {
    if ((await google.signIn()).type === 'cancelled') return null;
    answer = await ask();
  }
  if (answer?.type === 'cancelled') return null;
  const { accessToken } = await google.getTokens();
  return { accessToken, serverAuthCode: answer?.data?.serverAuthCode ?? null };
}

/** Done at the first sign-in rather than at the start, which then need not load the library. */
async function configureGoogleSignIn(): Promise<GoogleSignin> {
  if (configured) return configured;
  try {
    const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
    GoogleSignin.configure({
      webClientId: config.googleClientId,
      offlineAccess: true,
      scopes: ['email', 'profile'],
    });
    configured = GoogleSignin;
    return GoogleSignin;
  } catch (error) {
    console.error('[GoogleSignIn] Configuration failed:', error);
    throw error;
  }
}
