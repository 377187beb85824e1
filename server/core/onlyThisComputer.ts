import { getConnInfo } from '@hono/node-server/conninfo';
import type { MiddlewareHandler } from 'hono';
import { isLoopbackHost } from './settings';

/** Also keeps out web pages whose own name was made to lead to this computer. */
export const onlyThisComputer: MiddlewareHandler = async (c, next) => {
  const { hostname } = new URL(c.req.url);
  const { address = '' } = getConnInfo(c).remote;
  if (!isLoopbackHost(hostname) || !isLoopbackHost(address.replace('::ffff:', ''))) return c.notFound();
  await next();
};
