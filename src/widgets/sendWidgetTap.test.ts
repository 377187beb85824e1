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

test.each([200, 404])(
  'a tap goes over the line that worked last, and counts only when taken: %d',
  async (status) => {
    const ask = jest.spyOn(globalThis, 'fetch').mockResolvedValue({ ok: status === 200, status } as Response);
    expect(await sendWidgetTap('PUT', '/api/tasks/7', {})).toBe(status === 200);
    expect(ask.mock.lastCall?.[0]).toBe('https://worked.example/api/tasks/7');
  },
);
