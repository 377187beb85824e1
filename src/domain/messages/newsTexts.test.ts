/*
 * Checks which texts and addresses a news message yields, above all where a part is missing or a
 * language isn't offered.
 */
import { coverOf, guideAddress, newsText, postAddress } from './newsTexts';
import type { SystemMessage } from './systemMessage';

const post = (more: Partial<SystemMessage>) =>
  ({
    type: 'BLOG',
    linkType: 'EXTERNAL',
    linkUrl: 'https://a.example/blog/small?x=1',
    ...more,
  }) as SystemMessage;

// The cover needs only the type and a "/blog/" address, so an internal link still has one, while
// opening the post also needs "EXTERNAL". The slug ends before "?", and an address without
// "/blog/" comes back unchanged.
test.each([
  [{}, 'https://a.example/images/blog/small/cover.webp', 'https://a.example/zh-HK/blog/small?x=1'],
  [{ linkUrl: 'https://a.example/news' }, null, 'https://a.example/news'],
  [{ linkType: 'INTERNAL' }, 'https://a.example/images/blog/small/cover.webp', null],
  [{ type: 'FEATURE' }, null, null],
  [{ linkUrl: null }, null, null],
] as const)('a post %j has the cover %s and opens %s', (more, cover, address) => {
  expect(coverOf(post(more))).toBe(cover);
  expect(postAddress(post(more), 'zh-HK')).toBe(address);
});

test('a text without a translation is English, and one without English as it was written', () => {
  // The empty Japanese text counts as missing, so English takes its place.
  const message = { title: 'Grundtext', titleI18n: { en: 'English', ja: '' } } as never;
  expect(newsText(message, 'title', 'ja')).toBe('English');
  expect(newsText({ title: 'Grundtext', titleI18n: {} } as never, 'title', 'ja')).toBe('Grundtext');
});

test('the guide opens in languages that it has', () => {
  // Codes have to match exactly: "zh-HK" does not fall back to "zh" but gets the path without a
  // language, as English does.
  expect(['de', 'en', 'zh-HK', 'vi'].map((locale) => guideAddress('w', locale))).toEqual([
    'w/de/docs',
    'w/docs',
    'w/docs',
    'w/docs',
  ]);
});
