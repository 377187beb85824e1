import { apiClient } from '@/services/http/apiClient';
import { captureWrite } from './captureWrite';

test('photos of a meal that had to wait belong to the day on which they were taken', async () => {
  const post = jest.spyOn(apiClient, 'post');
  post.mockResolvedValue({
    data: { success: true, conversation: { id: 'meal' }, response: 'Logged' },
  } as never);
  const saidAt = Date.UTC(2026, 2, 5, 19);
  const images = [{ url: 'https://corvanta.example/dinner.jpg' }];
  const capture = {
    captureId: 'c',
    messageId: 'm',
    source: 'meal',
    content: 'My dinner',
    images,
    saidAt,
  } as const;
  await captureWrite.send({ ...capture }, { headers: { 'x-request-id': 'r' }, signal: undefined });
  const timestamp = new Date(saidAt).toString();
  expect(post.mock.lastCall?.[1]).toMatchObject({ timestamp });
});
