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
  /** The lines it was made of; only blocks at the top have them. */
  source: string;
}

export function parseMarkdown(parser: MarkdownParser, text: string): MarkdownNode[] {
  const lines = text.split('\n');
  const env: { references?: object } = {};
  const root = grow(parser.parse(text, env));
  // A link may get its address from a line further down.
  const references = Object.keys(env.references ?? {}).join();
  for (const { node, map } of root.tops) node.source = lines.slice(...(map ?? [])).join('\n') + references;
  return root.tops.map(({ node }) => node);
}

function grow(tokens: Token[]): { tops: { node: MarkdownNode; map: Token['map'] }[] } {
  const tops: { node: MarkdownNode; map: Token['map'] }[] = [];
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
      node.index = tops.length;
      tops.push({ node, map: token.map });
    }
    if (token.nesting > 0) open.push(node);
  }
  return { tops };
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
  const name = token.type.replace(/_open$/, '');
  return {
    type: name === 'heading' ? `heading${token.tag?.slice(1)}` : name,
    index: 0,
    content: token.content ?? '',
    sourceInfo: token.info ?? '',
    attributes: Object.fromEntries(token.attrs ?? []),
    inline: false,
    children: [],
    source: '',
  };
}
