import type { SessionUser } from '@/domain/account/appUser';
import { forgetDeletion, isDeletionInDoubt } from './accountDeletion';
import { COOKIE_KEY, getAuthToken, readCookieRecord } from './authCookie';
import type { BetterAuth } from './betterAuth';
import { cookieStorage } from './cookieStorage';
import { loadBetterAuth } from './loadBetterAuth';
import { settleSession } from './session';

export { getAuthCookie } from './authCookie';
export { useSession } from './session';

interface AuthError {
  message?: string;
  code?: string;
  /** The HTTP status, when the service answered. */
  status?: number;
}

/** A refusal comes back as `error`; without an answer from the service the call rejects. */
export type AuthResult<T> = { data: T; error: null } | { data: null; error: AuthError };
export type SignInResult = AuthResult<{ user: SessionUser }>;
/** `data` is null when nobody is signed in; `error` says that the session could not be read. */
type SessionResult = AuthResult<{ user: SessionUser } | null>;

interface SessionReadOptions {
  query?: { disableCookieCache?: boolean };
  fetchOptions?: { cache?: RequestCache };
}

interface SignUpForm {
  email: string;
  password: string;
  name: string;
  timezone: string;
  preferredLanguage: string;
}

let client: Promise<BetterAuth> | null = null;

/** Loads the sign-in client. It stays out of the app's start, which a stored user does not need it for. */
export function loadAuthClient(): Promise<BetterAuth> {
  client ??= loadBetterAuth().then(
    (module) => module.createBetterAuth(),
    (error: unknown) => {
      client = null;
      throw error;
    },
  );
  return client;
}

/** The next use builds a new client, with the service's address and the app's details of that moment. */
export function resetAuthClient(): void {
  client = null;
}

/** Reads the session from the service. Never rejects; without a stored session it answers at once. */
export async function getSession(options: SessionReadOptions = {}): Promise<SessionResult> {
  const token = getAuthToken();
  if (!token) {
    settleSession(null);
    return { data: null, error: null };
  }
  const tellsOfDeletion = isDeletionInDoubt();
  const result = await askForSession(options);
  if (result.error) return result;
  const user = result.data?.user ?? null;
  // With the news that the session has ended the client may have dropped its cookie already.
  if (getAuthToken() !== token && (user || getAuthToken())) return SESSION_CHANGED;
  if (!user) forgetCookie();
  else if (tellsOfDeletion) forgetDeletion();
  settleSession(user);
  return { data: user && { user }, error: null };
}

async function askForSession(options: SessionReadOptions): Promise<SessionResult> {
  try {
    const result = (await (await loadAuthClient()).getSession(options)) as SessionResult;
    // Something on the way may answer in JSON too, which says nothing about this session.
    const isReadable = result.error || result.data === null || result.data.user;
    return isReadable ? result : { data: null, error: { code: 'UNREADABLE' } };
  } catch (error) {
    return { data: null, error: { message: String(error) } };
  }
}

/** Somebody signed in or out, or changed the password, while the answer was under way: it is about a former session. */
const SESSION_CHANGED: SessionResult = { data: null, error: { code: 'SESSION_CHANGED' } };

export const signIn = {
  email: async (credentials: { email: string; password: string; rememberMe: boolean }) =>
    (await (await loadAuthClient()).signIn.email(credentials)) as SignInResult,
  social: async (request: { provider: 'google'; idToken: { token: string } }) =>
    (await (await loadAuthClient()).signIn.social(request)) as SignInResult,
};

export const signUp = {
  email: async (form: SignUpForm) => (await (await loadAuthClient()).signUp.email(form)) as SignInResult,
};

export async function sendEmailSignInCode(
  email: string,
  headers: Record<string, string>,
): Promise<AuthResult<unknown>> {
  const { emailOtp } = await loadAuthClient();
  return (await emailOtp.sendVerificationOtp({ email, type: 'sign-in' }, { headers })) as AuthResult<unknown>;
}

export async function signInWithEmailOtp(
  email: string,
  otp: string,
  headers: Record<string, string>,
): Promise<SignInResult> {
  return (await (await loadAuthClient()).signIn.emailOtp({ email, otp }, { headers })) as SignInResult;
}

export async function changeEmail(request: { newEmail: string; callbackURL: string }) {
  return (await (await loadAuthClient()).changeEmail(request)) as AuthResult<unknown>;
}

export async function changePassword(request: {
  currentPassword: string;
  newPassword: string;
  revokeOtherSessions: boolean;
}) {
  return (await (await loadAuthClient()).changePassword(request)) as AuthResult<unknown>;
}

/**
 * Ends the session on the service and then here. Any answer will do, as the session may be gone already;
 * without one it rejects and the user stays signed in.
 */
export async function signOut(): Promise<void> {
  const record = readCookieRecord();
  try {
    await (await loadAuthClient()).signOut();
  } catch (error) {
    // The client forgets the cookie before it asks.
    if (record && !getAuthToken()) cookieStorage.setItem(COOKIE_KEY, record);
    throw error;
  }
  dropSession();
}

/** Forgets a session that the service has ended already. */
export function dropSession(): void {
  forgetCookie();
  settleSession(null);
}

const forgetCookie = () => cookieStorage.setItem(COOKIE_KEY, '{}');

export const authClient = {
  getSession,
  changePassword,
  changeEmail,
  signIn,
  signUp,
  signOut,
};
