import { expo } from '@better-auth/expo';
import { type BetterAuthOptions, betterAuth } from 'better-auth';
import { APIError, createAuthMiddleware, isAPIError } from 'better-auth/api';
import { getMigrations } from 'better-auth/db/migration';
import { bearer, emailOTP } from 'better-auth/plugins';
import type { Auth } from '../core/auth';
import type { Db } from '../core/database';
import { migrate } from '../core/database';
import { allowsOrigin } from '../core/origins';
import type { Outbox } from '../core/outbox';
import { createRateLimit } from '../core/rateLimit';
import type { ServiceSettings } from '../core/settings';
import { accountMigrations, accountRecords } from './accountRecord';
import type { GoogleIssuer } from './googleIssuer';

const DAY = 24 * 60 * 60;

interface AuthParts {
  db: Db;
  settings: ServiceSettings;
  /** The service's own address, with which links in mails begin. */
  url: string;
  secret: string;
  outbox: Outbox;
  /** None when Google's own client id is configured or others can reach the service. */
  googleIssuer: GoogleIssuer | null;
  onSessionsReplaced(userId: string, oldSessionId: string, newSessionId: string): void;
  /** Their address was changed or confirmed. */
  onUserChanged(userId: string): void;
}

export async function migrateAuth(db: Db): Promise<void> {
  const { runMigrations } = await getMigrations({ database: db });
  await runMigrations();
  migrate(db, 'account records', accountMigrations);
}

