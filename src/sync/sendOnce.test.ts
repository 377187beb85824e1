import { flushPersisted } from '@/platform/persistStorage';
import { REQUEST_ID } from '@/services/http/requestId';
import { sendOnce } from './sendOnce';

afterAll(flushPersisted);

test('only a lost answer is asked for again, also when another attempt ends late', async () => {
  const names: unknown[] = [];
  const ask = (text: string, answer: () => unknown) =>
    sendOnce('report', { text }, async (_, { headers }) => {
      names.push(headers?.[REQUEST_ID]);
      return answer();
    }).catch(() => undefined);
  const lost = () => Promise.reject(new Error('Network Error'));
  const refused = () => Promise.reject(new Error('No'));
  const taken = () => 'Thanks';
  for (const answer of [lost, taken, refused, taken]) await ask('One', answer);
  expect(names).toEqual([names[0], names[0], names[2], names[3]]);
  expect(new Set(names).size).toBe(3);

  let end = () => {};
  const late = ask('Two', () => new Promise<void>((resolve) => (end = resolve)));
  await ask('Three', lost);
  end();
  await late;
  await ask('Three', taken);
  expect(names[6]).toBe(names[5]);
});
