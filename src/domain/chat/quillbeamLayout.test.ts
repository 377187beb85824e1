/*
 * Checks how a parsed reply is split around its tools, and how its tags are labelled and coloured.
 * Replies run through the real parser and the folding of edits before they are laid out, so a
 * change in parsing can fail here as well.
 */
import { i18n } from '@/i18n';
import { analyzeSegments } from './quillbeamLayout';
import { mergeEditBlocks, parseContent } from './quillbeamTags';
import { getTagConfig, getTagDetail } from './quillbeamTagText';

const layoutOf = (text: string) => analyzeSegments(mergeEditBlocks(parseContent(text)));
/**
 * Writes a list of segments as one line: a tag by its key, a text or an edit by its type.
 */
const keys = (segments: ReturnType<typeof layoutOf>['prefix']) =>
  segments.map((segment) => (segment.type === 'tag' ? segment.key : segment.type)).join(' ');

// Without a tool everything stays in the prefix, where "[init]" shows only until there is text.
// With tools, the middle runs from the first to the last one, including the text between. An error
// ends the processing.
test.each([
  ['[status:processing]', ['', '', '', 'works']],
  ['[status:processing]\n[init]', ['init', '', '', 'works']],
  ['[status:processing]\n[init]\nHello', ['text', '', '', 'works']],
  ['[init]\nHi\n[tool:read] a\nthen\n[tool:bash] b', ['text', 'tool:read text tool:bash', '', '']],
  ['[status:processing]\n[tool:read] a\n[error] no', ['', 'tool:read', 'error', '']],
  ['[tool:read] a\nDone\n[status:done]', ['', 'tool:read', 'text status:done', 'answers']],
])('the layout of %j', (text, expected) => {
  const { prefix, middleAll, suffix, isProcessing, isComplete } = layoutOf(text);
  const state = isProcessing ? 'works' : isComplete ? 'answers' : '';
  expect([keys(prefix), keys(middleAll), keys(suffix), state]).toEqual(expected);
});

// A detail is put into words only for a tool and only if it is a single word: "queryTasks"
// changes, while "src/listUtils.ts" has a slash and dots and stays. "web-search" finds the text of
// "websearch" but is gray, as its own key is not in the table.
test.each([
  ['tool:read', 'README.md', 'Read File', 'purple', 'README.md'],
  ['tool:task', 'queryTasks', 'Subtask', 'blue', 'Query tasks'],
  ['tool:read', 'src/listUtils.ts', 'Read File', 'purple', 'src/listUtils.ts'],
  ['tool:web-search', 'ravens', 'Web Search', 'gray', 'ravens'],
  ['tool:multi_edit', '', 'Tool: multi edit', 'gray', ''],
  ['collapsed', '2 more', '...', 'gray', '2 more'],
  ['note', 'queryTasks', 'note', 'gray', 'queryTasks'],
  ['constructor', '', 'constructor', 'gray', ''],
])('[%s] %s reads “%s”', (key, detail, label, color, shown) => {
  expect({ ...getTagConfig(key, i18n.t), detail: getTagDetail(key, detail, i18n.t) }).toEqual({
    label,
    color,
    detail: shown,
  });
});
