import { config } from '@/platform/config';

export type GoogleChoice = { type: 'cancelled' } | { type: 'success'; idToken: string | null };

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
