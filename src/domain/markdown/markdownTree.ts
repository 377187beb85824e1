import type { MarkdownParser } from './markdownParser';

type Token = ReturnType<MarkdownParser['parse']>[number];

/** An element of a Markdown text. Blocks hold blocks or, when they are `inline`, what stands in their lines. */
export interface MarkdownNode {
  /** "paragraph", "heading1", "bullet_list", "text", "strong", "math_inline" … */
  type: string;
  /** Its place among its parent's children. */
  index: number;
  content: string;
  /** What stands behind the opening of a code block. */
  sourceInfo: string;
  attributes: Record<string, string>;
  inline: boolean;
  children: MarkdownNode[];
}

interface Parsed {
  nodes: MarkdownNode[];
  /** The text before the last block: what follows can't change it any more. */
  settled: string;
}

const lastParsed = new WeakMap<MarkdownParser, Parsed>();

/** Some texts take a parser the square of their length; longer ones than any reply must not stop the app. */
const MOST_SIGNS = 20_000;

/** The blocks of a text; what stands very far down in it stays as it was written. */
export function parseMarkdown(parser: MarkdownParser, text: string): MarkdownNode[] {
  if (text.length <= MOST_SIGNS) return parseWhole(parser, text);
  const end = text.lastIndexOf('\n', MOST_SIGNS) + 1 || MOST_SIGNS;
  const nodes = parseWhole(parser, text.slice(0, end));
  const rest = { ...makeNode({ type: 'paragraph' }), index: nodes.length, inline: true };
  adopt(rest, makeNode({ type: 'text', content: text.slice(end).trim() }));
  return [...nodes, rest];
}

/** While a text grows, only its end is read again, and the other blocks stay the same objects. */
function parseWhole(parser: MarkdownParser, text: string): MarkdownNode[] {
  const before = lastParsed.get(parser);
  if (before?.settled && text.startsWith(before.settled)) {
    const nodes = parseFrom(parser, text, before.settled.length, before.nodes.slice(0, -1));
    if (nodes) return nodes;
  }
  return parseFrom(parser, text, 0, []) ?? [];
}

function parseFrom(
  parser: MarkdownParser,
  text: string,
  start: number,
  kept: MarkdownNode[],
): MarkdownNode[] | null {
  const env: { references?: object } = {};
  const tokens = parser.parse(text.slice(start), env);
  // Links above may get their addresses from here.
  if (env.references && kept.length > 0) return null;
  const nodes = [...kept, ...blockNodes(tokens, kept.length)];
  if (env.references) lastParsed.delete(parser);
  else
    lastParsed.set(parser, { nodes, settled: text.slice(0, lineStart(text, start, lastBlockLine(tokens))) });
  return nodes;
}

const lastBlockLine = (tokens: Token[]): number =>
  tokens.filter(({ level, map }) => level === 0 && map).at(-1)?.map?.[0] ?? 0;

function lineStart(text: string, from: number, line: number): number {
  let start = from;
  for (let passed = 0; passed < line; passed += 1) start = text.indexOf('\n', start) + 1;
  return start;
}

function blockNodes(tokens: Token[], firstIndex: number): MarkdownNode[] {
  const tops: MarkdownNode[] = [];
  const open: MarkdownNode[] = [];
  for (const token of tokens) {
    if (token.nesting < 0) {
      open.pop();
      continue;
    }
    const parent = open.at(-1);
    if (token.type === 'inline') {
      const nodes = inlineNodes(token.children ?? []);
      const item = open.at(-2);
      if (item?.type === 'list_item' && parent?.index === 0) takeCheckbox(item, nodes[0]);
      if (parent) fillWithText(parent, nodes);
      continue;
    }
    const node = makeNode(token);
    if (parent) adopt(parent, node);
    else {
      node.index = firstIndex + tops.length;
      tops.push(node);
    }
    if (token.nesting > 0) open.push(node);
  }
  return tops;
}

function inlineNodes(tokens: Token[]): MarkdownNode[] {
  const root = makeNode({ type: 'textgroup' });
  const open = [root];
  for (const token of tokens) {
    if (token.nesting < 0) {
      open.pop();
      continue;
    }
    if (token.type === 'text' && !token.content) continue;
    const node = makeNode(token);
    adopt(open.at(-1) ?? root, node);
    if (token.nesting > 0) open.push(node);
  }
  return root.children;
}

/** "[x] done" in a list is a task that is done. */
function takeCheckbox(item: MarkdownNode, text: MarkdownNode | undefined): void {
  const [box, mark] = /^\[([ xX])\]\s+(?=\S)/.exec(text?.content ?? '') ?? [];
  if (!box || !text) return;
  item.attributes.checked = String(mark !== ' ');
  text.content = text.content.slice(box.length);
}

/** Pictures and large formulas stand between texts, not in them. */
function fillWithText(parent: MarkdownNode, nodes: MarkdownNode[]): void {
  if (!nodes.some(standsAlone)) {
    parent.inline = true;
    for (const node of nodes) adopt(parent, node);
    return;
  }
  let group: MarkdownNode | undefined;
  for (const node of nodes) {
    if (standsAlone(node)) {
      if (group?.children.at(-1)?.type === 'softbreak') group.children.pop();
      adopt(parent, node);
      group = undefined;
      continue;
    }
    if (!group) {
      if (node.type === 'softbreak') continue;
      group = { ...makeNode({ type: 'textgroup' }), inline: true };
      adopt(parent, group);
    }
    adopt(group, node);
  }
}

const standsAlone = ({ type }: MarkdownNode) => type === 'image' || type === 'math_block';

function adopt(parent: MarkdownNode, node: MarkdownNode): void {
  node.index = parent.children.length;
  parent.children.push(node);
}

function makeNode(token: Pick<Token, 'type'> & Partial<Token>): MarkdownNode {
  const name = token.type.endsWith('_open') ? token.type.slice(0, -5) : token.type;
  return {
    type: name === 'heading' ? `heading${token.tag?.slice(1)}` : name,
    index: 0,
    content: token.content ?? '',
    sourceInfo: token.info ?? '',
    attributes: Object.fromEntries(token.attrs ?? []),
    inline: false,
    children: [],
  };
}
