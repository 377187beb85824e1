import { openFence } from '../markdown/isInCode';
import { isToolLineTag } from './cleanMessageText';
import { TAG_CONFIG } from './quillbeamTagTable';

/** A reply of the desktop bot is text in which some lines are tags, as `[tool:read] README.md`. */
export type QuillbeamTagSegment = TextSegment | QuillbeamLineTag | EditSegment;

interface TextSegment {
  type: 'text';
  content: string;
}

export interface QuillbeamLineTag {
  type: 'tag';
  /** In lower case. */
  key: string;
  detail: string;
}

interface EditSegment {
  type: 'edit';
  filePath: string;
  oldContent: string;
  newContent: string;
}

/** Whether a text is the desktop bot's: in any other reply a line may begin with "[Important]". */
export const hasQuillbeamTags = (text: string): boolean =>
  parseContent(text).some((segment) => segment.type === 'tag' && isToolLineTag(segment.key));

/** The texts and tags of a reply in their order. */
export function parseContent(text: string): (TextSegment | QuillbeamLineTag)[] {
  const segments: (TextSegment | QuillbeamLineTag)[] = [];
  let lines: string[] = [];
  let fence = '';
  const flush = () => {
    if (lines.length > 0) segments.push({ type: 'text', content: lines.join('\n') });
    lines = [];
    fence = '';
  };
  const add = (line: string) => {
    lines.push(line);
    fence = openFence(line, fence);
  };
  for (const line of text.split('\n')) {
    const before = segments.at(-1);
    const isInFile = fence !== '' || isTag(before, 'edit:old') || isTag(before, 'edit:new');
    const tag = readTag(line);
    if (isInFile && !(tag && isStep(tag.key))) {
      add(line);
    } else if (tag && !isTextKey(tag.key)) {
      flush();
      segments.push(tag);
    } else if (tag) {
      if (tag.detail) add(tag.detail);
    } else if (!CLOSING_LINE.test(line)) {
      add(line);
    }
  }
  flush();
  return segments;
}

/** The bot writes these around files and code, whose own lines may look like other tags, as `[package]` does. */
const isStep = (key: string) => /^(?:tool|status|edit):/.test(key);

/** Folds the lines of each whole file edit into one; what is left of a broken one stays as it is. */
export function mergeEditBlocks(segments: readonly QuillbeamTagSegment[]): QuillbeamTagSegment[] {
  const merged: QuillbeamTagSegment[] = [];
  for (let at = 0; at < segments.length; ) {
    const edit = readEdit(segments, at);
    const segment = edit?.segment ?? segments[at];
    if (segment) merged.push(segment);
    at = edit?.end ?? at + 1;
  }
  return merged;
}

/** What the bot says in words. */
export const stripQuillbeamTags = (text: string | undefined): string =>
  mergeEditBlocks(parseContent(text ?? ''))
    .flatMap((segment) => (segment.type === 'text' ? [segment.content] : []))
    .join('\n')
    .trim();

const KEY = String.raw`\[([a-z][\w-]*(?::[\w-]+)*)\]`;
const TAG_LINE = new RegExp(String.raw`^${KEY}\s*(.*)$`, 'i');
const CLOSING_LINE = /^\[\/message\]\s*$/i;

/** Their detail is no tag but a line of the text. */
const isTextKey = (key: string) => key === 'text' || key === 'message';

function readTag(line: string): QuillbeamLineTag | null {
  const [, name = '', detail = ''] = TAG_LINE.exec(line) ?? [];
  const key = name.toLowerCase();
  // A link, or the address of one.
  const isLink =
    /[([:]/.test(line[name.length + 2] ?? '') && !TAG_CONFIG.has(key) && !key.startsWith('tool:');
  return key && !isLink ? { type: 'tag', key, detail: detail.trim() } : null;
}

/** The edit that begins at a place, and the place after it. */
function readEdit(segments: readonly QuillbeamTagSegment[], start: number) {
  const first = segments[start];
  if (!isTag(first, 'edit:start') || !isTag(segments[start + 1], 'edit:old')) return null;
  const before = readTexts(segments, start + 2);
  if (!isTag(segments[before.end], 'edit:new')) return null;
  const after = readTexts(segments, before.end + 1);
  if (!isTag(segments[after.end], 'edit:end')) return null;
  const segment: EditSegment = {
    type: 'edit',
    filePath: first.detail,
    oldContent: before.text,
    newContent: after.text,
  };
  return { segment, end: after.end + 1 };
}

const isTag = (segment: QuillbeamTagSegment | undefined, key: string): segment is QuillbeamLineTag =>
  segment?.type === 'tag' && segment.key === key;

function readTexts(segments: readonly QuillbeamTagSegment[], start: number) {
  const texts: string[] = [];
  for (const segment of segments.slice(start)) {
    if (segment.type !== 'text') break;
    texts.push(segment.content);
  }
  return { text: texts.join('\n'), end: start + texts.length };
}
