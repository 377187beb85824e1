import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { signedInUserId } from '@/store/account/auth';
import { loadTransport } from './loadTransport';
import { quietConsole } from './quietConsole';
import { createRequestId, REQUEST_ID } from './requestId';

/**
 * `params`, `timeout` in milliseconds, `headers`, an abort `signal`, `data` for the body of a delete, and
 * `onUploadProgress` for a form.
 */
export type RequestOptions = Pick<
  AxiosRequestConfig,
  'params' | 'timeout' | 'headers' | 'signal' | 'data' | 'onUploadProgress'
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

async function request<T>(method: string, url: string, options: RequestOptions = {}): Reply<T> {
  const headers = { [REQUEST_ID]: createRequestId(), ...options.headers };
  const asked = { ...options, headers, method, url, userId: signedInUserId() };
  const { send } = await loadTransport().catch((cause) => {
    throw new Error('Network Error', { cause });
  });
  return send(asked);
}
