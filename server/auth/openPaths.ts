import { createRateLimit } from '../core/rateLimit';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** Answers 0, or the seconds to wait: `whom` is the address or the user that it is about. */
type Limit = (whom: string, computer: string) => number;

/**
 * Every path of the session library that the service answers, with its limit; all others are refused. The library
 * brings many more, with each version, and older names for the same.
 */
export function openPaths(): Readonly<Record<string, Limit | null>> {
  const computers = createRateLimit(600, HOUR);
  const atMost = (perMinute: number, perDay: number, perDayOfAll?: number): Limit => {
    const now = createRateLimit(perMinute, MINUTE);
    const today = createRateLimit(perDay, 24 * HOUR);
    const ofAll = perDayOfAll ? createRateLimit(perDayOfAll, 24 * HOUR) : () => 0;
    // Mostly by address and computer: a stranger who tries an address locks nobody out of it.
    return (whom, computer) => {
      const both = `${whom} ${lineOf(computer)}`;
      return computers(computer) || now(both) || today(both) || ofAll(whom);
    };
  };
  const mails = atMost(3, 30, 300);
  // Each code takes five tries, but there is always another code. Those that are mailed limit what all computers can
  // guess together, so that strangers' guesses keep no owner out.
  const codes = atMost(10, 50);
  const passwords = atMost(10, 200, 2000);
  return {
    '/get-session': null,
    '/sign-out': null,
    '/sign-up/email': mails,
    '/sign-in/email': passwords,
    '/sign-in/social': null,
    '/sign-in/email-otp': codes,
    '/email-otp/send-verification-otp': mails,
    '/email-otp/request-password-reset': mails,
    '/email-otp/reset-password': codes,
    '/send-verification-email': mails,
    '/verify-email': null,
    '/change-email': mails,
    '/change-password': passwords,
  };
}

/** Who has a line of the new kind may have 2^16 networks on it. */
const lineOf = (computer: string): string => computer.split(':', 3).join(':');
