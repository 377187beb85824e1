/*
 * Runs the changelog parser on a small made-up text and then on the app's own notes for every
 * language. The made-up text fixes the rules for cutting versions and blocks, and the last test
 * holds the real notes to them.
 */
import { getChangelogContent } from '@/i18n/changelogs';
import { LANGUAGES } from '@/i18n/languages';
import { config } from '@/platform/config';
import { boldPieces, getLatestVersionChangelog, parseBlocks, parseVersionsFromMarkdown } from './changelog';

/**
 * The heading of v1.1.0 has no date in brackets, so it closes the version before it and opens
 * none. "# Skipped" closes nothing, which is why the indented bullet still belongs to v1.0.1.
 */
const NOTES = `# Changelog

## v1.2.0 (May 2026)
### Faster
- It **starts** at once

### Also
---
Lost
## v1.1.0
- No date
## v1.0.1 (2026-04-01) and more
# Skipped
  * a word`;

test('notes are read version by version, and what belongs to none is left out', () => {
  expect(parseVersionsFromMarkdown(NOTES)).toEqual([
    {
      version: 'v1.2.0',
      date: 'May 2026',
      title: 'Faster',
      blocks: [
        { type: 'bullet', text: 'It **starts** at once' },
        { type: 'heading', text: 'Also' },
      ],
    },
    { version: 'v1.0.1', date: '2026-04-01', title: '', blocks: [{ type: 'bullet', text: 'a word' }] },
  ]);
  // Unlike the parser, this cuts only at the next "## v", so a "---" inside the section and what
  // follows it stay.
  expect(getLatestVersionChangelog(NOTES)).toBe(
    '## v1.2.0 (May 2026)\n### Faster\n- It **starts** at once\n\n### Also\n---\nLost',
  );
  expect(getLatestVersionChangelog('# Only a title')).toBe('');
  expect(getLatestVersionChangelog('## v1 (a)\n- b\n\n---\n\n## v0 (c)\n- d')).toBe('## v1 (a)\n- b');
});

test('a sign without a blank begins no list, and bold needs both its ends', () => {
  expect(parseBlocks(['-word', '·  dot', ''])).toEqual([
    { type: 'paragraph', text: '-word' },
    { type: 'bullet', text: 'dot' },
  ]);
  expect(boldPieces('a **b** c **d** e **')).toEqual(['a ', 'b', ' c ', 'd', ' e **']);
});

test('every language has the notes of this version, Vietnamese the English ones', async () => {
  for (const { id } of LANGUAGES) {
    const [newest] = parseVersionsFromMarkdown(await getChangelogContent(id));
    // The id stands on both sides so that a failure names its language. The 4 has to change with
    // the number of blocks in the newest notes.
    expect([id, newest?.version, newest?.blocks.length]).toEqual([id, `v${config.appVersion}`, 4]);
  }
  expect(await getChangelogContent('vi')).toBe(await getChangelogContent('en'));
});
