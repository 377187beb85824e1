import type { Href } from 'expo-router';
import { openOnce } from './openOnce';

test('an address opens once, however many taps come at once, and again as soon as it was left', () => {
  jest.useFakeTimers();
  const opened: unknown[] = [];
  const router = { push: (href: Href) => void opened.push(href), back: () => {} };
  openOnce(router);
  const task = { pathname: '/task/[id]', params: { id: '5' } } as const;
  for (const href of [task, { ...task }, '/habits', '/habits'] as Href[]) router.push(href);
  expect(opened).toEqual([task, '/habits']);
  jest.advanceTimersByTime(1000);
  router.push('/habits');
  expect(opened).toHaveLength(3);
  router.back();
  router.push('/habits');
  expect(opened).toHaveLength(4);
});
