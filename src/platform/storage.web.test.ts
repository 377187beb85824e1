import { appStorage } from './storage.web';

test('a browser that doesn’t open its records is left alone until the next start, also when it does so late', async () => {
  jest.useFakeTimers();
  const transaction = jest.fn();
  const request: Partial<IDBOpenDBRequest> = { result: { transaction } as unknown as IDBDatabase };
  Object.assign(globalThis, { indexedDB: { open: () => request } });
  const read = expect(appStorage.getItem('tasks')).rejects.toThrow('open');
  await jest.advanceTimersByTimeAsync(7000);
  await read;
  request.onsuccess?.call(request as IDBOpenDBRequest, new Event('success'));
  await expect(appStorage.setItem('tasks', 'none')).rejects.toThrow('open');
  expect(transaction).not.toHaveBeenCalled();
});
