import { z } from 'zod';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, refuse } from '../../core/endpoint';
import { desktopTokens } from './desktopTokens';
import { pairings } from './pairings';

/** How a desktop is linked to an account. */
export function deviceEndpoints({ db }: Service): Endpoint[] {
  const tokens = desktopTokens(db);
  const codes = pairings(db);
  return [
    endpoint({
      method: 'POST',
      path: '/api/devices/generate-user-token',
      handle: ({ user }) => ({ token: tokens.renew(user.id) }),
    }),
    endpoint({
      method: 'GET',
      path: '/api/devices/has-desktop-token',
      handle: ({ user }) => ({ hasToken: tokens.find(user.id) !== null }),
    }),
    endpoint({
      method: 'GET',
      path: '/api/devices/desktop-token',
      handle: ({ user }) => ({ token: tokens.find(user.id) }),
    }),
    endpoint({
      method: 'POST',
      path: '/api/devices/pairing/confirm',
      body: z.object({ sessionId: z.string().min(1).max(200) }),
      handle({ user, body }) {
        if (!codes.confirm(body.sessionId)) throw refuse(404, 'This code is no longer valid');
        return { token: tokens.find(user.id) ?? tokens.renew(user.id) };
      },
    }),
  ];
}
