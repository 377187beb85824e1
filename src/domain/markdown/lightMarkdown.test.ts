import { type LightBlock, lightMarkdown, processTextSpacing } from './lightMarkdown';

const plain = (text: string) => ({ text, isBold: false });
const bold = (text: string) => ({ text, isBold: true });

test.each<[string, LightBlock]>([
  ['# A # b', { kind: 'heading', level: 1, text: 'A # b', tone: 2 }],
  ['## Goals', { kind: 'heading', level: 2, text: 'Goals', tone: 2 }],
  ['### ', { kind: 'heading', level: 3, text: '', tone: 0 }],
  ['- **Two** of 3本', { kind: 'item', parts: [bold('Two'), plain(' of 3 本')] }],
  ['--- and more', { kind: 'rule' }],
  ['**All of it**', { kind: 'note', text: 'All of it' }],
  ['  ', { kind: 'gap' }],
  ['#word', { kind: 'paragraph', parts: [plain('#word')] }],
  [' - indented', { kind: 'paragraph', parts: [plain(' - indented')] }],
  ['one ** star', { kind: 'paragraph', parts: [plain('one ** star')] }],
])('the line %j', (line, block) => {
  expect(lightMarkdown(line)).toEqual([block]);
});

test('where there are no notes, a bold line is a bold one', () => {
  expect(lightMarkdown('**All**', { hasNotes: false })).toEqual([
    { kind: 'paragraph', parts: [bold('All')] },
  ]);
});

test.each([
  ['Q3 goals', 'Q 3 goals'],
  ['v2发布', 'v 2 发布'],
  ['完成了AI报告', '完成了 AI 报告'],
  ['おめでとう3', 'おめでとう3'],
])('%j is written as %j', (text, spaced) => {
  expect(processTextSpacing(text)).toBe(spaced);
});
