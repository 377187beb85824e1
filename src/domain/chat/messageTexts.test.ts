/*
 * Checks the forms that one reply takes: text with offered answers, clean words, a one-line
 * preview, bubbles and speech. The samples mix the service's bracketed marks with Markdown,
 * because each form must drop some marks and keep text that merely resembles them.
 */
import { cleanMessageText } from './cleanMessageText';
import { parseQuickReplies } from './parseQuickReplies';
import { previewText, spokenText } from './previewText';
import { stackedBlocksOf } from './stackedBlocks';
import { nextRevealEnd } from './textReveal';

// A line splits at its first bar, so `A|x|y` offers `x|y`, and the unfinished `2` offers nothing.
// With two blocks the first gives the answers; the second is then cut as an open block, together
// with the `e` after it. Marks in other letter case remain text.
test.each<[string, string, string, [string, string][]]>([
  [
    'a block',
    'Pick one:\n[quick-replies]\n1|Yes\n2|No\n[/quick-replies]',
    'Pick one:',
    [
      ['1', 'Yes'],
      ['2', 'No'],
    ],
  ],
  ['one that is still coming', 'Pick:\n[quick-replies]\nA|x|y\n2', 'Pick:', [['A', 'x|y']]],
  ['one without an answer', 'Pick:\n[quick-replies]\n|a\nb|', 'Pick:\n[quick-replies]\n|a\nb|', []],
  ['two', 'a[quick-replies]1|b[/quick-replies]c[quick-replies]2|d[/quick-replies]e', 'ac', [['1', 'b']]],
  ['another case', '[Quick-Replies]\n1|b', '[Quick-Replies]\n1|b', []],
  ['the end of a plan', 'a\n[plan-complete]\nb', 'ab', []],
])('answers offered by %s', (_name, text, cleanContent, replies) => {
  expect(parseQuickReplies(text)).toEqual({
    cleanContent,
    replies: replies.map(([label, value]) => ({ label, value })),
  });
});

test('a reply that unrolls never shows the answers as text', () => {
  const steps = ['Now?\n[quick-replies]', 'Now?\n[quick-replies]\n1', 'Now?\n[quick-replies]\n1|Yes'];
  // The opening mark and a lone `1` are held back; once the line has both label and value, the
  // whole text may show.
  expect(steps.map((text) => text.slice(0, nextRevealEnd(text, 4)))).toEqual(['Now?\n', 'Now?\n', steps[2]]);
});

// Brackets followed by a link address stay, as does an unknown `[note]`. Inside a code fence
// `[error]` stays but the tool line goes. A block without a valid answer loses its marks and keeps
// its words.
test.each([
  ['[status:done]\n[text] All well.\n[tool:read] README.md', 'All well.'],
  ['[text](https://a.b) is a link', '[text](https://a.b) is a link'],
  ['```\n[error] none\n[tool:read] a\n```\n[error] two', '```\n[error] none\n```'],
  ['Before\n[edit:start] a.ts\n[edit:old]\nconst a = 1;\n[Edit:End]\nafter', 'Before\nafter'],
  [
    'See [tool:docs](https://a.b) and [tool:read] here  \n\n\n\n[note] kept',
    'See [tool:docs](https://a.b) and  here\n\n[note] kept',
  ],
  ['[reply_mode=stacked]\n[message]One.[/message]\n[message]Two.[/message]', 'One.\nTwo.'],
  ['[quick-replies]\n1|Yes\n[/quick-replies]', ''],
  ['[quick-replies]\nno answer\n[/quick-replies]', 'no answer'],
  [undefined, ''],
])('in words, %j is %j', (text, expected) => {
  expect(cleanMessageText(text)).toBe(expected);
});

test.each([
  [
    'Here:\n\n**The fox**\n- *one* leaf\n[quick-replies]\nYes|Yes\n[/quick-replies]',
    'Here: The fox one leaf',
  ],
  [
    '## Plan\n1. see [the guide](https://a.b) for `snake_case_name`, 2 * 3 * 4',
    'Plan see the guide for snake_case_name, 2 * 3 * 4',
  ],
])('in a list of chats, %j is %j', (text, expected) => {
  // The list number goes, while the stars between numbers and the underscores within a name stay.
  expect(previewText(text)).toBe(expected);
});

test('a reply comes in bubbles when there are at least two with a text', () => {
  const marked = (...texts: string[]) => texts.map((text) => `[Message]${text}[/message]`).join('\n');
  const block = (text: string) => ({ id: 'b', type: 'text' as const, text });
  // Ids count the blank bubble too, so the third is `stream-block-2`.
  expect(stackedBlocksOf(marked(' a\nb ', ' ', 'c'))).toEqual([
    { id: 'stream-block-0', type: 'text', text: 'a\nb' },
    { id: 'stream-block-2', type: 'text', text: 'c' },
  ]);
  expect(stackedBlocksOf(marked('a', ' '))).toEqual([]);
  const blocks = [block('a'), block('b')];
  // `toBe` demands the very same array, not a copy.
  expect(stackedBlocksOf('ab', { blockLayout: 'stacked', blocks })).toBe(blocks);
  // Given blocks outweigh the marks in the text: one of them is blank, so there are no bubbles
  // although the text marks two.
  expect(
    stackedBlocksOf(marked('a', 'b'), { blockLayout: 'stacked', blocks: [block('a'), block(' ')] }),
  ).toEqual([]);
});

test('a reply is read aloud as it looks, without its marks', () => {
  const reply = [
    '# Your week',
    '',
    '| Day | Focus |',
    '|---|:-:|',
    '| Mon | **2 h** |',
    '',
    '---',
    '```json title',
    '{ "done": true }',
    '```',
    '> - [x] Use `Ctrl+K`, it costs $5',
    '2. $$E = mc^2$$',
  ];
  // Table cells are joined by commas; rules, fences and the check box vanish. `$5` keeps its sign
  // while the formula loses its own, and the number `2.` stays, which `previewText` would remove.
  expect(spokenText(reply.join('\n')).split('\n')).toEqual([
    'Your week',
    'Day, Focus',
    'Mon, 2 h',
    '{ "done": true }',
    'Use Ctrl+K, it costs $5',
    '2. E = mc^2',
  ]);
});
