import type { Context } from 'hono';
import { parseBody } from 'hono/utils/body';
import { refuse } from './endpoint';

export interface Body {
  input: unknown;
  /** The same whenever the request is sent again. */
  text: string;
}

export const NO_BODY: Body = { input: {}, text: '' };

export async function readBody(c: Context, mostBytes: number): Promise<Body> {
  const type = c.req.header('content-type') ?? '';
  const bytes = Buffer.from(await c.req.arrayBuffer());
  if (bytes.length > mostBytes) throw refuse(413, 'The request is too large');
  if (type.startsWith('multipart/form-data')) {
    const form = new Request(c.req.url, { method: 'POST', headers: { 'content-type': type }, body: bytes });
    const input = await parseBody(form, { all: true }).catch(() => {
      throw refuse(400, 'The form could not be read');
    });
    const [, boundary = ''] = /boundary="?([^";]+)/.exec(type) ?? [];
    return { input, text: bytes.toString('latin1').replaceAll(boundary, '') };
  }
  const text = bytes.toString();
  if (isDeeper(text, DEEPEST_BODY)) throw refuse(400, 'The body is nested too deeply');
  try {
    return { input: text ? JSON.parse(text) : {}, text };
  } catch {
    throw refuse(400, 'The body is not JSON');
  }
}

const DEEPEST_BODY = 50;

/** JSON that is nested without end takes seconds to read, and can't be written again. */
function isDeeper(json: string, most: number): boolean {
  let depth = 0;
  let isQuoted = false;
  for (let at = 0; at < json.length; at++) {
    const sign = json[at];
    if (sign === '"') isQuoted = !isQuoted;
    else if (isQuoted) at += sign === '\\' ? 1 : 0;
    else if (sign === '[' || sign === '{') depth++;
    else if (sign === ']' || sign === '}') depth--;
    if (depth > most) return true;
  }
  return false;
}
