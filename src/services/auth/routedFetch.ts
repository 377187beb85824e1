import { i18n } from '@/i18n';
import { getApiUrl } from '@/services/http/apiLines';
import { fetchInTime } from '@/services/http/fetchInTime';
import { leaveLine } from '@/services/http/leaveLine';
import { createRequestId, REQUEST_ID } from '@/services/http/requestId';
import { getAuthToken } from './authCookie';

const ATTEMPTS = 4;
const LONGEST_ATTEMPT_MS = 10_000;

/**
 * What got no answer, by its path. When the user tries that again it is the same request: the service may have done it
 * already, and a code counts only once.
 */
const unanswered = new Map<string, { body: RequestInit['body']; id: string }>();

/**
 * The fetch of every sign-in request. It goes to the service's current address, whichever the client was
 * built with, and on to the next one when no answer of the service comes. Any status is an answer. One that comes after
 * somebody has signed in or out meanwhile fails: its cookies would put the former session in the place of theirs.
 */
export async function routedFetch(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
  if (typeof input !== 'string' && !(input instanceof URL)) return fetch(input, init);
  const path = String(input).replace(/^[a-z]+:\/\/[^/]+/i, '');
  const headers = new Headers(init?.headers);
  const last = unanswered.get(path);
  const id = last && last.body === init?.body ? last.id : createRequestId();
  unanswered.set(path, { body: init?.body, id });
  headers.set(REQUEST_ID, id);
  headers.set('accept-language', i18n.locale);
  const session = getAuthToken();
  for (let attempt = 1; ; attempt++) {
    const line = getApiUrl();
    let answer: Response;
    try {
      answer = await fetchInTime(line + path, LONGEST_ATTEMPT_MS, { ...init, headers }, ofService);
    } catch (failure) {
      if (init?.signal?.aborted || attempt === ATTEMPTS || !leaveLine(line)) throw failure;
      continue;
    }
    unanswered.delete(path);
    const now = getAuthToken();
    if (now !== session && (now || !SIGNS.test(path))) throw new Error('This is about a former session');
    return answer;
  }
}

/** Who signs in or out may do so although the session before has just been found to have ended. */
const SIGNS = /\/sign-/;

/** The service speaks JSON, as `transport` knows too: any other page comes from something on the way, such as a hotel's sign-in. */
async function ofService(answer: Response): Promise<Response> {
  if (!answer.headers.get('content-type')?.includes('json')) throw new TypeError('Network request failed');
  return answer;
}
