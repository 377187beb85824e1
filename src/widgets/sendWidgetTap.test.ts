import { sendWidgetTap } from './sendWidgetTap';

jest.mock('@/services/auth/authCookie', () => ({ getAuthCookie: () => 'session=1' }));
jest.mock('@/services/http/activeLine', () => ({
  isSelectionOn: () => true,
  hasActiveLine: () => false,
  getApiUrl: () => 'https://first.example',
}));
jest.mock('@/services/http/storedLine', () => ({
  readEndpointCache: async () => ({ url: 'https://worked.example' }),
}));

test.each([
  [200, '{"success":true,"data":null}', true],
  [404, '{"success":false,"data":null}', false],
  [200, '<h1>Welcome to our hotel</h1>', false],
])(
  'a tap goes over the line that worked last, and counts only when the service has taken it: %d %s',
  async (status, body, isTaken) => {
    const answer = { ok: status === 200, status, json: async () => JSON.parse(body) };
    const ask = jest.spyOn(globalThis, 'fetch').mockResolvedValue(answer as Response);
    expect(await sendWidgetTap('PUT', '/api/tasks/7', {})).toBe(isTaken);
    expect(ask.mock.lastCall?.[0]).toBe('https://worked.example/api/tasks/7');
  },
);
