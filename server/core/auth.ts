import type { RequestUser } from './endpoint';

interface NewAccount {
  email: string;
  name?: string;
  timezone?: string | null;
  preferredLanguage?: string | null;
}

/** Accounts and sessions of the service. */
export interface Auth {
  /** Answers the auth client's own requests under `/api/v2/auth`. */
  handler(request: Request): Promise<Response>;
  /** Whose session the headers carry, as a cookie or as a bearer token. */
  findUser(headers: Headers): Promise<RequestUser | null>;
  hasSession(sessionId: string): boolean;
  /** Makes an account whose address counts as verified, and answers its id. */
  createAccount(account: NewAccount): Promise<string>;
  /** Signs in without a code, for the test aids. */
  signIn(email: string): Promise<{ token: string; cookie: string }>;
  /** Counts a mail that a user asks for, and answers the seconds to wait if that is one too many. */
  countMail(userId: string, headers: Headers): number;
  /** Mails the link that verifies an address. */
  sendVerificationMail(headers: Headers, email: string): Promise<void>;
  /** Mails the links that have to be opened before another address counts. */
  changeEmail(headers: Headers, newEmail: string): Promise<void>;
}
