import axios, { type AxiosRequestConfig, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

const JSON_HEADERS = { Accept: 'application/json, text/plain, */*', 'Content-Type': 'application/json' };
const SETTINGS = {
  timeout: 60_000,
  // The platform's cookie jar would add its own copy of the session, which outlives a sign-out.
  withCredentials: false,
  validateStatus: axios.defaults.validateStatus,
};

const forms = axios.create(SETTINGS);
const send = axios.getAdapter(axios.defaults.adapter);

/**
 * Sends a request, and fails as axios does. Only forms take its whole way: the settings and headers that it merges and
 * copies for each request take a phone longer than the request itself.
 */
export async function exchange(request: AxiosRequestConfig): Promise<AxiosResponse> {
  const { method, baseURL, url, params, data, signal, timeout = SETTINGS.timeout } = request;
  if (data instanceof FormData) return forms.request(request);
  const headers = { ...JSON_HEADERS, ...request.headers };
  const asked = {
    ...SETTINGS,
    method,
    baseURL,
    url,
    params,
    data: JSON.stringify(data),
    signal,
    timeout,
    headers,
  };
  try {
    return readJson(await send(asked as InternalAxiosRequestConfig));
  } catch (error) {
    if (axios.isAxiosError(error) && error.response) readJson(error.response);
    throw error;
  }
}

/** What is no JSON stays as it is: something on the way may have answered. */
function readJson(response: AxiosResponse): AxiosResponse {
  try {
    response.data = JSON.parse(response.data);
  } catch {}
  return response;
}