/** Sessions by cookie for the phone and by bearer token for the browser. */
export function createAuth(parts: AuthParts): Auth {
  const { db, settings, url, outbox, googleIssuer } = parts;
  const records = accountRecords(db);
  const codeMails = createRateLimit(3, 60_000);
  const limits: Record<string, typeof codeMails> = {
    '/email-otp/send-verification-otp': codeMails,
    '/email-otp/request-password-reset': codeMails,
    '/sign-in/email': createRateLimit(10, 60_000),
  };
  const hasUser = db.prepare('SELECT 1 FROM user WHERE email = ?');
  const movePushDevice = db.prepare('UPDATE push_devices SET session_id = ? WHERE session_id = ?');
  const hasCode = db.prepare("SELECT 1 FROM verification WHERE identifier = 'sign-in-otp-' || ?");

  const options = {
    database: db,
    baseURL: url,
    basePath: '/api/v2/auth',
    secret: parts.secret,
    logger: { log: (level, message) => level === 'error' && settings.log(`✗ sign-in: ${message}`) },
    trustedOrigins: (request) => {
      const origin = request?.headers.get('origin');
      const host = request?.headers.get('host') ?? null;
      const allowed = origin && allowsOrigin(settings, origin, host) ? [origin] : [];
      return ['corvanta://', ...settings.allowedOrigins, ...allowed];
    },
    databaseHooks: { user: { update: { after: async (user) => parts.onUserChanged(user.id) } } },
    session: { expiresIn: 180 * DAY, updateAge: DAY },
    // An expired code has to stay known, or it would be called a wrong one.
    verification: { disableCleanup: true },
    rateLimit: { enabled: false },
    emailAndPassword: { enabled: true },
    emailVerification: {
      sendOnSignUp: true,
      sendVerificationEmail: async ({ user, url: link }) =>
        outbox.mail({ to: user.email, subject: 'Confirm your e-mail address', link }),
    },
    user: {
      changeEmail: {
        enabled: true,
        updateEmailWithoutVerification: true,
        sendChangeEmailConfirmation: async ({ user, newEmail, url: link }) =>
          outbox.mail({ to: user.email, subject: `Confirm the change of your address to ${newEmail}`, link }),
      },
    },
    socialProviders: {
      google: settings.googleClientId
        ? { clientId: settings.googleClientId }
        : {
            clientId: 'corvanta-local',
            verifyIdToken: async (token) => (await googleIssuer?.verify(token)) ?? false,
          },
    },
    plugins: [
      expo(),
      bearer(),
      emailOTP({
        expiresIn: 600,
        allowedAttempts: 5,
        storeOTP: 'hashed',
        sendVerificationOTP: async ({ email, otp, type }) => {
          const subject = type === 'forget-password' ? 'Your code for a new password' : 'Your sign-in code';
          outbox.mail({ to: email, subject, code: otp });
        },
      }),
    ],
    hooks: {
      before: createAuthMiddleware(async (ctx) => {
        const email = String(ctx.body?.email ?? '').toLowerCase();
        const limit = limits[ctx.path];
        const seconds = limit?.(email);
        if (seconds) {
          const message = `Please wait ${seconds} seconds`;
          throw new APIError('TOO_MANY_REQUESTS', { code: 'TOO_MANY_REQUESTS', message });
        }
        if (ctx.path === '/change-email' && hasUser.get(String(ctx.body?.newEmail).toLowerCase())) {
          throw new APIError('BAD_REQUEST', {
            code: 'EMAIL_EXISTS',
            message: 'This e-mail already has an account',
          });
        }
      }),
      after: createAuthMiddleware(async (ctx) => {
        const returned = ctx.context.returned as { user?: { id?: string } } | undefined;
        if (isAPIError(returned)) {
          const email = String(ctx.body?.email ?? '').toLowerCase();
          const isCodeGone = ctx.path === '/sign-in/email-otp' && !hasCode.get(email);
          throw explain(returned, { isUser: !!hasUser.get(email), isCodeGone });
        }
        if (!returned?.user?.id) return;
        const old = ctx.context.session;
        const fresh = ctx.context.newSession;
        if (ctx.path === '/change-password' && old && fresh) {
          movePushDevice.run(fresh.session.id, old.session.id);
          parts.onSessionsReplaced(old.user.id, old.session.id, fresh.session.id);
        }
        const user = records.read(returned.user.id, {
          timezone: ctx.body?.timezone ?? ctx.headers?.get('x-corvanta-timezone'),
          preferredLanguage: ctx.body?.preferredLanguage ?? ctx.headers?.get('x-corvanta-locale'),
        });
        return ctx.json({ ...returned, user });
      }),
    },
  } satisfies BetterAuthOptions;
  const auth = betterAuth(options);

  return {
    async handler(request) {
      const response = await auth.handler(request);
      if (!isBrowser(request.headers)) return response;
      // The browser keeps its token itself; a cookie beside it would outlive a lost token.
      const headers = new Headers(response.headers);
      headers.delete('set-cookie');
      return new Response(response.body, { status: response.status, headers });
    },
    async findUser(headers) {
      const found = await auth.api.getSession({ headers, query: { disableRefresh: true } });
      return found && { id: found.user.id, email: found.user.email, sessionId: found.session.id };
    },
    async createAccount({ email, name = '', ...first }) {
      const { internalAdapter } = await auth.$context;
      const user = await internalAdapter.createUser(
        { email: email.toLowerCase(), name, emailVerified: true },
        { method: 'seed' },
      );
      records.read(user.id, first);
      return user.id;
    },
    async signIn(email) {
      const otp = await auth.api.createVerificationOTP({ body: { email, type: 'sign-in' } });
      const { headers } = await auth.api.signInEmailOTP({ body: { email, otp }, returnHeaders: true });
      const cookie = headers.get('set-cookie')?.split(';')[0] ?? '';
      return { token: headers.get('set-auth-token') ?? '', cookie };
    },
    async sendVerificationMail(headers, email) {
      await auth.api.sendVerificationEmail({ headers, body: { email, callbackURL: `${url}/email-updated` } });
    },
  };
}

/** The library hides why it refuses; the app's messages tell the cases apart by these texts. */
function explain(error: APIError, { isUser, isCodeGone }: { isUser: boolean; isCodeGone: boolean }) {
  const code = error.body?.code;
  if (code === 'INVALID_EMAIL_OR_PASSWORD') {
    return new APIError('UNAUTHORIZED', { code, message: isUser ? '密码错误' : '用户未注册' });
  }
  // Used already, or given up after too many tries: no other digits will do either.
  if (code === 'INVALID_OTP' && isCodeGone) {
    return new APIError('BAD_REQUEST', { code: 'OTP_EXPIRED', message: 'This code is no longer valid' });
  }
  if (code === 'INVALID_PASSWORD') {
    return new APIError('BAD_REQUEST', { code, message: 'The current password is incorrect' });
  }
  if (code === 'CREDENTIAL_ACCOUNT_NOT_FOUND') {
    const message = 'This account has no password yet. “Forgot Password?” on the sign-in screen sets one.';
    return new APIError('BAD_REQUEST', { code, message });
  }
  return error;
}

function isBrowser(headers: Headers): boolean {
  const bearer = headers.get('authorization')?.toLowerCase().startsWith('bearer ');
  return !!bearer || headers.has('sec-fetch-site') || /^https?:/.test(headers.get('origin') ?? '');
}
