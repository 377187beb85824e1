import { buildBatchedModelContent } from './chatSends';

test('messages sent in a row become one numbered text, a single one stays as it is', () => {
  const images = [{ url: 'https://a/1' }, { url: 'https://a/2' }];
  const entries = [
    { content: 'a', options: {} },
    { content: ' b ', options: {} },
    { content: 'c', options: { images } },
    { content: '', options: { images: images.slice(1) } },
  ];
  expect(buildBatchedModelContent(entries).split('\n').slice(1)).toEqual([
    '1. a',
    '2. b',
    '3. c [2 images attached]',
    '4. [1 image attached]',
  ]);
  expect(buildBatchedModelContent(entries.slice(1, 2))).toBe(' b ');
});
