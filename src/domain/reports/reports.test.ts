import { extractFirstMarkdownImage, getFallbackCover, hashString } from './journalCover';
import { reportDay, reportWeek } from './reportDates';

test('a day without a picture always gets the same cover', () => {
  expect(['', 'abc', '2024-05-01'].map(hashString)).toEqual([0, 96354, 613222468]);
  expect(getFallbackCover('2024-05-01')).toMatch(/\/journal-covers\/chat-2\.png$/);
  expect(getFallbackCover('2025-03-05')).toMatch(/\/journal-covers\/chat-3\.png$/);
});

test.each([
  ['# Day\n![a](/local.png)\n![b](https://x.example/b.png)![c](https://x.example/c.png)', 'b.png'],
  ['![titled](https://x.example/a.png "Lake") ![](http://x.example/b.png)', 'b.png'],
  ['[link](https://x.example/a.png)', undefined],
])('the cover of %j', (text, name) => {
  expect(extractFirstMarkdownImage(text)?.split('/').at(-1)).toBe(name);
});

test('cards name the very day of the report in the language of the app', () => {
  expect(reportDay('2024-05-01', 'en')).toBe('Wednesday, May 1');
  expect(reportDay('2024-05-01', 'de')).toBe('Mittwoch, 1. Mai');
  expect(reportDay('someday', 'en')).toBe('someday');
  expect(reportWeek('2024-12-30', 'en')).toBe('Dec 30 – Jan 5');
  expect(reportWeek('2024-12-30', 'vi')).toBe('30 thg 12 – 5 thg 1');
  expect(reportWeek('someday', 'en')).toBe('someday');
});
