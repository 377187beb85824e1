import axios, { type AxiosRequestConfig, type AxiosResponse, CanceledError } from 'axios';
import { isAppActive } from '@/platform/appState';
import { getClientId } from '@/platform/clientId';
import { clientInfoHeaders } from '@/platform/clientInfo';
import { getAuthCookie } from '@/services/auth/authCookie';
import { sessionHeaders } from '@/services/auth/sessionHeaders';
import { suspectOutage } from '@/services/reachability';
import { useAuthStore } from '@/store/auth';
import { flattenEnvelope } from './apiEnvelope';
import {
  getApiUrl,
  initApiUrl,
  markEndpointResponded,
  switchToNextFallback,
  trackRequestEnd,
  trackRequestStart,
} from './apiLines';
import { quietConsole } from './quietConsole';
import { createRequestId, REQUEST_ID } from './requestId';
import { createSessionExpiredError, handleSessionExpired, refreshSession } from './sessionExpiry';

export { createSessionExpiredError, isSessionExpiredError, onSessionExpired } from './sessionExpiry';

/** `params`, `timeout` in milliseconds, `headers`, an abort `signal`, and `data` for the body of a delete. */
export type RequestOptions = Pick<
  AxiosRequestConfig,
  'params' | 'timeout' | 'headers' | 'signal' | 'data' | 'responseType' | 'onUploadProgress'
>;

type Reply<T> = Promise<AxiosResponse<T>>;

/**
 * Sends requests to the Corvanta service and answers with its flattened replies (see `ApiEnvelope`). A reply
 * outside 2xx rejects, with the service's own body under `response.data`.
 */
export const apiClient: ApiClient = {
  get: (path, options) => request('get', path, options),
  delete: (path, options) => request('delete', path, options),
  post: (path, data, options) => request('post', path, { ...options, data }),
  put: (path, data, options) => request('put', path, { ...options, data }),
  patch: (path, data, options) => request('patch', path, { ...options, data }),
};

// biome-ignore-start lint/suspicious/noExplicitAny: as with axios, a caller that needs no type names none.
interface ApiClient {
  get<T = any>(path: string, options?: RequestOptions): Reply<T>;
  delete<T = any>(path: string, options?: RequestOptions): Reply<T>;
  post<T = any>(path: string, data?: unknown, options?: RequestOptions): Reply<T>;
  put<T = any>(path: string, data?: unknown, options?: RequestOptions): Reply<T>;
  patch<T = any>(path: string, data?: unknown, options?: RequestOptions): Reply<T>;
}
// biome-ignore-end lint/suspicious/noExplicitAny: see above

quietConsole();

const transport = axios.create({
  baseURL: getApiUrl(),
  timeout: 60_000,
  headers: { 'Content-Type': 'application/json' },
  // The platform's cookie jar would add its own copy of the session, which outlives a sign-out.
  withCredentials: false,
});

interface ApiRequest extends AxiosRequestConfig {
  /** Who was signed in when the app asked. */
  userId: string | null;
  /** It is on its way again after a session refresh. */
  _retryAfterRefresh?: boolean;
}

function request<T>(method: string, url: string, options: RequestOptions = {}): Reply<T> {
  const headers = { [REQUEST_ID]: createRequestId(), ...options.headers };
  return send({ ...options, headers, method, url, userId: signedInUserId() });
}

async function send<T>(request: ApiRequest): Reply<T> {
  const headers = { ...request.headers, ...identityHeaders(request) };
  const baseURL = getApiUrl();
  let response: AxiosResponse;
  trackRequestStart();
  try {
    response = await transport.request({ ...request, headers, baseURL }).finally(trackRequestEnd);
  } catch (error) {
    return sendAgain(request, baseURL, error);
  }
  markEndpointResponded(baseURL);
  dropIfUserChanged(request);
  return { ...response, data: flattenEnvelope(response.data) as T };
}

function identityHeaders(request: ApiRequest): Record<string, string> {
  const { user, isLoggingOut } = useAuthStore.getState();
  if (isLoggingOut) throw new CanceledError();
  dropIfUserChanged(request);
  const cookie = getAuthCookie();
  if (!cookie && user && isAppActive()) {
    handleSessionExpired();
    throw createSessionExpiredError();
  }
  const headers = { ...sessionHeaders(cookie), 'x-client-id': getClientId() };
  try {
    return { ...headers, ...clientInfoHeaders() };
  } catch (error) {
    console.warn('[API Client] Client information left out:', error);
    return headers;
  }
}

/** Sends a failed request again where that may help, else fails with its error. */
async function sendAgain<T>(request: ApiRequest, baseURL: string, error: unknown): Reply<T> {
  if (!axios.isAxiosError(error) || axios.isCancel(error)) throw error;
  if (!error.response) {
    if (leaveLine(baseURL)) return send(request);
    throw error;
  }
  markEndpointResponded(baseURL);
  if (error.response.status !== 401 || request._retryAfterRefresh) throw error;
  const outcome = await refreshSession();
  if (outcome === 'failed') throw error;
  if (outcome === 'expired') throw createSessionExpiredError();
  return send({ ...request, _retryAfterRefresh: true });
}

let isSearching = false;

/** Whether there is another line to try; one that another request has moved on to already counts. */
function leaveLine(baseURL: string): boolean {
  if (getApiUrl() !== baseURL || switchToNextFallback()) return true;
  suspectOutage();
  // The last line may never work for this user: look for the best one, once for all that fail here.
  if (!isSearching) {
    isSearching = true;
    void initApiUrl(true).finally(() => {
      isSearching = false;
    });
  }
  return false;
}

/** A request of somebody who has left must neither go out as another user's nor fill the emptied stores. */
function dropIfUserChanged({ userId }: ApiRequest): void {
  if (userId !== null && userId !== signedInUserId()) throw new CanceledError();
}

function signedInUserId(): string | null {
  const id = useAuthStore.getState().user?.id;
  return id === undefined ? null : String(id);
}
