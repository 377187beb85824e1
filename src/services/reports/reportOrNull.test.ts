import { AxiosError } from 'axios';
import { reportOrNull } from './reportOrNull';

test('only the word of the service says that there is no report, not its trouble or a lost network', async () => {
  const ask = (status?: number) =>
    reportOrNull(Promise.reject(new AxiosError('', undefined, undefined, undefined, { status } as never)));
  await expect(ask(404)).resolves.toBeNull();
  await expect(ask(502)).rejects.toThrow();
  await expect(ask()).rejects.toThrow();
});
