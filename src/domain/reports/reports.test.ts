import { headingTone } from './headingTone';
import {
  extractCoverUrl,
  extractFirstMarkdownImage,
  getFallbackCover,
  getSpareCover,
  getWeeklyCover,
  hashString,
} from './journalCover';
import { dayFromLink, reportDay, reportShortDay, reportWeek, weekFromLink } from './reportDates';

test('a day without a picture always gets the same cover', () => {
  expect(['', 'abc', '2024-05-01'].map(hashString)).toEqual([0, 96354, 613222468]);
  expect(getFallbackCover('2024-05-01')).toMatch(/\/journal-covers\/chat-2\.png$/);
  expect(getFallbackCover('2025-03-05')).toMatch(/\/journal-covers\/chat-3\.png$/);
});

test('weeks, pictures that failed and days of the journal each choose among all covers', () => {
  const names = [
    getWeeklyCover('2026-02-09'),
    getSpareCover('2026-02-09'),
    extractCoverUrl('No picture', '2026-02-10'),
    extractCoverUrl('![](/a.png) ![](https://x.example/own.png)', '2026-02-10'),
  ];
  expect(names.map((address) => address.split('/').at(-1))).toEqual([
    'learning-1.png',
    'wellness-3.png',
    'idea-2.png',
    'own.png',
  ]);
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
  expect(reportShortDay('2025-03-05', 'en')).toBe('Wednesday, Mar 5');
  expect(reportDay('someday', 'en')).toBe('someday');
  expect(reportWeek('2024-12-30', 'en')).toBe('Dec 30 – Jan 5');
  expect(reportWeek('2024-12-30', 'vi')).toBe('30 thg 12 – 5 thg 1');
  expect(reportWeek('someday', 'en')).toBe('someday');
});

test.each([
  ['2026-02-11', '2026-02-11'],
  ['2026-02-11T08:00:00Z', '2026-02-11'],
  ['2026-02-30', null],
  ['../../auth/profile', null],
  ['2026-02-11/../../tasks', null],
  ['', null],
  [undefined, null],
])('a link with the day %j asks for %j', (text, day) => {
  expect(dayFromLink(text)).toBe(day);
});

test.each([
  [2, 'Mood & Wins', 'mood'],
  [2, 'timeline', 'none'],
  [2, '今日の達成', 'success'],
  [3, 'Habits', 'day'],
  [3, 'Mood', 'none'],
] as const)('a heading of level %i over %j is about %s', (level, heading, tone) => {
  expect(headingTone(level, heading)).toBe(tone);
});

test.each([
  ['2026-02-11T08:00:00Z', '2026-02-09', 1],
  ['2026-02-16', '2026-02-16', 0],
  ['2025-12-31', '2025-12-29', 7],
  ['2026-02-23', '2026-02-16', 0],
  ['soon', '2026-02-16', 0],
  [undefined, '2026-02-16', 0],
])('on a Sunday the week of %j begins on %s', (text, monday, weeksAgo) => {
  expect(weekFromLink(text, '2026-02-22')).toEqual({ monday, weeksAgo });
});
