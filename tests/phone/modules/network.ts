import { WebSocket } from 'ws';
import type { Device } from '../device';
import { SharedObject } from '../expoClasses';
import { FILE_BYTES } from './photos';

/** The address that the tested bundle has for the service; the phone leads it to the test's own. */
export const SERVICE_ADDRESS = 'http://service.test';

type Headers = [name: string, value: string][];

/** Both ways of the app to ask the service, its live connection, and what the phone says of its network. */
export const network = (device: Device) => ({
  ExpoFetchModule: {
    NativeResponse: FetchedResponse,
    NativeRequest: class NativeRequest extends SharedObject {
      private readonly stop = new AbortController();

      constructor(private readonly response: FetchedResponse) {
        super();
      }

      async start(url: string, { method, headers }: { method: string; headers: Headers }, body?: Uint8Array) {
        this.response.answer = await request(device, url, {
          method,
          headers,
          body,
          signal: this.stop.signal,
        });
        return this.response;
      }

      cancel(): void {
        this.stop.abort();
      }
    },
  },
  Networking: {
    sendRequest(
      method: string,
      url: string,
      id: number,
      headers: Headers,
      data: { string?: string; base64?: string; formData?: FormPart[] } | null,
    ) {
      const { app } = device;
      const form = data?.formData && formOf(data.formData);
      const body = form ?? (data?.base64 ? Buffer.from(data.base64, 'base64') : data?.string);
      // The sender of a form knows alone what stands between its parts.
      const sent = form ? headers.filter(([name]) => name.toLowerCase() !== 'content-type') : headers;
      request(device, url, { method, headers: sent, body }).then(
        ({ status, url: address, headers: answered, body: received }) => {
          app?.hear('didReceiveNetworkResponse', [id, status, Object.fromEntries(answered), address]);
          app?.hear('didReceiveNetworkData', [id, received.toString()]);
          app?.hear('didCompleteNetworkResponse', [id, null, false]);
        },
        (error: Error) => app?.hear('didCompleteNetworkResponse', [id, error.message, false]),
      );
    },
    abortRequest() {},
    clearCookies() {},
  },
  WebSocketModule: webSockets(device),
  ExpoNetwork: {
    getNetworkStateAsync: async () => ({
      type: device.service ? 'WIFI' : 'NONE',
      isConnected: device.service !== null,
      isInternetReachable: device.service !== null,
    }),
    getIpAddressAsync: async () => (device.service ? '192.168.0.2' : '0.0.0.0'),
    isAirplaneModeEnabledAsync: async () => false,
  },
});

interface FormPart {
  fieldName: string;
  string?: string;
  /** Of a file. */
  uri?: string;
  name?: string;
  type?: string;
}

function formOf(parts: FormPart[]): FormData {
  const form = new FormData();
  for (const { fieldName, string = '', uri, name, type } of parts) {
    if (uri) form.append(fieldName, new Blob([FILE_BYTES], { type }), name);
    else form.append(fieldName, string);
  }
  return form;
}

interface Answer {
  status: number;
  statusText: string;
  url: string;
  redirected: boolean;
  headers: Headers;
  body: Buffer;
}

const FOUND = {
  status: 200,
  statusText: 'OK',
  redirected: false,
  headers: [['content-type', 'application/json']] as Headers,
};

class FetchedResponse extends SharedObject {
  answer: Answer = { status: 0, statusText: '', url: '', redirected: false, headers: [], body: Buffer.of() };

  get status() {
    return this.answer.status;
  }
  get statusText() {
    return this.answer.statusText;
  }
  get url() {
    return this.answer.url;
  }
  get redirected() {
    return this.answer.redirected;
  }
  get _rawHeaders() {
    return this.answer.headers;
  }
  get bodyUsed() {
    return false;
  }
  async arrayBuffer() {
    return Uint8Array.from(this.answer.body).buffer;
  }
  async text() {
    return this.answer.body.toString();
  }
  async startStreaming() {
    return Uint8Array.from(this.answer.body);
  }
  cancelStreaming(): void {}
}

interface Asked {
  method: string;
  headers: Headers;
  body?: string | Uint8Array | FormData;
  signal?: AbortSignal;
}

async function request(device: Device, url: string, { method, body, ...asked }: Asked): Promise<Answer> {
  const known = device.service && device.elsewhere.get(url);
  if (known) return { ...FOUND, url, body: Buffer.from(JSON.stringify(known)) };
  const canHaveBody = !/^(GET|HEAD)$/.test(method);
  const response = await fetch(addressOf(device, url), {
    method,
    body: canHaveBody ? (body as BodyInit) : undefined,
    ...asked,
  }).catch((error: Error) => {
    throw new Error(`Network request failed: ${error.message}`);
  });
  const { status, statusText, redirected, headers } = response;
  const received = Buffer.from(await response.arrayBuffer());
  const sent = typeof body === 'string' ? body : undefined;
  device.onAnswer({ method, url, status, text: String(received), sent });
  return { status, statusText, redirected, url, headers: [...headers], body: received };
}

/**
 * The phone reaches the test's service, and nothing on the internet, so that no test depends on the internet. The service may call
 * itself by its own address.
 */
function addressOf({ service }: Device, url: string): string {
  const { origin, pathname, search } = new URL(url.replace(/^ws/, 'http'));
  if (!service || ![SERVICE_ADDRESS, new URL(service).origin].includes(origin))
    throw new Error(`Unable to resolve host "${origin}"`);
  return service + pathname + search;
}

function webSockets(device: Device) {
  const open = new Map<number, WebSocket>();
  return {
    connect(url: string, protocols: string[] | null, options: { headers?: object } | null, id: number) {
      const { app } = device;
      let address: string;
      try {
        address = addressOf(device, url).replace(/^http/, 'ws');
      } catch (error) {
        app?.start(() => app?.hear('websocketFailed', { id, message: String(error) }), 0);
        return;
      }
      const socket = new WebSocket(address, protocols ?? [], { headers: { ...options?.headers } });
      open.set(id, socket);
      app?.onEnd(() => socket.terminate());
      socket.on('open', () => app?.hear('websocketOpen', { id, protocol: socket.protocol }));
      socket.on('message', (data: Buffer, isBinary) => {
        app?.hear('websocketMessage', {
          id,
          type: isBinary ? 'binary' : 'text',
          data: data.toString(isBinary ? 'base64' : 'utf8'),
        });
        device.liveMessages++;
      });
      socket.on('close', (code, reason) =>
        app?.hear('websocketClosed', { id, code, reason: String(reason) }),
      );
      socket.on('error', ({ message }) => app?.hear('websocketFailed', { id, message }));
    },
    send: (text: string, id: number) => open.get(id)?.send(text),
    sendBinary: (base64: string, id: number) => open.get(id)?.send(Buffer.from(base64, 'base64')),
    ping: (id: number) => open.get(id)?.ping(),
    close: (code: number, reason: string, id: number) => open.get(id)?.close(code, reason),
  };
}
