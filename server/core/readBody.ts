import type { Context } from 'hono';
import { parseBody } from 'hono/utils/body';
import { refuse } from './endpoint';
import { isTangled } from './isTangled';

export interface Body {
  input: unknown;
  /** The same whenever the request is sent again. */
  text: string;
}

export const NO_BODY: Body = { input: {}, text: '' };

const UNREADABLE_FORM = refuse(400, 'The form could not be read');
/** A form has a few fields and pictures; each part takes its time, however short it is. */
const MOST_PARTS = 100;

export async function readBody(c: Context, mostBytes: number): Promise<Body> {
  const type = c.req.header('content-type') ?? '';
  const bytes = Buffer.from(await c.req.arrayBuffer());
  if (bytes.length > mostBytes) throw refuse(413, 'The request is too large');
  if (type.startsWith('multipart/form-data')) {
    const [, boundary] = /boundary="?([^";]+)/.exec(type) ?? [];
    const text = bytes.toString('latin1');
    if (!boundary || text.split(boundary, MOST_PARTS).length === MOST_PARTS) throw UNREADABLE_FORM;
    const form = new Request(c.req.url, { method: 'POST', headers: { 'content-type': type }, body: bytes });
    const input = await parseBody(form, { all: true }).catch(() => {
      throw UNREADABLE_FORM;
    });
    return { input, text: text.replaceAll(boundary, '') };
  }
  const text = bytes.toString();
  if (isTangled(text)) throw refuse(400, 'The body is nested too deeply or has too many parts');
  try {
    return { input: text ? JSON.parse(text) : {}, text };
  } catch {
    throw refuse(400, 'The body is not JSON');
  }
}
