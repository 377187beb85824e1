import type { ReactElement, ReactNode } from 'react';
import { PixelRatio, type TextStyle } from 'react-native';
import { isCjkHeavy } from '@/domain/markdown/cjkText';
import { getColumnWidths } from '@/domain/markdown/columnWidths';
import type { MarkdownNode } from '@/domain/markdown/markdownTree';
import { frame } from './elements';
import { MarkdownScope } from './markdownScope';
import type { MarkdownStyles } from './markdownStyles';

export interface RuleContext {
  /** The element's own look. */
  scope: MarkdownScope;
  /** The elements around it, the nearest first. */
  ancestors: readonly MarkdownNode[];
  renderChildren: () => ReactNode[];
}

/** Draws an element. */
export type RenderRule = (node: MarkdownNode, context: RuleContext) => ReactNode;
export type RenderRules = Partial<Record<string, RenderRule>>;

/** Turns elements into views by the rule of each one's type. */
export interface MarkdownRenderer {
  render: (nodes: readonly MarkdownNode[]) => ReactElement;
}

export function createMarkdownRenderer(rules: RenderRules, styles: MarkdownStyles): MarkdownRenderer {
  const body = new MarkdownScope(styles).of('body');
  const drawing = { rules, drawn: new WeakMap() };
  return { render: (nodes) => frame(body, ...renderAll(drawing, nodes, body, [])) };
}

interface Drawing {
  rules: RenderRules;
  /** Blocks that stand already: the same element again tells React that nothing is to be done. */
  drawn: WeakMap<MarkdownNode, { scope: MarkdownScope; element: ReactNode }>;
}

function renderAll(
  drawing: Drawing,
  nodes: readonly MarkdownNode[],
  around: MarkdownScope,
  ancestors: readonly MarkdownNode[],
): ReactNode[] {
  const { rules, drawn } = drawing;
  return nodes.map((node, index) => {
    const next = nodes[index + 1];
    const scope = around.of(styleName(node, next), placeStyle(node, next, ancestors));
    const known = drawn.get(node);
    if (known?.scope === scope) return known.element;
    const renderChildren = () => renderAll(drawing, node.children, scope, [node, ...ancestors]);
    const rule = rules[node.type];
    const element = rule ? rule(node, { scope, ancestors, renderChildren }) : node.content;
    if (ancestors.length === 0) drawn.set(node, { scope, element });
    return element;
  });
}

/** Paragraphs of signs without spaces need less air between them. */
function styleName(node: MarkdownNode, next: MarkdownNode | undefined): string {
  const isPair = node.type === 'paragraph' && next?.type === 'paragraph';
  return isPair && isCjkHeavy(node) && isCjkHeavy(next) ? 'paragraph_cjk' : node.type;
}

function placeStyle(
  node: MarkdownNode,
  next: MarkdownNode | undefined,
  ancestors: readonly MarkdownNode[],
): TextStyle | undefined {
  const [parent] = ancestors;
  const isFirst = node.index === 0;
  switch (parent?.type) {
    case undefined:
    case 'blockquote':
      if (isFirst) return next ? AT_START : ALONE;
      return next ? undefined : AT_END;
    case 'list_item':
      if (isFirst) return next?.type === 'paragraph' ? BESIDE_MARKER : ALONE_BESIDE_MARKER;
      return next?.type === 'paragraph' ? undefined : AT_END;
    case 'tr':
      return cellStyle(node, ancestors);
    default:
      return undefined;
  }
}

/** What stands at the edge of a bubble, a quote or a list's item keeps no distance there. */
const AT_START = { marginTop: 0 };
const AT_END = { marginBottom: 0 };
const ALONE = { ...AT_START, ...AT_END };
const BESIDE_MARKER = { ...AT_START, flex: 1 };
const ALONE_BESIDE_MARKER = { ...ALONE, flex: 1 };

const cellStyles = new Map<string, TextStyle>();

function cellStyle({ index, attributes }: MarkdownNode, ancestors: readonly MarkdownNode[]): TextStyle {
  const [row, part, table] = ancestors;
  const width = table && (getColumnWidths(table)[index] ?? 0) * PixelRatio.getFontScale();
  const textAlign = /left|center|right/.exec(attributes.style ?? '')?.[0] as TextStyle['textAlign'];
  const isLastRow =
    row?.index === (part?.children.length ?? 0) - 1 && part?.index === (table?.children.length ?? 0) - 1;
  const key = `${width}${textAlign}${isLastRow}`;
  const known = cellStyles.get(key);
  if (known) return known;
  // In the last row the table's own border is enough.
  const style: TextStyle = { flexShrink: 0, width, textAlign, ...(isLastRow && { borderBottomWidth: 0 }) };
  cellStyles.set(key, style);
  return style;
}
