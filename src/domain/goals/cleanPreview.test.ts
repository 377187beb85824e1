import { cleanPreview } from './cleanPreview';

test.each([
  ['# Title\n- [x] done\n- [ ] open\n\n> quote\n* item', 'Title · done · open · quote · item'],
  ['#\n- [X] shouted', '# · [X] shouted'],
  ['## \n- \n   ', ''],
  ['#hash and - dash', '#hash and - dash'],
])('%j becomes %j', (text, preview) => {
  expect(cleanPreview(text)).toBe(preview);
});
