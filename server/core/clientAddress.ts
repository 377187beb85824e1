import { getConnInfo } from '@hono/node-server/conninfo';
import type { Context } from 'hono';
import type { ServiceSettings } from './settings';

/** The service itself puts it on every request, over whatever the client made up. */
export const CLIENT_ADDRESS = 'x-client-address';

/** Whose computer asks. A proxy before the service notes it last, after whatever the client made up. */
export function clientAddress(c: Context, { publicUrl }: ServiceSettings): string {
  const noted = publicUrl && c.req.header('x-forwarded-for')?.split(',').at(-1)?.trim();
  return networkOf(noted || getConnInfo(c).remote.address || '');
}

/** Who has one address of the new kind has the 2^64 beside it, too. */
const networkOf = (address: string): string =>
  /^[\da-f]+:/i.test(address) ? (address.split('::')[0] ?? '').split(':', 4).join(':') : address;
