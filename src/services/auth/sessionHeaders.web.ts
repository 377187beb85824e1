import { getAuthToken } from './authCookie';

/** A browser refuses a `Cookie` header, so the session travels as the token that the cookie holds. */
export function sessionHeaders(cookie: string): Record<string, string> {
  return cookie ? { Authorization: `Bearer ${getAuthToken()}` } : {};
}

/** Its WebSockets take no headers at all, so there the token is part of the handshake. */
export function socketAuth(cookie: string): {
  auth: { token?: string };
  extraHeaders?: Record<string, string>;
} {
  return { auth: cookie ? { token: getAuthToken() } : {} };
}
