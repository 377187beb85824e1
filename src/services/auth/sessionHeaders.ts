/** What proves the session to the service over HTTP. */
export function sessionHeaders(cookie: string): Record<string, string> {
  return cookie ? { Cookie: cookie } : {};
}

/** The same for the handshake of the live connection, as options of the socket. */
export function socketAuth(cookie: string): {
  auth: { token?: string };
  extraHeaders?: Record<string, string>;
} {
  return { auth: {}, extraHeaders: sessionHeaders(cookie) };
}
