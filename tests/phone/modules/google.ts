import type { Device } from '../device';

/** Google's sign-in. A test says which account the user chooses, by the answer of `signIn`. */
export const google = (_device: Device) => {
  let clientId = '';
  return {
    RNGoogleSignin: {
      getConstants: () => ({
        BUTTON_SIZE_ICON: 2,
        BUTTON_SIZE_STANDARD: 0,
        BUTTON_SIZE_WIDE: 1,
        IN_PROGRESS: 'ASYNC_OP_IN_PROGRESS',
        PLAY_SERVICES_NOT_AVAILABLE: 'PLAY_SERVICES_NOT_AVAILABLE',
        SIGN_IN_CANCELLED: '12501',
        SIGN_IN_REQUIRED: '4',
        SCOPES_ALREADY_GRANTED: 'SCOPES_ALREADY_GRANTED',
      }),
      async configure({ webClientId }: { webClientId?: string }) {
        clientId = webClientId ?? '';
      },
      playServicesAvailable: async () => true,
      signOut: async () => null,
      /** Whether somebody has signed in whose account could get them. */
      addScopes: async (_asked: { scopes: string[] }) => false,
      async signInSilently(): Promise<object> {
        throw Object.assign(new Error('Sign in required'), { code: '4' });
      },
      getTokens: async () => ({ idToken: 'id', accessToken: 'access' }),
      async signIn(): Promise<object> {
        if (!clientId) throw new Error('Google does not know this app');
        throw Object.assign(new Error('Sign in action cancelled'), { code: '12501' });
      },
    },
  };
};
