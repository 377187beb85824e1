import { AxiosError, type AxiosResponse } from 'axios';
import { apiClient } from '@/services/http/apiClient';
import { namedRequest } from '@/sync/writeHandlers';
import { messageDeleteWrite } from './deleteMessage';

test('a message that another device has deleted too is gone, as was wanted', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const gone = { status: 404, data: {} } as AxiosResponse;
  jest.spyOn(apiClient, 'delete').mockRejectedValue(new AxiosError('', '', undefined, undefined, gone));
  await messageDeleteWrite.send({ conversationId: 'c', messageId: 'm' }, namedRequest('w1'));
});
