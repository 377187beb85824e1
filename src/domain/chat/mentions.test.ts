/*
 * Follows a mention from typing through insertion to sending, then checks the suggestions.
 */
import { makeTask } from '@/domain/tasks/taskFixture';
import { insertMention, mentionsIn, suggestTasks, typedMention } from './mentions';

/** The caret stands at the "|". */
function typedAt(marked: string, inserted: Parameters<typeof typedMention>[2] = []) {
  // The index of the bar, once the bar is removed, is the caret. `null` means no mention, unlike
  // the empty query of a bare "@".
  return typedMention(marked.replace('|', ''), marked.indexOf('|'), inserted)?.query ?? null;
}

const milk = makeTask({ id: 7, title: 'Buy milk' });

test.each([
  ['Do @|', ''],
  ['(@mi|', 'mi'],
  ['@buy mi| tomorrow', 'buy mi'],
  ['@buy |', null],
  ['me@home|', null],
  ['@bu\nx|', null],
  ['|@bu', null],
  ['No task|', null],
])('%j looks for %j', (text, query) => expect(typedAt(text)).toBe(query));

test('a chosen task takes the place of what was typed, and what follows is ordinary text', () => {
  const typed = typedMention('First @bu now', 9, []);
  if (!typed) throw new Error('not found');
  const { text, caret, mention } = insertMention('First @bu now', typed, milk);
  expect([text.slice(0, caret), text.slice(caret)]).toEqual(['First @Buy milk ', ' now']);
  // The inserted text starts at 6 and is 9 long, so from caret 15 on it no longer counts as being
  // typed.
  expect(typedAt('First @Buy milk and br|', [mention])).toBeNull();
  expect(typedAt('First @Buy milk and @br|', [mention])).toBe('br');
  expect(mentionsIn(text, [mention, mention])).toEqual(
    [mention, mention].map(() => ({ id: 7, title: 'Buy milk' })),
  );
  // With one letter gone the text no longer matches: the task isn't sent, and its "@" can be
  // searched again.
  expect(mentionsIn('First @Buy mil now', [mention])).toEqual([]);
  expect(typedAt('First @Buy mil|', [mention])).toBe('Buy mil');
});

test('the first five tasks whose title matches are suggested, in any case of letters', () => {
  const many = Array.from({ length: 9 }, (_, id) =>
    makeTask({ id, title: id % 2 ? 'Milk tea' : 'Call mum' }),
  );
  // Only odd ids are milk; all four fit under the limit of five.
  expect(suggestTasks(many, ' MILK').map(({ id }) => id)).toEqual([1, 3, 5, 7]);
  // An empty query matches every title, so here the limit decides.
  expect(suggestTasks(many, '')).toHaveLength(5);
});
