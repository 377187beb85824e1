import { signJWT, verifyJWT } from 'better-auth/crypto';

const ISSUER = 'corvanta-test-issuer';
const AUDIENCE = 'corvanta-local';

/** Stands in for Google's accounts while no client id is configured; its tokens are checked like real ones. */
export interface GoogleIssuer {
  issue(account: { email: string; name: string }): Promise<string>;
  verify(token: string): Promise<boolean>;
}

export function createGoogleIssuer(secret: string): GoogleIssuer {
  return {
    issue: ({ email, name }) =>
      signJWT(
        { iss: ISSUER, aud: AUDIENCE, sub: email.toLowerCase(), email, email_verified: true, name },
        secret,
        600,
      ),
    async verify(token) {
      const claims = await verifyJWT<{ iss?: string; aud?: string }>(token, secret);
      return claims?.iss === ISSUER && claims.aud === AUDIENCE;
    },
  };
}
