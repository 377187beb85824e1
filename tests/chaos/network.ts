import type { Life } from './life';
import type { Random } from './random';
import type { Service } from './service';

/** How a device is connected. */
export type Link = 'good' | 'bad' | 'none';

interface Question {
  method?: string;
  headers?: Headers | Record<string, string>;
  body?: string | FormData | null;
  signal?: AbortSignal;
}

type Fate =
  'arrives' | 'lost on its way' | 'arrives late' | 'answer lost' | 'never ends' | 'answered on the way';

const FATES: Record<Link, Partial<Record<Fate, number>>> = {
  good: { arrives: 1 },
  bad: {
    arrives: 10,
    'lost on its way': 3,
    'arrives late': 2,
    'answer lost': 4,
    'never ends': 1,
    'answered on the way': 2,
  },
  none: { 'lost on its way': 1 },
};

const LATEST_MS = 30_000;

/** With what others answer in the service's place: a hotel's sign-in, a host that renews it, two that can't reach it. */
const STRANGERS = [200, 404, 503, 521];
const PAGES = ['<h1>Welcome</h1>', '{"message":"no route"}'];

/** A device's way to the service, over lines of which some may be dead. */
export class Network {
  link: Link = 'good';
  readonly deadLines = new Set<string>();

  constructor(
    private readonly service: Service,
    private readonly random: Random,
    private readonly log: (line: string) => void,
  ) {}

  /** The `fetch` of one run of the app. */
  fetchOf =
    (life: Life) =>
    (address: string | URL, { method = 'GET', headers, body, signal }: Question = {}): Promise<object> => {
      const { origin, pathname, search } = new URL(address);
      return new Promise((resolve, reject) => {
        signal?.addEventListener('abort', () => reject(new DOMException('aborted', 'AbortError')));
        if (!life.goesOn()) return;
        const fate = this.deadLines.has(origin) ? 'lost on its way' : this.random.weighted(FATES[this.link]);
        const name = `${method} ${pathname}${search}`;
        const fail = () => reject(new TypeError('fetch failed'));
        const delay = fate === 'arrives late' ? this.random.below(LATEST_MS) : this.latency();
        // The app has given it up long before.
        if (fate === 'arrives late') life.after(this.latency(), fail);
        // It is out of the app's hands: what it asks for happens even if the app dies now.
        life.outlivedBy(delay, async () => {
          if (fate === 'never ends') return;
          if (fate === 'lost on its way' || !this.service.isUp) return life.after(this.latency(), fail);
          if (fate === 'answered on the way') {
            const [status, page] = [this.random.pick(STRANGERS), this.random.pick(PAGES)];
            return life.after(this.latency(), () => resolve(reply(status as number, page as string)));
          }
          if (pathname === '/health') return life.after(this.latency(), () => resolve(reply(200, '{}')));
          const sent = plain(headers);
          // Whoever sends a form writes down where its parts end.
          if (body instanceof FormData) delete sent['content-type'];
          const answer = await this.service.ask(method, pathname + search, body ?? undefined, {
            headers: sent,
          });
          this.log(`${name} → ${answer.status}${fate === 'arrives' ? '' : `, ${fate}`}`);
          life.after(this.latency(), () => {
            if (fate === 'answer lost' || this.link === 'none') fail();
            else resolve(reply(answer.status, JSON.stringify(answer.body), answer.headers));
          });
        });
      });
    };

  private latency = () => 5 + this.random.below(this.link === 'good' ? 40 : 900);
}

function plain(headers: Question['headers'] = {}): Record<string, string> {
  return { ...Object.fromEntries(new Headers(headers)), 'accept-encoding': 'identity' };
}

/** As much of a `Response` as the app reads; the whole text is there at once. */
function reply(status: number, text: string, headers = new Headers()): object {
  return {
    ok: status < 300,
    status,
    statusText: '',
    headers,
    text: async () => text,
    json: async () => JSON.parse(text),
  };
}
