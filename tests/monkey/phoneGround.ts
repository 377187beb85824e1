import { readFileSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';
import { Script } from 'node:vm';
import { phoneBundle } from '../../scripts/build-phone.mjs';
import { testServer } from '../../server/testServer';
import { USERS_ZONE } from '../../server/testZones';
import { i18n } from '../../src/i18n/i18n';
import { Phone } from '../phone/phone';
import { aboutAnswer, isBadStatus, tellReported } from './faults';
import { lookAtPhone, screenStack } from './lookAtPhone';
import type { Game, Playground, Sight, Step, TellFault } from './playground';

// The phone's clock is that of this process, and so that of a service beside it.
process.env.TZ = USERS_ZONE;

/** An app that is still drawn after this time is drawn without end. */
const DRAWING_MS = 10_000;
const REST_MS = 60;

/** The Android phone that is played in node. It has no layout, so what is covered can be pressed there, too. */
export async function openPhoneGround({ scene }: Game, tellFault: TellFault): Promise<Playground> {
  const server = await testServer({ chatPace: 0 });
  const bundle = new Script(readFileSync(phoneBundle(), 'utf8'), { filename: 'app.js' });
  let phone = new Phone(bundle);
  /** How often back has led out of the app. */
  let exits = 0;

  const tellRejection = (error: unknown) =>
    tellFault('rejection', String((error as Error | undefined)?.stack ?? error).slice(0, 1500));
  process.on('unhandledRejection', tellRejection);

  const tellErrors = () => {
    for (const error of phone.errors.splice(0)) tellFault('error', String(error.stack).slice(0, 1500));
  };

  const look = (): Sight => {
    const sight = lookAtPhone(phone);
    return { ...sight, picture: `${exits} ${sight.picture}` };
  };

  const rest = async (): Promise<Sight> => {
    for (const end = Date.now() + DRAWING_MS; ; ) {
      const drawings = phone.app?.renderer.drawings;
      await setTimeout(REST_MS);
      // Who speaks sees it all the time.
      if (drawings === phone.app?.renderer.drawings || phone.listeners.size > 0) break;
      if (Date.now() > end) {
        tellFault('busy', `${phone.address} is drawn without end`);
        break;
      }
    }
    if (phone.isActive) return look();
    exits++;
    phone.open();
    return rest();
  };

  const deeds: Playground['deeds'] = {
    back: () => phone.back(),
    async leave({ ms }) {
      phone.leave();
      await setTimeout(ms);
      if (phone.listeners.size > 0 && ms && ms > 1000) tellFault('microphone', 'listens in the background');
      phone.open();
    },
    end() {
      phone.end();
      phone.open();
    },
    async network({ online }) {
      phone.service = online ? server.url : null;
      // What was connected before stays so without this.
      if (!online) await server.ask('POST', '/test/sockets/cut');
    },
    weak: ({ fault }) => server.ask('POST', '/test/faults', fault),
    turn({ wide }) {
      const [width, height] = wide && phone.turns ? [891, 411] : [411, 891];
      const screen = { width, height, scale: 2.625, fontScale: 1 };
      phone.app?.hear('didUpdateDimensions', { window: screen, screen });
    },
    dark({ scheme = 'light' }) {
      phone.colorScheme = scheme;
      phone.app?.hear('appearanceChanged', { colorScheme: scheme });
    },
    link: ({ to }) => phone.open(`corvanta:/${to}`),
  };

  return {
    deeds,
    get isOnline() {
      return phone.service !== null;
    },
    failedScreen: i18n.t('errors.screen_failed'),
    backAlwaysLeads: true,
    look: async () => look(),
    rest,
    async begin(address) {
      tellErrors();
      phone.end();
      phone = new Phone(bundle);
      phone.service = server.url;
      phone.onAnswer = ({ method, url, status, text, sent }) => {
        if (isBadStatus(status)) tellFault('request', aboutAnswer(method, url, status, text), { sent });
      };
      const { token } = await server.seed(scene);
      const session = { 'better-auth.session_token': { value: token, expires: null } };
      phone.secrets.set('corvanta_auth_cookie', JSON.stringify(session));
      phone.open(address ? `corvanta:/${address}` : null);
      await phone.until('the first screen', () => phone.address !== null && !phone.isSplashShown);
    },
    async inspect({ do: deed, on }: Step) {
      tellErrors();
      const [under, top] = screenStack(phone).slice(-2);
      if (deed === 'pressTwice' && top && top === under) tellFault('twice', `"${on}" opens ${top} twice`);
    },
    async close() {
      tellErrors();
      await tellReported(server, tellFault);
      phone.end();
      process.off('unhandledRejection', tellRejection);
      await server.close();
    },
  };
}
