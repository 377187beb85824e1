import { z } from 'zod';
import type { Area } from '../core/area';
import { htmlPage } from '../core/htmlPage';
import { onlyThisComputer } from '../core/onlyThisComputer';
import { allowsOrigin } from '../core/origins';

const googleAccount = z.object({ email: z.email(), name: z.string().trim().max(50).default('') });

/**
 * Stands in for Google's account chooser while no client id is configured. The app opens
 * `/google-accounts?origin=<its own>` in a window, which answers by `postMessage` with
 * `{ source: 'google-accounts', idToken }`, or `{ source: 'google-accounts', cancelled: true }`.
 */
export const google: Area = {
  name: 'google',
  routes(app, { googleIssuer, settings }) {
    if (!googleIssuer) return;
    app.use('/google-accounts', onlyThisComputer);
    app.post('/google-accounts', async (c) => {
      const account = googleAccount.safeParse(await c.req.json().catch(() => null));
      if (!account.success) return c.json({ error: 'An account needs an e-mail address' }, 400);
      return c.json({ idToken: await googleIssuer.issue(account.data) });
    });
    app.get('/google-accounts', (c) => {
      const origin = c.req.query('origin') ?? '';
      if (!allowsOrigin(settings, origin, c.req.header('host') ?? null)) return c.text('Unknown app', 400);
      return c.html(chooser(new URL(origin).origin));
    });
  },
};

const chooser = (origin: string) =>
  htmlPage(
    'Choose a test account',
    `<p>Google sign-in is not set up here, so this computer answers in its place.</p>
<form>
  <label>E-mail <input name="email" type="email" required autofocus value="robin@gmail.example"></label>
  <label>Name <input name="name" value="Robin"></label>
  <button>Continue</button>
  <button type="button" id="cancel">Cancel</button>
</form>
<script>
  const answer = (result) => {
    opener?.postMessage({ source: 'google-accounts', ...result }, ${JSON.stringify(origin)});
    close();
  };
  document.getElementById('cancel').onclick = () => answer({ cancelled: true });
  document.forms[0].onsubmit = async (event) => {
    event.preventDefault();
    const body = JSON.stringify(Object.fromEntries(new FormData(event.target)));
    answer(await (await fetch('/google-accounts', { method: 'POST', body })).json());
  };
</script>`,
  );
