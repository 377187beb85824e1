/*
 * Checks the way from a raw reply to its segments: splitting lines into tags and text, folding
 * whole edits, and keeping only the words. The small builders below write the expected segments.
 */
import { hasQuillbeamTags, mergeEditBlocks, parseContent, stripQuillbeamTags } from './quillbeamTags';

const text = (content: string) => ({ type: 'text', content });
const tag = (key: string, detail = '') => ({ type: 'tag', key, detail });

// "[Important]" does parse as a tag, but it takes a tool line to make the reply the bot's.
// "[message]" and "[text]" only wrap text and yield no tag.
test.each([
  ['[status:processing]', true],
  ['[Important] Take it after a meal', false],
  ['[Important] Take it\n[tool:read] a', true],
  ['[message]Hi[/message]', false],
  ['[text] Hi\n[tool:read] a', true],
])('%j is the desktop bot: %s', (content, expected) => {
  expect(hasQuillbeamTags(content)).toBe(expected);
});

test('reads lines as tags or as text', () => {
  // A space before "[init]" keeps it text. The message brackets vanish, yet the empty line between
  // them stays.
  const reply = [
    '[TOOL:read]   README.md ',
    '[text] One',
    'two',
    '[message]',
    '',
    '[/message] ',
    ' [init]',
    '[weather](https://a.b) is a link',
    '[docs]: https://a.b',
    '[tool:read] a\r',
    '[init]\r',
    '[odd] thing',
  ].join('\n');
  expect(parseContent(reply)).toEqual([
    tag('tool:read', 'README.md'),
    text('One\ntwo\n\n [init]\n[weather](https://a.b) is a link\n[docs]: https://a.b\n[tool:read] a\r'),
    tag('init'),
    tag('odd', 'thing'),
  ]);
});

test('folds a whole edit and leaves a broken one', () => {
  // The "x" after "[edit:new]" is the tag's detail and is not part of the new content.
  const whole = '[edit:start] a.ts\n[edit:old]\n[edit:new] x\none\n\ntwo\n[edit:end]';
  // With no "[edit:new]" the fold fails, and the segments stay one by one.
  const broken = '[edit:start] b.ts\n[edit:old]\nold';
  expect(mergeEditBlocks(parseContent(`${whole}\n${broken}`))).toEqual([
    { type: 'edit', filePath: 'a.ts', oldContent: '', newContent: 'one\n\ntwo' },
    tag('edit:start', 'b.ts'),
    tag('edit:old'),
    text('old'),
  ]);
  // Folding comes first; otherwise the file's lines "one" and "two" would pass for the bot's
  // words.
  expect(stripQuillbeamTags(`[text] Look:\n${whole}\nDone.\n[status:done]`)).toBe('Look:\nDone.');
});

test('lines of code and of files are no tags, whatever they look like', () => {
  // Inside an open fence only tool, status and edit tags count, so even the known "[error]" is
  // code here.
  const code = 'Write:\n```toml\n[package]\nname = "a"\n[error] b\n```\nSo.';
  expect(parseContent(`${code}\n[init]`)).toEqual([text(code), tag('init')]);
  // What the bot does next ends a block that was left open.
  expect(parseContent('```\n[a]\n[tool:read] b\n[odd]')).toEqual([
    text('```\n[a]'),
    tag('tool:read', 'b'),
    tag('odd'),
  ]);
  // After "[edit:old]" or "[edit:new]" the lines belong to the file, so "[text] b" keeps its
  // brackets. "[edit:end]" still ends it, although the fence is open.
  const edit = '[edit:start] a.toml\n[edit:old]\n[package]\n[edit:new]\n```\n[text] b\n[edit:end]';
  expect(mergeEditBlocks(parseContent(edit))).toEqual([
    { type: 'edit', filePath: 'a.toml', oldContent: '[package]', newContent: '```\n[text] b' },
  ]);
});
