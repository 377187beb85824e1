import { dailyBody } from './dailyBody';
import { extractJournalText, getEntryExcerpt } from './journalText';
import type { WeeklyReportContent } from './weeklyReport';

const DAY = `# Tuesday
![](/a.png)
## What Corvanta saw
Today you **finished** the chapter.

- walked 30 min
### Then
slept
## Tomorrow
Rest`;

test.each([
  [DAY, 'Today you finished the chapter. walked 30 min Then. slept'],
  ['## Wins\nMany', ''],
  ['Paid \\$5 \\<3 \\*', 'Paid $5 <3 *'],
  ['Done: snake\\_case, snake_case and _more_', 'Done: snake_case, snake_case and more'],
  ['### 昨日\n休んだ', '昨日。 休んだ'],
  ['A well-rested `day`.\n## Wins\nMany', 'A well-rested day.'],
])('the journal quotes of %j', (markdown, excerpt) => {
  expect(extractJournalText(markdown)).toBe(excerpt);
});

test('a week is told by its summary, as far as there is one', () => {
  const excerpt = (content?: Partial<WeeklyReportContent>) => {
    const report = { id: 1, weekStart: '', createdAt: '', content: content as WeeklyReportContent };
    return getEntryExcerpt({ type: 'weekly', generatedAt: '', report });
  };
  const summary = {
    greeting: 'Well done',
    whatHappened: '',
    dataInsight: 'Up by 5%.',
    stats: {},
    highlights: [],
  };
  expect(excerpt({ summary })).toBe('Well done. Up by 5%.');
  expect([excerpt(), excerpt({})]).toEqual(['', '']);
});

test.each([
  ['# Day\n\n![cover](https://x.example/a.webp)\nAll good.', 'All good.'],
  ['# Day', '# Day'],
  ['![a](a.png)\n# Day\nText', '![a](a.png)\n# Day\nText'],
  ['Text\n# Day\nMore ![](https://x.example/a.png) text', 'Text\n# Day\nMore text'],
])('the page of %j shows %j', (markdown, body) => {
  expect(dailyBody(markdown)).toBe(body);
});
