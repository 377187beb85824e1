import { flushPersisted } from '@/platform/persistStorage';
import { REQUEST_ID } from '@/services/http/requestId';
import { sendOnce } from './sendOnce';

afterAll(flushPersisted);

test('only a lost answer is asked for again, also when another attempt ends late', async () => {
  const sent: string[] = [];
  const ask = (text: string, answer: () => unknown) =>
    sendOnce(
      'report',
      { text },
      async ({ moment }, { headers }) => {
        sent.push(`${headers?.[REQUEST_ID]} ${moment}`);
        return answer();
      },
      () => ({ moment: sent.length }),
    ).catch(() => undefined);
  const lost = () => Promise.reject(new Error('Network Error'));
  const refused = () => Promise.reject(new Error('No'));
  const taken = () => 'Thanks';
  for (const answer of [lost, taken, refused, taken]) await ask('One', answer);
  expect(sent).toEqual([sent[0], sent[0], sent[2], sent[3]]);
  expect(new Set(sent).size).toBe(3);

  let end = () => {};
  const late = ask('Two', () => new Promise<void>((resolve) => (end = resolve)));
  await ask('Three', lost);
  end();
  await late;
  await ask('Three', taken);
  expect(sent[6]).toBe(sent[5]);
});
