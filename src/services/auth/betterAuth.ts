import { type BetterAuthClientPlugin, createAuthClient, parseJSON } from 'better-auth/client';
import type { emailOTP } from 'better-auth/plugins/email-otp';
import { clientInfoHeaders } from '@/platform/clientInfo';
import { getApiUrl } from '@/services/http/apiLines';
import { routedFetch } from './routedFetch';
import { sessionPlugin } from './sessionPlugin';

export type BetterAuth = ReturnType<typeof createBetterAuth>;

/** Builds the client of the service's sign-in server. Loaded by `authClient` when it is first needed. */
export function createBetterAuth() {
  return createAuthClient({
    baseURL: getApiUrl(),
    basePath: '/api/v2/auth',
    plugins: [sessionPlugin(), emailCodes],
    fetchOptions: {
      customFetchImpl: routedFetch,
      // "Nobody is signed in" is `null`. An empty answer, as of a network in between, is none of the service's.
      jsonParser: (text: string) => text && parseJSON(text, { strict: false }),
      headers: clientInfoHeaders(),
      // The platform's own cookie jar would add its copy, which also outlives a sign-out.
      credentials: 'omit',
    },
  });
}

/** The types of the library's plugin without its code, which would bring all the other plugins with it. */
const emailCodes = {
  id: 'email-otp',
  $InferServerPlugin: {} as ReturnType<typeof emailOTP>,
} satisfies BetterAuthClientPlugin;
