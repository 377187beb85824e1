import { getConnInfo } from '@hono/node-server/conninfo';
import type { Context } from 'hono';
import type { ServiceSettings } from './settings';

/** The service itself puts it on requests for the session library. */
export const CLIENT_ADDRESS = 'x-client-address';

/** Whose computer asks. A proxy before the service notes it last, after whatever the client made up. */
export function clientAddress(c: Context, { publicUrl }: ServiceSettings): string {
  const noted = publicUrl && c.req.header('x-forwarded-for')?.split(',').at(-1)?.trim();
  return noted || getConnInfo(c).remote.address || '';
}
