import { apiClient } from '@/services/http/apiClient';
import { requestTranslatorRoom } from './translatorRoom';

jest.mock('@/platform/voiceRoom', () => ({}));
jest.mock('@/services/http/apiClient', () => ({ apiClient: { post: jest.fn() } }));

test.each([
  ['a room', { url: 'wss://a', token: 't' }, { kind: 'ready', url: 'wss://a', token: 't' }],
  ['a reply without a token', { url: 'wss://a' }, { kind: 'unavailable' }],
  [
    'a refusal of this account',
    Object.assign(new Error(), { response: { status: 403 } }),
    { kind: 'forbidden' },
  ],
  ['a dead line', new Error('offline'), { kind: 'unavailable' }],
])('the service answers the translator with %s', async (_, answer, result) => {
  jest.spyOn(console, 'warn').mockReturnValue();
  const post = jest.mocked(apiClient.post);
  if (answer instanceof Error) post.mockRejectedValue(answer);
  else post.mockResolvedValue({ data: answer } as never);
  expect(await requestTranslatorRoom({ languages: { me: 'zh', them: 'en' }, autoPlay: 'off' })).toEqual(
    result,
  );
});
