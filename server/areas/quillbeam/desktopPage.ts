import type { Hono } from 'hono';
import { qrPath } from '../../../src/domain/photo/qrPath';
import { QUILLBEAM_DESKTOP_PATH } from '../../../src/domain/quillbeam/desktopPath';
import { pairingCode } from '../../../src/domain/quillbeam/pairingCode';
import type { Service } from '../../core/area';
import { htmlPage } from '../../core/htmlPage';
import { desktopTokens } from './desktopTokens';
import { pairings } from './pairings';

/** In place of the program on the desktop: a page that is linked as that is, by its code or by a token. */
export function serveDesktopPage(app: Hono, { db }: Service): void {
  const codes = pairings(db);
  const tokens = desktopTokens(db);
  app.get(QUILLBEAM_DESKTOP_PATH, (c) => c.html(desktopPage(codes.begin())));
  app.get(`${QUILLBEAM_DESKTOP_PATH}/:sessionId`, (c) =>
    c.json({ isLinked: codes.isConfirmed(c.req.param('sessionId')) }),
  );
  app.post(`${QUILLBEAM_DESKTOP_PATH}/token`, async (c) =>
    c.json({ isLinked: tokens.isKnown((await c.req.text()).trim()) }),
  );
}

/** Readers want a light ground around the code. */
const MARGIN = 4;

function desktopPage(sessionId: string): string {
  const { path, size } = qrPath(pairingCode(sessionId));
  const box = `${-MARGIN} ${-MARGIN} ${size + 2 * MARGIN} ${size + 2 * MARGIN}`;
  return htmlPage(
    'Quillbeam Desktop',
    `<div id="link">
  <p>Scan this code in Corvanta, under Work.</p>
  <svg role="img" aria-label="Pairing code" viewBox="${box}" style="display: block; width: 280px; margin: 24px auto; background: #fff; border-radius: 12px"><path d="${path}" /></svg>
  <form>
    <label>Or paste the token that Corvanta has generated <input name="token" autocomplete="off" required></label>
    <button>Connect</button>
  </form>
</div>
<p role="status"></p>
<script>
  const path = '${QUILLBEAM_DESKTOP_PATH}/';
  const say = (text) => { document.querySelector('[role=status]').textContent = text; };
  const take = async (request) => {
    const { isLinked } = await (await request).json();
    if (!isLinked) return false;
    clearInterval(looking);
    document.getElementById('link').hidden = true;
    say('Connected. What you write in Corvanta is worked on here.');
    return true;
  };
  const looking = setInterval(() => take(fetch(path + '${sessionId}')).catch(() => {}), 1000);
  document.forms[0].onsubmit = async (event) => {
    event.preventDefault();
    const body = event.target.token.value;
    if (!(await take(fetch(path + 'token', { method: 'POST', body })))) say('This token is not valid.');
  };
</script>`,
  );
}
