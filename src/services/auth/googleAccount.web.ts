import { clock } from '@/platform/clock';
import { config } from '@/platform/config';
import { getApiUrl } from '@/services/http/apiLines';
import type { GoogleChoice, GoogleGrant } from './googleAccount';

const LOOK_EVERY_MS = 300;

interface Answer {
  source?: string;
  idToken?: string;
  cancelled?: boolean;
}

/** Whoever chooses an account there grants all of it. */
export async function grantGoogleScope(_scope: string): Promise<GoogleGrant | null> {
  const choice = await chooseGoogleAccount();
  return choice.type === 'success' ? { accessToken: choice.idToken ?? '', serverAuthCode: null } : null;
}

/**
 * Has the user choose an account in a window of the local service, which stands in for Google. It answers with a
 * message; closing the window is a choice too.
 */
export function chooseGoogleAccount(): Promise<GoogleChoice> {
  const service = new URL(getApiUrl()).origin;
  const page = `${service}/google-accounts?origin=${encodeURIComponent(window.location.origin)}`;
  const chooser = config.googleClientId ? null : window.open(page, 'google-accounts', 'width=420,height=560');
  if (!chooser) return Promise.reject(new Error('No window to choose a Google account in'));
  return new Promise((resolve) => {
    const end = (choice: GoogleChoice) => {
      clock.clearInterval(look);
      window.removeEventListener('message', hear);
      resolve(choice);
    };
    const hear = ({ source, origin, data }: MessageEvent<Answer | null>) => {
      if (source !== chooser || origin !== service || data?.source !== 'google-accounts') return;
      end(data.cancelled ? { type: 'cancelled' } : { type: 'success', idToken: data.idToken ?? null });
    };
    const look = clock.setInterval(() => {
      if (chooser.closed) end({ type: 'cancelled' });
    }, LOOK_EVERY_MS);
    window.addEventListener('message', hear);
  });
}
