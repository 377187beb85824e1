export interface ChangelogBlock {
  type: 'heading' | 'bullet' | 'paragraph';
  text: string;
}

export interface ChangelogVersion {
  /** Such as "v1.21.0". */
  version: string;
  /** As it is written. */
  date: string;
  title: string;
  blocks: ChangelogBlock[];
}

const VERSION = '## v';
const VERSION_LINE = /^## (v[\d.]+) \(([^)]+)\)/;

/**
 * The versions of the release notes, in their order. Each begins with a line such as "## v1.21.0 (2026-12-24)", has its
 * title behind "### ", and ends at "---" or at the next one.
 */
export function parseVersionsFromMarkdown(text: string): ChangelogVersion[] {
  const versions: (Omit<ChangelogVersion, 'blocks'> & { lines: string[] })[] = [];
  let current: (typeof versions)[number] | null = null;
  for (const line of text.split('\n')) {
    if (line.startsWith('# ')) continue;
    if (line.startsWith(VERSION)) {
      const [, version, date] = VERSION_LINE.exec(line) ?? [];
      current = version && date ? { version, date, title: '', lines: [] } : null;
      if (current) versions.push(current);
    } else if (current && !current.title && line.startsWith('### ')) current.title = line.slice(4);
    else if (line.trim() === '---') current = null;
    else current?.lines.push(line);
  }
  return versions.map(({ lines, ...version }) => ({ ...version, blocks: parseBlocks(lines) }));
}

export function parseBlocks(lines: readonly string[]): ChangelogBlock[] {
  return lines
    .map((line) => line.trim())
    .filter(Boolean)
    .map((line) => {
      if (line.startsWith('#')) return { type: 'heading', text: line.replace(/^#+\s*/, '') };
      const [, bullet] = /^[•·*-]\s+(.*)$/.exec(line) ?? [];
      return bullet === undefined ? { type: 'paragraph', text: line } : { type: 'bullet', text: bullet };
    });
}

/** The section of the newest version, as Markdown. */
export function getLatestVersionChangelog(text: string): string {
  const lines = text.split('\n').filter((line) => !line.startsWith('# '));
  const first = lines.findIndex((line) => line.startsWith(VERSION));
  if (first < 0) return '';
  const next = lines.findIndex((line, at) => at > first && line.startsWith(VERSION));
  const section = lines.slice(first, next < 0 ? undefined : next);
  while (['', '---'].includes(section.at(-1)?.trim() ?? 'none')) section.pop();
  return section.join('\n').trim();
}

/** Cuts a text at its bold parts, which stand between pairs of asterisks: every second piece is bold. */
export const boldPieces = (text: string): string[] => text.split(/\*\*(.+?)\*\*/);
