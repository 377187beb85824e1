import type { RequestUser } from './endpoint';

/** Sessions of the service. */
export interface Auth {
  /** Answers the auth client's own requests under `/api/v2/auth`. */
  handler(request: Request): Promise<Response>;
  findUser(headers: Headers): Promise<RequestUser | null>;
}
