import { cloneElement, isValidElement, type ReactNode } from 'react';
import { isCjkHeavy } from '@/domain/markdown/cjkText';
import type { MarkdownNode } from '@/domain/markdown/markdownTree';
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
  render: (nodes: readonly MarkdownNode[]) => ReactNode[];
}

export function createMarkdownRenderer(rules: RenderRules, styles: MarkdownStyles): MarkdownRenderer {
  const body = new MarkdownScope(styles).of('body');
  return { render: (nodes) => renderAll(rules, nodes, body, []) };
}

function renderAll(
  rules: RenderRules,
  nodes: readonly MarkdownNode[],
  around: MarkdownScope,
  ancestors: readonly MarkdownNode[],
): ReactNode[] {
  return nodes.map((node, index) => {
    const next = nodes[index + 1];
    const scope = around.of(styleOf(node, next), edgesOf(index, next, ancestors[0]));
    const rule = rules[node.type];
    const renderChildren = () => renderAll(rules, node.children, scope, [node, ...ancestors]);
    const drawn = rule ? rule(node, { scope, ancestors, renderChildren }) : node.content;
    // Its place is its key: while a text grows, what stands already keeps its view.
    return isValidElement(drawn) ? cloneElement(drawn, { key: node.index }) : drawn;
  });
}

/** Paragraphs of signs without spaces need less air between them. */
function styleOf(node: MarkdownNode, next: MarkdownNode | undefined): string {
  const isPair = node.type === 'paragraph' && next?.type === 'paragraph';
  return isPair && isCjkHeavy(node) && isCjkHeavy(next) ? 'paragraph_cjk' : node.type;
}

/** What stands at the edge of a bubble, a quote or a list's item keeps no distance there. */
function edgesOf(index: number, next: MarkdownNode | undefined, parent: MarkdownNode | undefined) {
  if (parent && parent.type !== 'blockquote' && parent.type !== 'list_item') return {};
  const isLast = parent?.type === 'list_item' ? next?.type !== 'paragraph' : !next;
  return { first: index === 0, last: isLast };
}
