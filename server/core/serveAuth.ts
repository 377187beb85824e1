import type { Context, Hono } from 'hono';
import type { Service } from './area';
import { refuse } from './endpoint';
import { serviceUrlOf, withFilesAt } from './ownFiles';
import { type Answer, type Replies, requestKey } from './replies';
import { envelope, respond } from './serveEndpoints';

/** Hands the auth client's requests to the session library; one that is sent again gets its first answer here too. */
export function serveAuth(app: Hono, { auth, settings }: Service, replies: Replies): void {
  app.on(['GET', 'POST'], '/api/v2/auth/*', async (c) => {
    const { method, url } = c.req;
    const { headers } = c.req.raw;
    const body = method === 'POST' ? await c.req.text() : undefined;

    // A session that the request itself has ended, as a change of password does, is known by its token only.
    const findAsker = async () => (await auth.findUser(headers))?.id ?? credentials(c);
    const answer = await replies.onceSlowly(
      async () => requestKey(c, await findAsker(), body ?? ''),
      async () => toAnswer(await auth.handler(new Request(url, { method, headers, body }))),
    );
    return respond({ ...answer, body: withFilesAt(serviceUrlOf(c, settings), answer.body) });
  });
}

const credentials = (c: Context): string => c.req.header('authorization') ?? c.req.header('cookie') ?? '';

async function toAnswer(given: Response): Promise<Answer> {
  // The library says nothing of its own failures, and clients take what isn't JSON for a stranger's.
  const response =
    given.status === 500 && !given.body
      ? envelope(refuse(500, 'Something went wrong on the service'))
      : given;
  return { status: response.status, headers: [...response.headers], body: await response.text() };
}
