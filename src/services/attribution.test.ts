import { reportSignupAttribution } from './attribution';
import { apiClient } from './http/apiClient';

jest.mock('./http/apiClient', () => ({ apiClient: { post: jest.fn() } }));
const post = jest.mocked(apiClient.post);

test('the report is repeated until the service has accepted it, and then never sent again', async () => {
  post.mockRejectedValueOnce(new Error('offline'));
  post.mockResolvedValueOnce({ data: { success: false } } as never);
  post.mockResolvedValue({ data: { success: true } } as never);
  for (let signIn = 1; signIn <= 5; signIn++) await reportSignupAttribution();
  expect(post).toHaveBeenCalledTimes(3);
});
