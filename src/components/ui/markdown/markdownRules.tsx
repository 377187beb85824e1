import { createElement, Fragment, type ReactNode } from 'react';
import { SideScroller } from '@/components/ui/list/SideScroller';
import { holdSigns } from '../dialogs/holdSigns';
import { Glyph } from '../glyphs';
import type { ThemeColors } from '../theme';
import { CodeBlock } from './CodeBlock';
import { box, heading, link, textBlock, words } from './elements';
import { MarkdownImage } from './MarkdownImage';
import type { RenderRule, RenderRules, RuleContext } from './markdownRenderer';
import { createMathRenderRules } from './mathRules';

/** How each element is drawn. */
export const createRules = (colors: ThemeColors): RenderRules => ({
  ...RULES,
  ...createMathRenderRules(colors.text),
});

const block: RenderRule = ({ inline }, { scope, renderChildren }) =>
  (inline ? textBlock : box)(scope, ...renderChildren());

const title: RenderRule = ({ type }, { scope, renderChildren }) =>
  heading(scope, Number(type.slice(-1)), ...renderChildren());

const span: RenderRule = (_node, { scope, renderChildren }) => words(scope, ...renderChildren());

const code: RenderRule = ({ type, content, sourceInfo }) => (
  <CodeBlock
    code={content.replace(/\n$/, '')}
    language={type === 'fence' ? sourceInfo.trim().split(/\s/)[0] : undefined}
  />
);

/** The parts of a table look like nothing by themselves. */
const part: RenderRule = ({ index }, { renderChildren }) => together(index, ...renderChildren());

/** Without a key React would take an only child's parts for its parent's, until there is a second one. */
const together = (key: number, ...children: ReactNode[]) => createElement(Fragment, { key }, ...children);

const RULES: RenderRules = {
  text: ({ content }) => holdSigns(content),
  paragraph: block,
  textgroup: block,
  heading1: title,
  heading2: title,
  heading3: title,
  heading4: title,
  heading5: title,
  heading6: title,
  strong: span,
  em: span,
  s: span,
  code_inline: ({ content }, { scope }) => words(scope, content),
  link: ({ attributes }, { scope, renderChildren }) =>
    link(scope, attributes.href ?? '', ...renderChildren()),
  softbreak: () => '\n',
  hardbreak: () => '\n',
  // Another picture at the same place begins afresh.
  image: ({ attributes: { src = '' }, content, index }, { scope }) => (
    <MarkdownImage key={`${index} ${src}`} source={src} alt={content} color={scope.text.color} />
  ),
  blockquote: block,
  bullet_list: block,
  ordered_list: block,
  list_item: (node, context) => {
    const [first, ...more] = context.renderChildren();
    return together(
      node.index,
      box(context.scope, marker(node, context), first),
      more.length > 0 ? box(context.scope.of('below_marker'), ...more) : null,
    );
  },
  hr: (_node, { scope }) => box(scope),
  fence: code,
  code_block: code,
  table: (_node, { scope, renderChildren }) => (
    <SideScroller style={{ marginVertical: 8 }}>{box(scope, ...renderChildren())}</SideScroller>
  ),
  thead: part,
  tbody: part,
  tr: block,
  th: block,
  td: block,
};

function marker(
  { index, attributes: { checked } }: Parameters<RenderRule>[0],
  { scope, ancestors: [list] }: RuleContext,
) {
  const look = scope.of('list_marker');
  if (!checked) {
    const isNumbered = list?.type === 'ordered_list';
    return textBlock(look, isNumbered ? `${Number(list.attributes.start ?? 1) + index}.` : '•');
  }
  const name = checked === 'true' ? 'checkbox' : 'square-outline';
  const { color, lineHeight } = look.text;
  return box(look, <Glyph family="rounded" name={name} size={18} color={color} style={{ lineHeight }} />);
}
